/*
 * Renders content blocks through ContentRenderer without stored content: each sample becomes a
 * page holding a single block. A placeholder for a block lacking its input closes the list.
 */
import { ContentRenderer } from '#/features/shopping/content/components/ContentRenderer';
import { EmptyComponentPlaceholder } from '#/features/shopping/content/editor/EmptyComponentPlaceholder';
import { editorAsset } from '#/features/shopping/content/editor/inputs';
import { webComponentsWithConfig } from '#/features/shopping/content/editor/webComponentsWithConfig';
import { Show } from '../Show';

const BLOCKS = webComponentsWithConfig();

/**
 * The key is both section title and component name, so it must match the block's name exactly,
 * spaces included. "Product Collection", for example, becomes one block with that name and the
 * options { collectionSlug: 'summer-edit' }.
 */
const STAND_INS = Object.entries({
  Banner: { image: editorAsset('sample.svg'), aspectRatio: 0.5 },
  'Banner Carousel': { aspectRatio: 0.5 },
  'Category Stores Carousel': { categorySlug: 'women' },
  'Product Collection': { collectionSlug: 'summer-edit' },
  'Recommended Stores Carousel': {},
  Sweepstakes: { text: 'Enter sweepstakes' },
});

export const Topic = () => (
  <>
    {STAND_INS.map(([name, options]) => (
      <Show key={name} name={name}>
        <ContentRenderer
          model="mobile-page"
          content={{ data: { blocks: [{ component: { name, options } }] } }}
          customComponents={BLOCKS}
        />
      </Show>
    ))}
    <Show name="A block with nothing to show">
      <EmptyComponentPlaceholder componentName="ProductCollection" errorType="missingInput" />
    </Show>
  </>
);
