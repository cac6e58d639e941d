import { useEffect, useMemo } from 'react';
import { View } from 'react-native';

import { settings } from '#/core/config/settings';
import type { ScreenProps } from '#/core/navigation/lazyScreen';
import { LMActivityIndicator } from '#/core/sharedComponents/buttons/LMActivityIndicator';
import { LMDefaultErrorCard } from '#/core/sharedComponents/containers/LMDefaultErrorCard';
import { s } from '#/core/styles/tachyons';
import { EmbeddedPage } from '#/platform/pages/embeddedPage';
import { useZendeskArticle } from '../content/articleHooks';
import { INJECTED_HTML } from '../content/articlePage';

interface Props extends Pick<ScreenProps, 'navigation'> {
  id: string;
  /** HTML. Without it the article is fetched. */
  body?: string;
  title?: string;
}

export const ZendeskHelpArticle = ({ navigation, id, ...passed }: Props) => {
  const { article, loading, retry } = useZendeskArticle(passed.body ? undefined : id);
  const body = passed.body || article?.body || '';
  const title = passed.title || article?.title || '';
  const source = useMemo(
    () => ({ html: INJECTED_HTML(body), baseUrl: settings.siteHosts.lumoraHelp }),
    [body],
  );

  useEffect(() => navigation.setOptions({ title }), [navigation, title]);

  if (body) return <EmbeddedPage source={source} style={s.flx_i} title={title} opensMailAndPhone />;
  return loading ? (
    <View style={[s.flx_i, s.aic, s.jcc]}>
      <LMActivityIndicator />
    </View>
  ) : (
    <LMDefaultErrorCard onPress={retry} />
  );
};
