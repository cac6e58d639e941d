/*
 * Draws the placeholder for the nearby carousels: three groups, each with a header bar and three
 * empty cards, laid out with the header style and card spacing of the real ones.
 */
import { View } from 'react-native';

import { LMHorizontalLoader } from '#/core/sharedComponents/text/LMHorizontalLoader';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';
import { ShopItemCardLoading } from '#/features/shopping/stores/cards/ShopItemCard';
import { HEADER_STYLE } from '#/features/shopping/stores/carousels/FeedCategoryHeader';
import { SHOP_CARD_WIDTH } from '#/features/shopping/stores/shopLayoutConstants';

/**
 * Serves both as the count and as the React keys, which are stable because the list never changes.
 */
const THREE = [0, 1, 2];

/**
 * Hidden from screen readers, as the text inside only gives the loader its height and is not meant
 * to be read.
 */
export const NearbyStoresLoading = () => (
  <View aria-hidden testID="nearbyStoresLoading">
    {THREE.map(group => (
      <View key={group}>
        <View style={HEADER_STYLE}>
          <LMHorizontalLoader style={{ width: SHOP_CARD_WIDTH }}>
            <LMText style={[s.b, s.f4]}>LOADING...</LMText>
          </LMHorizontalLoader>
        </View>
        <View style={[s.flx_row, s.pl3, s.of_hidden]}>
          {THREE.map(card => (
            <ShopItemCardLoading key={card} style={s.mr2} />
          ))}
        </View>
      </View>
    ))}
  </View>
);
