import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import {
  Animated,
  type StyleProp,
  type TextInput,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';

import { isWeb } from '#/core/helpers/platform';
import { s, sizes } from '#/core/styles/tachyons';
import { BOX_RADIUS } from '../inputs/boxLayout';
import { FieldError } from '../inputs/FieldError';
import { useFocus } from '../inputs/useFocus';
import { LMText } from '../text/LMText';
import { CoverField } from './CoverField';
import { MAX_DIGIT_SCALE, useDigitScale } from './digitScale';

export interface LMPinCodeEntriesHandle {
  focus: () => void;
}

interface Props extends Omit<TextInputProps, 'value' | 'style' | 'onChangeText' | 'maxLength'> {
  codeLength: number;
  value?: string;
  /** Called on every edit with the whole text. */
  onTextChange?: (text: string) => void;
  /** Called with the whole code as soon as it is complete. */
  onPinEntryComplete?: (code: string) => void;
  cellWidth?: number;
  cellHeight?: number;
  cellSpacing?: number;
  cellStyle?: StyleProp<ViewStyle>;
  /** Of the cells while `isCodeValid` is false. */
  cellStyleError?: StyleProp<ViewStyle>;
  isCodeValid?: boolean;
  errorMessage?: string;
  errorMessageStyle?: StyleProp<TextStyle>;
  restrictToNumbers?: boolean;
  /** Lets each character grow in. */
  animated?: boolean;
  /** Shows dots in place of the characters, and tells them to no screen reader. */
  isSecret?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  ref?: Ref<LMPinCodeEntriesHandle>;
}

interface CharacterProps {
  character: string;
  animated: boolean;
  isSecret: boolean;
}

const Character = ({ character, animated, isSecret }: CharacterProps) => {
  const [size] = useState(() => new Animated.Value(animated ? 0.5 : 1));
  useEffect(() => {
    if (!animated) return;
    Animated.spring(size, {
      toValue: 1,
      friction: 6,
      tension: 160,
      useNativeDriver: !isWeb,
    }).start();
  }, [animated, size]);
  return (
    <Animated.View style={{ transform: [{ scale: size }] }}>
      {isSecret ? (
        <View style={dot} />
      ) : (
        <LMText maxFontSizeMultiplier={MAX_DIGIT_SCALE} style={[s.f3, s.b]}>
          {character}
        </LMText>
      )}
    </Animated.View>
  );
};

/** One cell for each character of a code, over the system keyboard. */
export const LMPinCodeEntries = ({
  codeLength,
  value = '',
  onTextChange,
  onPinEntryComplete,
  cellWidth = 48,
  cellHeight = 64,
  cellSpacing = 8,
  cellStyle,
  cellStyleError,
  isCodeValid = true,
  errorMessage,
  errorMessageStyle,
  restrictToNumbers = false,
  animated = true,
  isSecret = false,
  containerStyle,
  onFocus,
  onBlur,
  ref,
  ...rest
}: Props) => {
  const { focused, listeners } = useFocus({ onFocus, onBlur });
  const field = useRef<TextInput>(null);
  useImperativeHandle(ref, () => ({ focus: () => field.current?.focus() }));
  const scale = useDigitScale();
  const refused = useRef('');

  const handleChange = (text: string) => {
    if (!isCodeValid && value.length === codeLength) refused.current = value;
    // A refused code fills all cells, and the next one is typed behind it.
    const typed = text.replace(refused.current, '') || text;
    // A pasted code may have separators.
    const accepted = typed.replace(restrictToNumbers ? /\D/g : /[\s-]/g, '').slice(0, codeLength);
    // Some keyboards report a text twice, and a code must be submitted once.
    if (accepted === value) return;
    onTextChange?.(accepted);
    if (accepted.length === codeLength) onPinEntryComplete?.(accepted);
  };
  return (
    <View style={containerStyle}>
      <View style={[s.flx_row, { gap: cellSpacing }]}>
        {Array.from({ length: codeLength }, (_, index) => {
          const isNext = focused && index === value.length;
          return (
            <View
              key={index}
              aria-hidden
              style={[
                s.aic,
                s.jcc,
                s.bg_white,
                s.b__gray,
                cell,
                { width: cellWidth, height: cellHeight * scale },
                isNext && s.b__black,
                cellStyle,
                !isCodeValid && cellStyleError,
              ]}
            >
              {value[index] ? (
                <Character character={value[index]} animated={animated} isSecret={isSecret} />
              ) : null}
              {isNext ? <View style={caret} /> : null}
            </View>
          );
        })}
        <CoverField
          secureTextEntry={isSecret}
          {...rest}
          ref={field}
          value={value}
          caretHidden
          onChangeText={handleChange}
          {...listeners}
        />
      </View>
      {errorMessage ? <FieldError error={errorMessage} style={errorMessageStyle ?? null} /> : null}
    </View>
  );
};

const cell: ViewStyle = { borderWidth: 1, borderRadius: BOX_RADIUS, flexShrink: 1 };
const dot = [s.bg_black, { width: 14, height: 14, borderRadius: 7 }];
const caret = [s.bg_black, { width: 1.5, height: sizes.f4 }];
