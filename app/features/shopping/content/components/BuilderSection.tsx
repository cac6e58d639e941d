import { NavigationContext } from '@react-navigation/native';
import { type ComponentType, lazy, use, useEffect } from 'react';

import { useEffectEvent } from '#/core/helpers/useEffectEvent';
import { LMSuspense } from '#/core/sharedComponents/containers/LMSuspense';
import { ContentHost } from '../ContentHost';
import { useBuilderContent } from '../useBuilderContent';
import type { InnerSectionProps } from './InnerBuilderSection';

const SHOP_FEED = { title: 'Shop Feed' };

const withBuilderSectionContent = (Inner: ComponentType<InnerSectionProps>) =>
  function Section({ model, item }: { model: string; item?: number }) {
    const navigation = use(NavigationContext);
    const nameScreen = useEffectEvent(() => navigation?.setParams(SHOP_FEED));
    useEffect(() => nameScreen(), []);

    const [content] = useBuilderContent({ model, item });
    if (!content) return null;
    return (
      <ContentHost value={SHOP_FEED}>
        <LMSuspense>
          <Inner model={model} content={content} />
        </LMSuspense>
      </ContentHost>
    );
  };

// The feed is drawn without the blocks' script.
export const BuilderSection = withBuilderSectionContent(
  lazy(async () => ({ default: (await import('./InnerBuilderSection')).InnerBuilderSection })),
);
