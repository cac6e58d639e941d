import type { StyleProp, ViewStyle } from 'react-native';

import { LMHorizontalLoader } from '#/core/sharedComponents/text/LMHorizontalLoader';
import { SHOP_CARD_HEIGHT, SHOP_CARD_WIDTH } from '../shopLayoutConstants';

/** Holds the place of a card or of a tile. */
export const StoreCardLoading = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <LMHorizontalLoader width={SHOP_CARD_WIDTH} height={SHOP_CARD_HEIGHT} style={style} />
);
