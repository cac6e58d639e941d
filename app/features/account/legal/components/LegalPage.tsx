import { useEffect } from 'react';
import { View } from 'react-native';

import type { CountryCode } from '#/core/constants/regions';
import { isAndroid, isWeb } from '#/core/helpers/platform';
import { useEffectEvent } from '#/core/helpers/useEffectEvent';
import { I18n, t } from '#/core/i18n/I18n';
import { useGoBack } from '#/core/sharedComponents/containers/useGoBack';
import { useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { getCountryCode } from '#/features/account/consumer/selectors';
import { openLinkingURL } from '#/features/service/links/openUrl';
import { LMWebView } from '#/features/shopping/inAppBrowser/LMWebView';

interface Props {
  /** The text of its only tab. */
  nameId?: string;
  getUrl: (countryCode: CountryCode, locale: string) => string | null;
}

/** A document of the web site over the whole screen. Blank where the country has none. */
export const LegalPage = ({ nameId, getUrl }: Props) => {
  const url = getUrl(useAppSelector(getCountryCode), I18n.currentLocale());
  const goBack = useEffectEvent(useGoBack());

  // Android's web view shows no PDF: it would save the file, and stay blank.
  const pdf = isAndroid && !isWeb && url?.endsWith('.pdf') ? url : undefined;
  useEffect(() => {
    if (!pdf) return;
    openLinkingURL({ url: pdf, forceExternalBrowser: true });
    goBack();
  }, [pdf]);
  if (pdf) return null;

  return (
    <View style={[s.flx_i, s.bg_white]}>
      <LMWebView hideBack showClose options={[{ name: nameId ? t(nameId) : '', url }]} />
    </View>
  );
};
