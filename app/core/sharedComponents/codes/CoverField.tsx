import type { Ref } from 'react';
import { TextInput, type TextInputProps } from 'react-native';

import { environment } from '#/core/config/environment';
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
      // A PIN is for no password manager.
      autoComplete="off"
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

/** What is fully transparent gets no touches on iOS, and on Android no code from a message and no screen reader. */
const unseen = { opacity: 0.011, zIndex: 999 };
