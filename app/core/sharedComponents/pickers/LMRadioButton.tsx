import { Pressable, type PressableProps } from 'react-native';

import { s } from '#/core/styles/tachyons';
import { RadioMark, type RadioMarkProps } from './RadioMark';

interface Props
  extends Omit<PressableProps, 'disabled' | 'children'>, Omit<RadioMarkProps, 'pressed'> {}

export const LMRadioButton = ({
  selected = false,
  checked = false,
  disabled = false,
  checkColor,
  ...rest
}: Props) => (
  <Pressable
    accessibilityRole="radio"
    aria-checked={selected}
    aria-disabled={disabled}
    hitSlop={10}
    style={s.asc}
    {...rest}
    disabled={disabled}
  >
    {({ pressed }) => (
      <RadioMark
        selected={selected}
        checked={checked}
        disabled={disabled}
        checkColor={checkColor}
        pressed={pressed}
      />
    )}
  </Pressable>
);
