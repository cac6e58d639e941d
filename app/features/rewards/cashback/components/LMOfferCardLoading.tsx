import { View } from 'react-native';

import { LMHorizontalLoader } from '#/core/sharedComponents/text/LMHorizontalLoader';
import { s, sizes } from '#/core/styles/tachyons';
import { CARD_SIZES, OfferCardStyle } from './offerCardSizes';

export const LMOfferCardLoading = ({
  cardType = OfferCardStyle.Carousel,
}: {
  cardType?: OfferCardStyle;
}) => {
  const { width, height, imageHeight } = CARD_SIZES[cardType];
  return (
    <View aria-hidden style={{ width, height }} testID="offerCardLoading">
      <LMHorizontalLoader height={imageHeight} style={s.br4} width={width} />
      <View style={[s.flx_i, s.jcc, { gap: 8 }]}>
        <LMHorizontalLoader height={sizes.f6} width="50%" />
        <LMHorizontalLoader height={sizes.f6} width="70%" />
      </View>
    </View>
  );
};
