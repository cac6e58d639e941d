import { ContentRenderer } from '#/features/shopping/content/components/ContentRenderer';
import { componentsWithConfig } from '#/features/shopping/content/componentsWithConfig';
import { ContentHost } from '#/features/shopping/content/ContentHost';
import { recordedCalls } from '#/platform/measuring/calls.web';

const HOST = { title: 'Summer', pageSlug: 'summer' };

/** Blocks by name and stored values, as they stand on the page "Summer". */
export const blocks = (...stored: [name: string, options?: unknown][]) => (
  <ContentHost value={HOST}>
    <ContentRenderer
      model="mobile-page"
      content={{
        data: { blocks: stored.map(([name, options]) => ({ component: { name, options } })) },
      }}
      customComponents={componentsWithConfig()}
    />
  </ContentHost>
);

export const eventsNamed = (name: string) =>
  recordedCalls('productAnalytics')
    .filter(({ details }) => details[0] === name)
    .map(({ details }) => details[1]);
