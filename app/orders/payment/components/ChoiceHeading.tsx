import { View } from 'react-native';

import { LMText } from '../../../sharedComponents/text/LMText';
import { LMTitleText } from '../../../sharedComponents/text/LMTitleText';
import { s } from '../../../styles/tachyons';

export interface ChoiceHeadingProps {
  title: string;
  description?: string;
}

export const ChoiceHeading = ({ title, description }: ChoiceHeadingProps) => (
  <View style={s.mb4}>
    <LMTitleText>{title}</LMTitleText>
    {description ? <LMText style={[s.f5, s.mt2]}>{description}</LMText> : null}
  </View>
);
