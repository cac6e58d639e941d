import { View } from 'react-native';

import { isShortPhone } from '#/core/helpers/screen';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';

const BENEFITS = [
  {
    title: 'POS.card.locationService.benefits.dicoveries.title',
    icon: 'POS.card.locationService.benefits.dicoveries.icon',
  },
  {
    title: 'POS.card.locationService.benefits.recommendations.title',
    icon: 'POS.card.locationService.benefits.recommendations.icon',
  },
  {
    title: 'POS.card.locationService.benefits.offers.title',
    icon: 'POS.card.locationService.benefits.offers.icon',
  },
];

const tile = isShortPhone ? { width: 44, height: 44 } : [s.h3, s.w3];

export const Benefits = () => (
  <View style={isShortPhone ? s.mt2 : s.mv3}>
    {BENEFITS.map(({ title, icon }) => (
      <View key={title} style={[s.flx_row, s.aic, s.mv2]}>
        <View aria-hidden style={[tile, s.br4, s.aic, s.jcc, s.bg_whiteTransparent50]}>
          <LMText I18nId={icon} style={s.f3} />
        </View>
        <LMText I18nId={title} style={[s.flx_i, s.f5, s.b, s.ml3]} />
      </View>
    ))}
  </View>
);
