import { useEffect, useState } from 'react';
import {
  Keyboard,
  type LayoutChangeEvent,
  type StyleProp,
  View,
  type ViewStyle,
} from 'react-native';

import { t } from '#/core/i18n/I18n';
import { s, sizes } from '#/core/styles/tachyons';
import { LMGradientSeparator } from '../rows/LMGradientSeparator';
import { LMNumericKeypadKey } from './LMNumericKeypadKey';

interface Props {
  value?: string;
  /** Number of dots, and of digits that are taken. */
  maxLength: number;
  /** Called after every press, also when nothing has changed. */
  onValueChange?: (value: string) => void;
  containerStyle?: StyleProp<ViewStyle>;
}

const BLANK = '';
const DOT = { width: sizes.h1, height: sizes.h1, borderRadius: sizes.h1 / 2 };
/** Colour alone would not tell everybody a digit from a missing one. */
const FAINT = { opacity: 0.5, transform: [{ scale: 0.5 }] };

const Dots = ({ count, filled }: { count: number; filled: number }) => (
  <View style={[s.flx_row, s.jcc, s.mb2]}>
    {Array.from({ length: count }, (_, index) => (
      <View
        key={index}
        style={[
          s.ba,
          s.ma1,
          DOT,
          index < filled ? [s.b__secondary, s.bg_secondary] : [s.b__midGray, s.bg_midGray, FAINT],
        ]}
        testID="numericValue"
      />
    ))}
  </View>
);

/** The keypad for a PIN, under a dot for each of its digits. */
export const LMNumericKeypad = ({
  value = '',
  maxLength,
  onValueChange,
  containerStyle,
}: Props) => {
  const [deleteLabel] = useState(() => t('sharedComponents.numericKeypad.delete'));
  const [area, setArea] = useState({ width: 0, height: 0 });
  useEffect(() => Keyboard.dismiss(), []);

  const measure = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    if (layout.height) setArea({ width: layout.width, height: layout.height });
  };
  const press = (key: string) => {
    if (key === deleteLabel) onValueChange?.(value.slice(0, -1));
    else onValueChange?.(value.length < maxLength ? value + key : value);
  };

  const rows = [
    ['1', '2', '3'],
    ['4', '5', '6'],
    ['7', '8', '9'],
    [BLANK, '0', deleteLabel],
  ];
  const cell = Math.min(area.width / 3, area.height / 4);
  return (
    <View style={[s.flx_i, containerStyle]}>
      <Dots count={maxLength} filled={value.length} />
      <LMGradientSeparator style={s.mb3} />
      <View style={s.flx_i} onLayout={measure}>
        {rows.map(row => (
          <View key={row[1]} style={[s.flx_row, s.jcc, !area.height && s.o_0]}>
            {row.map(key => (
              <LMNumericKeypadKey
                key={key}
                text={key}
                radius={cell}
                hidden={key === BLANK}
                onPress={press}
              />
            ))}
          </View>
        ))}
      </View>
    </View>
  );
};
