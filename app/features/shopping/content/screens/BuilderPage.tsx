import {
  getBuilderNativeLandingPagesEnabled,
  getLogBuilderNativeLandingEvent,
} from '#/core/featureFlags/selectors';
import type { ScreenProps } from '#/core/navigation/lazyScreen';
import { getCurrentLocale } from '#/core/requests/context';
import { useAppSelector } from '#/core/state/hooks';
import { BuilderNativePage } from '../components/BuilderNativePage';
import { NotFoundPage } from '../components/NotFoundPage';
import { WebVersion } from '../components/WebVersion';
import { MOBILE_PAGE_MODEL } from '../constants';

interface Props extends Pick<ScreenProps, 'navigation'> {
  /** For which the link was made. */
  locale?: string;
  /** The page's slug. */
  url?: string;
  referrer?: string;
}

export const BuilderPage = ({ navigation, locale, url = '', referrer }: Props) => {
  const isNative = useAppSelector(getBuilderNativeLandingPagesEnabled);
  const logAmplitudeEvents = useAppSelector(getLogBuilderNativeLandingEvent);
  if (locale !== getCurrentLocale()) return <NotFoundPage />;

  const pageSlug = url.trim();
  const page = { navigation, pageSlug, logAmplitudeEvents };
  // A link may give the open screen another slug, and the old page must not stand in for a missing one.
  return isNative ? (
    <BuilderNativePage key={pageSlug} {...page} model={MOBILE_PAGE_MODEL} referrer={referrer} />
  ) : (
    <WebVersion key={pageSlug} {...page} />
  );
};
