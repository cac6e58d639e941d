import { View } from 'react-native';

import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';

export const LabelledValue = ({ labelId, value }: { labelId: string; value?: string | null }) => (
  <View style={s.mb3}>
    <LMText I18nId={labelId} style={[s.f7, s.darkGray]} />
    <LMText style={[s.f4, s.mt1]}>{value || '\u00a0'}</LMText>
  </View>
);
