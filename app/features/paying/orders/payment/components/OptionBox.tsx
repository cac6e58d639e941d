import { Children, Fragment, isValidElement } from 'react';
import { View, type ViewProps, type ViewStyle } from 'react-native';

import { s } from '#/core/styles/tachyons';

export const outline: ViewStyle = { borderRadius: 12, borderWidth: 0.5 };
const divider: ViewStyle = { height: 0.5 };

/** An outlined box with a line between its rows. Without rows it draws nothing. */
export const OptionBox = ({ children, style, ...rest }: ViewProps) => {
  const rows = Children.toArray(children).filter(row => isValidElement(row));
  if (rows.length === 0) return null;
  return (
    <View {...rest} style={[s.b__gray80, outline, style]}>
      {rows.map((row, index) => (
        <Fragment key={row.key}>
          {index > 0 ? <View style={[s.bg_gray80, divider]} /> : null}
          {row}
        </Fragment>
      ))}
    </View>
  );
};
