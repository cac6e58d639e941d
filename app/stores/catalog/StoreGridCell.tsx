/*
 * Wraps a store's card in a view with a test ID built from the store's ID, such as
 * 'store-grid-item-42' for ID 42. Only the 'small' kind gets the grid card.
 */
import { memo } from 'react';
import { View } from 'react-native';

import { GridStoreCard } from '../cards/GridStoreCard';
import { StoreCard } from '../cards/StoreCard';
import type { CardProps } from '../cards/types';

export type CellKind = 'storefront' | 'small' | 'full';

export const StoreGridCell = memo(function StoreGridCell({
  kind,
  ...card
}: CardProps & { kind: CellKind }) {
  const draw = () => {
    return kind === 'small' ? <GridStoreCard {...card} /> : <StoreCard {...card} />;
  };
  return <View testID={`store-grid-item-${card.item.id}`}>{draw()}</View>;
});
