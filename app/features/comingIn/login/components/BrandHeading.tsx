import { View } from 'react-native';

import { LMLogo } from '#/core/sharedComponents/logos/LMLogo';
import { LMListSeparator } from '#/core/sharedComponents/rows/LMListSeparator';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';

/** Heads the screens that stop a login. */
export const BrandHeading = () => (
  <View style={s.mb4}>
    <LMLogo style={{ width: 140 }} />
    <LMText I18nId="POS.card.inStore.checkout.description" style={[s.f5, s.copyGray, s.mv3]} />
    <LMListSeparator style={s.mh0} />
  </View>
);
