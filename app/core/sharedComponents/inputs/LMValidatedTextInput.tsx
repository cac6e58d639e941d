import { View } from 'react-native';

import { FieldError } from './FieldError';
import { LMTextInput, type LMTextInputProps } from './LMTextInput';

export interface LMValidatedTextInputProps extends Omit<LMTextInputProps, 'theme'> {
  /** Anything that can be shown as text. */
  error?: unknown;
  /** The fields of a date share one error line, which they leave to their owner. */
  isNewDateInput?: boolean;
}

export const LMValidatedTextInput = ({
  error,
  isNewDateInput = false,
  keyboardType = 'default',
  wrapperStyle,
  containerStyle,
  ...rest
}: LMValidatedTextInputProps) => (
  <View style={[wrapperStyle, containerStyle]}>
    <LMTextInput {...rest} keyboardType={keyboardType} theme={error ? 'error' : 'default'} />
    {error && !isNewDateInput ? <FieldError error={error} /> : null}
  </View>
);
