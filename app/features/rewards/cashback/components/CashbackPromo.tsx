import { View } from 'react-native';

import { CashbackPromoIcon } from '#/core/icons/CashbackPromoIcon';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';

export const CashbackPromo = () => (
  <View style={[s.flx_row, s.aic, s.bg_white, s.ba, s.b__black, s.br4, s.pa3]}>
    <CashbackPromoIcon />
    <View style={[s.flx_i, s.ml3]}>
      <LMText I18nId="cashback.promo.title" numberOfLines={1} style={[s.f6, s.b]} />
      <LMText I18nId="cashback.promo.body" style={[s.f7, s.mt1]} />
    </View>
  </View>
);
