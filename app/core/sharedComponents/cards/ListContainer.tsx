import { Children, type ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { s } from '#/core/styles/tachyons';
import { LMText } from '../text/LMText';

interface Props {
  title?: string;
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

const box = [s.bw3, s.b__gray80, s.mv3, s.br3];

export const ListContainer = ({ title, children, style }: Props) => (
  <View style={s.mv2}>
    {title ? <LMText style={[s.f4, s.b]}>{title}</LMText> : null}
    <View style={[Children.toArray(children).length > 0 && box, style]}>{children}</View>
  </View>
);
