import { View } from 'react-native';

import { LMText } from '#/core/sharedComponents/text/LMText';
import { LMTitleText } from '#/core/sharedComponents/text/LMTitleText';
import { s } from '#/core/styles/tachyons';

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
