import { type ComponentType, useEffect, useMemo } from 'react';
import { ScrollView, View } from 'react-native';

import { amplitudeClient } from '#/core/analytics/facade';
import { asText } from '#/core/helpers/foreignValues';
import { useEffectEvent } from '#/core/helpers/useEffectEvent';
import { s } from '#/core/styles/tachyons';
import { componentsWithConfig } from '../componentsWithConfig';
import { ContentHost } from '../ContentHost';
import type { ContentEntry, PageAnalytics } from '../types';
import { useBuilderContent } from '../useBuilderContent';
import { ContentRenderer } from './ContentRenderer';
import { type PageProps, WebVersion } from './WebVersion';

interface InnerPageProps {
  model: string;
  content: ContentEntry;
  analytics: PageAnalytics;
}

interface Props extends PageProps {
  model: string;
  referrer?: string;
}

const titleOf = ({ data }: ContentEntry) => asText(data.title) || asText(data.name);

const withBuilderPageContent = (Inner: ComponentType<InnerPageProps>) =>
  function Page({ model, referrer, ...page }: Props) {
    const { navigation, pageSlug } = page;
    const [content, isLoading] = useBuilderContent({
      model,
      userAttributes: { urlPath: `/${pageSlug}` },
      onContentFetched: entry => navigation.setParams({ pageSlug, title: titleOf(entry) }),
    });
    const title = content && titleOf(content);
    const host = useMemo(() => ({ title, pageSlug }), [title, pageSlug]);

    if (!content) return isLoading ? null : <WebVersion {...page} />;
    const analytics = { pageTitle: asText(content.data.title), referrer, pageSlug };
    return (
      <ContentHost value={host}>
        <Inner model={model} content={content} analytics={analytics} />
      </ContentHost>
    );
  };

const InnerBuilderNativePage = ({ analytics, ...entry }: InnerPageProps) => {
  const logOpening = useEffectEvent(() =>
    amplitudeClient.logEventWithProps('App Native Landing Page - Page Open', { ...analytics }),
  );
  useEffect(() => {
    logOpening();
  }, []);

  return (
    <View style={[s.flx_i, s.bg_white]}>
      <ScrollView
        bounces={false}
        overScrollMode="never"
        contentContainerStyle={s.pb4}
        testID="contentPage"
      >
        <ContentRenderer {...entry} customComponents={componentsWithConfig()} />
      </ScrollView>
    </View>
  );
};

export const BuilderNativePage = withBuilderPageContent(InnerBuilderNativePage);
