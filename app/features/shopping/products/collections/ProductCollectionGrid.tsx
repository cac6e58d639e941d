import { memo } from 'react';

import { openCollection } from './openCollection';
import { type GridLook, ProductTileGrid } from './ProductTileGrid';
import { getProductShape } from './shapeCollectionProduct';
import type { Collection, CollectionOrigin } from './types';

interface Props extends CollectionOrigin, GridLook {
  collection?: Collection;
}

export const ProductCollectionGrid = memo(function ProductCollectionGrid({
  collection,
  analytics,
  backTitle,
  ...look
}: Props) {
  return collection?.products ? (
    <ProductTileGrid
      {...look}
      collection={collection}
      products={collection.products.map(getProductShape)}
      analytics={analytics}
      onOpen={click => openCollection(collection, { analytics, backTitle }, click)}
    />
  ) : null;
});
