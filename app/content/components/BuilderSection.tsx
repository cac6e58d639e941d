/*
 * Wraps a section component so that it loads its own content and gets a host around it. Nothing is
 * drawn until the content is there, nor while the inner component's code is loading.
 */
import { NavigationContext } from '@react-navigation/native';
import { type ComponentType, lazy, Suspense, use, useEffect, useEffectEvent } from 'react';

import { ContentHost } from '../ContentHost';
import { useBuilderContent } from '../useBuilderContent';
import type { InnerSectionProps } from './InnerBuilderSection';

const SHOP_FEED = { title: 'Shop Feed' };

/**
 * Call it once at module level: a call during a render would make a new component type each time
 * and remount the section.
 */
export const withBuilderSectionContent = (Inner: ComponentType<InnerSectionProps>) =>
  function Section({ model, item }: { model: string; item?: number }) {
    // The context is read directly because it may be absent outside a navigator; the title is then
    // not set.
    const navigation = use(NavigationContext);
    const nameScreen = useEffectEvent(() => navigation?.setParams(SHOP_FEED));
    useEffect(() => nameScreen(), []);

    const [content] = useBuilderContent({ model, item });
    if (!content) return null;
    return (
      <ContentHost value={SHOP_FEED}>
        <Suspense fallback={null}>
          <Inner model={model} content={content} />
        </Suspense>
      </ContentHost>
    );
  };

// The feed is drawn without the blocks' script.
export const BuilderSection = withBuilderSectionContent(
  lazy(async () => ({ default: (await import('./InnerBuilderSection')).InnerBuilderSection })),
);
