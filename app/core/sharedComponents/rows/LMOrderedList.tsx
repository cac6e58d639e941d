import { Children, cloneElement, isValidElement, type ReactElement, type ReactNode } from 'react';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';

import { s } from '#/core/styles/tachyons';
import { LMText } from '../text/LMText';

interface Props {
  style?: StyleProp<ViewStyle>;
  numberStyle?: StyleProp<TextStyle>;
  /** One element a row. */
  children?: ReactNode;
}

const isStyled = (child: ReactNode): child is ReactElement<{ style?: StyleProp<TextStyle> }> =>
  isValidElement(child);

export const LMOrderedList = ({ style, numberStyle, children }: Props) => (
  <View style={style}>
    {Children.map(children, (child, index) =>
      isStyled(child) ? (
        <View style={s.flx_row}>
          <LMText style={[s.b, s.mr1, numberStyle]}>{`${index + 1}.`}</LMText>
          {cloneElement(child, { style: [s.flx_i, child.props.style] })}
        </View>
      ) : null,
    )}
  </View>
);
