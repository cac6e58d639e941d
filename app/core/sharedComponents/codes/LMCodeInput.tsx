import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import {
  type StyleProp,
  type TextInput,
  type TextInputProps,
  View,
  type ViewStyle,
} from 'react-native';

import { s, sizes } from '#/core/styles/tachyons';
import { LMText, type LMTextProps } from '../text/LMText';
import { CoverField } from './CoverField';
import { MAX_DIGIT_SCALE, useDigitScale } from './digitScale';

const BLINK_INTERVAL = 500;

export interface LMCodeInputHandle {
  focus: () => void;
}

/** What isn't named here goes to the text of each character. */
interface Props extends Omit<LMTextProps, 'style' | 'ref' | 'children'> {
  value?: string;
  codeLength?: number;
  isSmall?: boolean;
  autoFocus?: boolean;
  /** By default the phone offers the code of the latest message. */
  autoComplete?: TextInputProps['autoComplete'];
  /** Called with all digits whenever they change. */
  handleChange: (text: string) => void;
  style?: StyleProp<ViewStyle>;
  ref?: Ref<LMCodeInputHandle>;
}

const useBlink = () => {
  const [isOn, setIsOn] = useState(true);
  useEffect(() => {
    const timer = setInterval(() => setIsOn(wasOn => !wasOn), BLINK_INTERVAL);
    return () => clearInterval(timer);
  }, []);
  return isOn;
};

/** A row of dashes that fill with the digits of a code. */
export const LMCodeInput = ({
  value = '',
  codeLength = 6,
  isSmall = false,
  style,
  testID = '',
  autoFocus,
  autoComplete = 'one-time-code',
  handleChange,
  ref,
  ...rest
}: Props) => {
  const field = useRef<TextInput>(null);
  useImperativeHandle(ref, () => ({ focus: () => field.current?.focus() }));
  const isCursorOn = useBlink();
  const scale = useDigitScale();

  const takeDigits = (text: string) => {
    const digits = text.replace(/\D/g, '').slice(0, codeLength);
    if (digits !== value) handleChange(digits);
  };

  const height = (isSmall ? sizes.h2 : sizes.h3) * scale;
  const width = (isSmall ? sizes.w1 : sizes.w2) * scale;
  return (
    <View style={[s.flx_row, s.mv2, style]}>
      {Array.from({ length: codeLength }, (_, index) => {
        const isDark = index < value.length || (index === value.length && isCursorOn);
        return (
          <View
            key={index}
            aria-hidden
            style={[
              s.bb,
              s.mh1,
              s.aic,
              s.jcc,
              isDark ? s.b__black : s.b__darkGray,
              { height, flexShrink: 1 },
            ]}
          >
            <LMText
              numberOfLines={1}
              maxFontSizeMultiplier={MAX_DIGIT_SCALE}
              {...rest}
              style={[s.tc, isSmall ? s.f3 : s.f2, { width }]}
            >
              {value[index]}
            </LMText>
          </View>
        );
      })}
      <CoverField
        ref={field}
        value={value}
        autoFocus={autoFocus}
        autoComplete={autoComplete}
        onChangeText={takeDigits}
        testID={testID}
      />
    </View>
  );
};
