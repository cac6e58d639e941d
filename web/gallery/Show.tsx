import { type ReactNode, useState } from 'react';
import { type StyleProp, Text, View, type ViewStyle } from 'react-native';

import { palette } from '#/core/styles/palette';

interface Props {
  /** Which state, or what to look for. */
  name: string;
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** For what takes the width of a screen: cancels the gallery's margin. */
export const fullWidth = { marginHorizontal: -16 };

/** One state of a component, under its name. */
export const Show = ({ name, children, style }: Props) => (
  <View style={{ marginBottom: 28 }}>
    <Text
      allowFontScaling={false}
      style={{ fontSize: 14, color: palette.midGray, marginBottom: 6 }}
    >
      {name}
    </Text>
    <View style={style}>{children}</View>
  </View>
);

interface HoldProps<Value> {
  start: Value;
  children: (value: Value, onChange: (value: Value) => void) => ReactNode;
}

/** Keeps the value of a controlled component, as its screen would. */
export const Hold = <Value,>({ start, children }: HoldProps<Value>) => {
  const [value, setValue] = useState(start);
  return children(value, setValue);
};
