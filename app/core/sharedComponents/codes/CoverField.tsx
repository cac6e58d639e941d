import type { Ref } from 'react';
import { TextInput, type TextInputProps } from 'react-native';

import { environment } from '#/core/config/environment';
import { isWeb } from '#/core/helpers/platform';
import { t } from '#/core/i18n/I18n';
import { s } from '#/core/styles/tachyons';
import { laidOutAnew, useFocus } from '../inputs/useFocus';
import { withLatinDigits } from '../inputs/withLatinDigits';

interface Props extends TextInputProps {
  ref?: Ref<TextInput>;
}

/** An unseen text field over what shows its characters, so that a tap anywhere there starts the typing. */
export const CoverField = ({
  keyboardType = 'numeric',
  style,
  onFocus,
  onBlur,
  ...rest
}: Props) => {
  const { focused, listeners } = useFocus({ onFocus, onBlur });
  return (
    <TextInput
      accessibilityLabel={t('sharedComponents.code')}
      autoCapitalize="none"
      // A PIN is for no password manager. Browsers keep it as the log-in's password, unless it calls itself a code.
      autoComplete={isWeb ? 'one-time-code' : 'off'}
      autoCorrect={false}
      keyboardType={keyboardType}
      underlineColorAndroid="transparent"
      {...rest}
      {...listeners}
      onChangeText={withLatinDigits({ keyboardType, ...rest })}
      style={[
        s.absolute_fill,
        s.ff_regular,
        environment.isTest ? null : unseen,
        focused && laidOutAnew,
        style,
      ]}
    />
  );
};

/** On phones, what is fully transparent gets no touches (iOS), no code from a message and no screen reader (Android). */
const unseen = {
  zIndex: 999,
  // So small that a tap puts the cursor behind the text, not into it.
  ...(isWeb ? { opacity: 0 } : { opacity: 0.011, fontSize: 1 }),
};
