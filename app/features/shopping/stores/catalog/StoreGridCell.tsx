import { memo } from 'react';
import { View } from 'react-native';

import { s } from '#/core/styles/tachyons';
import { getStoreGridEntryPointLogoSize } from '#/features/shopping/storefronts/entry/entryCardSizes';
import { StorefrontEntryCard } from '#/features/shopping/storefronts/entry/StorefrontEntryCard';
import { GridStoreCard } from '../cards/GridStoreCard';
import { StoreCard } from '../cards/StoreCard';
import type { CardProps } from '../cards/types';
import { SHOP_CARD_WIDTH } from '../shopLayoutConstants';

const StorefrontCard = ({ item, position = 0, context, categoryName }: CardProps) => (
  <StorefrontEntryCard
    store={item}
    position={position}
    context={context}
    categoryName={categoryName}
    tileSize={SHOP_CARD_WIDTH}
    logoSize={getStoreGridEntryPointLogoSize()}
    textStyle={s.f5}
  />
);

const CARDS = { storefront: StorefrontCard, small: GridStoreCard, full: StoreCard };

export type CellKind = keyof typeof CARDS;

export const StoreGridCell = memo(function StoreGridCell({
  kind,
  ...card
}: CardProps & { kind: CellKind }) {
  const Card = CARDS[kind];
  return (
    <View testID={`store-grid-item-${card.item.id}`}>
      <Card {...card} />
    </View>
  );
});
