import { View } from 'react-native';

import { LMHorizontalLoader } from '#/core/sharedComponents/text/LMHorizontalLoader';
import { useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { getOffersRedesignEnabled } from '../selectors';
import {
  OFFER_IMAGE_CARD_HEIGHT,
  OFFER_IMAGE_CARD_HEIGHT_REDESIGN,
  OFFER_IMAGE_CARD_WIDTH,
} from './sizes';

export const LoyaltyOfferCardLoading = () => {
  const isRedesigned = useAppSelector(getOffersRedesignEnabled);
  const height = isRedesigned ? OFFER_IMAGE_CARD_HEIGHT_REDESIGN : OFFER_IMAGE_CARD_HEIGHT;
  return (
    <View style={{ width: OFFER_IMAGE_CARD_WIDTH }}>
      <View style={[s.ba, s.b__gray90, s.br3, s.of_hidden, s.jcsb, { height }]}>
        <LMHorizontalLoader width="100%" height="50%" />
        <View style={[s.flx_i, s.jcsb, s.pa2]}>
          <LMHorizontalLoader width="80%" height={18} />
          <View style={[s.flx_row, s.jcsb]}>
            <LMHorizontalLoader width={32} height={32} />
            <LMHorizontalLoader width={20} height={20} />
          </View>
        </View>
      </View>
      {isRedesigned ? null : (
        <View style={s.mt2}>
          <LMHorizontalLoader width="70%" height={14} style={s.mb1} />
          <LMHorizontalLoader width="50%" height={14} />
        </View>
      )}
    </View>
  );
};
