/*
 * Shows a collection of products inside a content page. The slug picks the collection, whose
 * answer is shaped into an item and handed to the row component, with the page's title and slug
 * from ContentHost for analytics. Whatever can't be shown, be it a missing slug, an error or an
 * empty collection, ends in an editor placeholder of a fitting kind.
 */
import { use, useMemo } from 'react';

import { t } from '#/core/i18n/I18n';
import { storeDirectoryClient } from '#/core/requests/kestro/clients/storeDirectoryClient';
import { useKestro } from '#/core/requests/kestro/useKestro';
import { ProductCollectionBlockItem } from '#/features/shopping/products/collections/ProductCollectionBlockItem';
import { shapeCollectionBySlugResponse } from '#/features/shopping/products/shapeCollection';
import { ContentHost } from '../ContentHost';
import { EmptyComponentPlaceholder } from '../editor/EmptyComponentPlaceholder';
import { named, slugDropdown } from '../editor/inputs';
import type { ContentBlockConfig } from '../types';

const NAME = 'ProductCollection';

export const ProductCollection = ({ collectionSlug: slug = '' }: { collectionSlug?: string }) => {
  const { title: pageTitle, pageSlug } = use(ContentHost);
  // Hooks can't be skipped, so without a slug null goes in place of the request.
  const { data, error } = useKestro(slug ? storeDirectoryClient.getCollectionBySlug : null, [], {
    slug,
  });
  const answer = data?.data;
  // Shaped again only when a new answer arrives, not on each render.
  const item = useMemo(() => answer && shapeCollectionBySlugResponse(answer), [answer]);

  if (!slug) return <EmptyComponentPlaceholder componentName={NAME} errorType="missingInput" />;
  // A missing item also covers the time before the first answer.
  if (error || !item) return <EmptyComponentPlaceholder componentName={NAME} />;
  // Nested collections alone are enough to show the block.
  if (item.products.length === 0 && item.collections.length === 0) {
    return <EmptyComponentPlaceholder componentName={NAME} errorType="noResults" />;
  }
  return (
    <ProductCollectionBlockItem
      item={item}
      analytics={{ pageTitle, pageSlug, context: 'native-collection' }}
      backTitle={t('sharedComponents.back')}
      headerStyle={{ marginTop: 0 }}
    />
  );
};

export const generateConfig = (): ContentBlockConfig => ({
  ...named('Product Collection'),
  hideFromInsertMenu: false,
  inputs: [slugDropdown('collection', 'collections', 'v2')],
});
