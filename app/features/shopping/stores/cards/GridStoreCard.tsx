import { memo } from 'react';
import { View, type ViewStyle } from 'react-native';

import { LMText } from '#/core/sharedComponents/text/LMText';
import { s, sizes } from '#/core/styles/tachyons';
import { GRID_SHOP_TILE_SIZE } from '../shopLayoutConstants';
import { SmallCard } from './SmallCard';
import { OfferPill } from './StoreBadges';
import type { CardProps } from './types';
import { useCardView } from './useStoreView';

const caption: ViewStyle = { width: 0.95 * GRID_SHOP_TILE_SIZE, height: 1.75 * sizes.h2 };

/** For the grid of three columns. */
export const GridStoreCard = memo(function GridStoreCard(props: CardProps) {
  const view = useCardView(props);
  return (
    <SmallCard view={view} size={GRID_SHOP_TILE_SIZE}>
      <View style={caption}>
        <LMText numberOfLines={1} style={[s.b, s.f7, s.mv1]}>
          {view.store.name}
        </LMText>
        {view.offerBadge ? <OfferPill badge={view.offerBadge} /> : null}
      </View>
    </SmallCard>
  );
});
