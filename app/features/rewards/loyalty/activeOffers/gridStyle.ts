import { Dimensions, type ViewStyle } from 'react-native';

import { OFFER_IMAGE_CARD_WIDTH } from '../offers/sizes';

/** Beside and between two cards. */
const GAP = (Dimensions.get('window').width - 2 * OFFER_IMAGE_CARD_WIDTH) / 3;

/** A row of two cards, or cards that wrap two by two. */
export const gridStyle: ViewStyle = {
  flexDirection: 'row',
  flexWrap: 'wrap',
  columnGap: GAP,
  rowGap: GAP,
  paddingHorizontal: GAP,
  paddingBottom: GAP,
};
