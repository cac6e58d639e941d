import { View } from 'react-native';

import { LMText } from '#/core/sharedComponents/text/LMText';
import { LMTitleText } from '#/core/sharedComponents/text/LMTitleText';
import { s } from '#/core/styles/tachyons';

const DOCUMENTS = [
  'idv.idvChangeDetails.legacy.point2A',
  'idv.idvChangeDetails.legacy.point2B',
  'idv.idvChangeDetails.legacy.point2C',
  'idv.idvChangeDetails.legacy.point2D',
];

const bullet = { width: 5, height: 5, marginTop: 9 };

export const LegacyChangeDetails = () => (
  <View>
    <LMTitleText I18nId="idv.idvChangeDetails.legacy.title" />
    <LMText I18nId="idv.idvChangeDetails.legacy.desc1" style={[s.f5, s.mt3]} />
    <LMText I18nId="idv.idvChangeDetails.legacy.desc2" style={[s.f5, s.mt3]} />
    <LMText
      accessibilityRole="header"
      I18nId="idv.idvChangeDetails.legacy.whatNext"
      style={[s.f4, s.b, s.mt4]}
    />
    <LMText I18nId="idv.idvChangeDetails.legacy.point1" style={[s.f5, s.mt3]} />
    <LMText I18nId="idv.idvChangeDetails.legacy.point2" style={[s.f5, s.mt2]} />
    {DOCUMENTS.map(id => (
      <View key={id} style={[s.flx_row, s.mt2, s.ml3]}>
        <View style={[bullet, s.br2, s.bg_black, s.mr2]} />
        <LMText I18nId={id} style={[s.f5, s.flx_i]} />
      </View>
    ))}
  </View>
);
