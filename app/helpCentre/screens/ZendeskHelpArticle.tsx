/*
 * Shows one help article as an embedded HTML page, from a body that was passed in or else fetched
 * by id. A spinner stands in until there is a body, and the title is copied to the navigation
 * header.
 */
import { useEffect, useMemo } from 'react';
import { View } from 'react-native';

import { EmbeddedPage } from '../../../platform/pages/embeddedPage';
import { settings } from '../../config/settings';
import type { ScreenProps } from '../../navigation/lazyScreen';
import { LMActivityIndicator } from '../../sharedComponents/buttons/LMActivityIndicator';
import { s } from '../../styles/tachyons';
import { useZendeskArticle } from '../content/articleHooks';
import { INJECTED_HTML } from '../content/articlePage';

interface Props extends Pick<ScreenProps, 'navigation'> {
  id: string;
  /** HTML. Without it the article is fetched. */
  body?: string;
  title?: string;
}

export const ZendeskHelpArticle = ({ navigation, id, ...passed }: Props) => {
  // A hook cannot be called conditionally, so an undefined id tells it that there is nothing to
  // fetch.
  const { article } = useZendeskArticle(passed.body ? undefined : id);
  // With || an empty passed body gives way to the fetched one, in line with the check above.
  const body = passed.body || article?.body || '';
  const title = passed.title || article?.title || '';
  // Memoized so that a change of title alone does not hand the page a new source object.
  const source = useMemo(
    () => ({ html: INJECTED_HTML(body), baseUrl: settings.siteHosts.lumoraHelp }),
    [body],
  );

  useEffect(() => navigation.setOptions({ title }), [navigation, title]);

  return body ? (
    <EmbeddedPage source={source} style={s.flx_i} title={title} />
  ) : (
    <View style={[s.flx_i, s.aic, s.jcc]}>
      <LMActivityIndicator />
    </View>
  );
};
