import { View } from 'react-native';

import { LMHorizontalLoader } from '#/core/sharedComponents/text/LMHorizontalLoader';
import { getLineHeightForFont, s } from '#/core/styles/tachyons';
import { GIFT_CARD_IMAGE_RATIO, GIFT_CARD_WIDTH_CAROUSEL } from './sizes';

export const LoyaltyGiftCardLoading = ({ width = GIFT_CARD_WIDTH_CAROUSEL }) => (
  <View aria-busy testID="loyaltyGiftCardLoading">
    <LMHorizontalLoader width={width} height={width * GIFT_CARD_IMAGE_RATIO} style={s.br4} />
    <LMHorizontalLoader width={width * 0.6} height={getLineHeightForFont('f6')} style={s.mt1} />
  </View>
);
