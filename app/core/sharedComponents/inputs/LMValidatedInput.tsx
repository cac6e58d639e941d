import type { StyleProp, TextStyle } from 'react-native';
import { View } from 'react-native';

import { s } from '#/core/styles/tachyons';
import { FieldError } from './FieldError';
import { LMInput, type LMInputProps } from './LMInput';

export interface LMValidatedInputProps extends Omit<LMInputProps, 'style'> {
  /** Anything that can be shown as text. It takes the place of the hint. */
  error?: unknown;
  fontSize?: StyleProp<TextStyle>;
  customTextInputStyle?: StyleProp<TextStyle>;
}

export const LMValidatedInput = ({
  error,
  helper,
  fontSize = s.f4,
  customTextInputStyle,
  containerStyle,
  keyboardType = 'default',
  ...rest
}: LMValidatedInputProps) => (
  <View style={containerStyle}>
    <LMInput
      {...rest}
      keyboardType={keyboardType}
      helper={error ? undefined : helper}
      style={[fontSize, customTextInputStyle]}
    />
    {error ? <FieldError error={error} /> : null}
  </View>
);
