import { useState } from 'react';
import { Pressable, View } from 'react-native';

import { t } from '#/core/i18n/I18n';
import { PasswordHideIcon } from '#/core/icons/PasswordHideIcon';
import { PasswordShowIcon } from '#/core/icons/PasswordShowIcon';
import { s, sizes } from '#/core/styles/tachyons';
import { LMPasswordStrengthMeter } from './LMPasswordStrengthMeter';
import { LMValidatedTextInput, type LMValidatedTextInputProps } from './LMValidatedTextInput';

interface Props extends LMValidatedTextInputProps {
  showPasswordStrengthMeter?: boolean;
  registrationRedesignV1Enabled?: boolean;
}

/** The field for a password in a box. */
export const LMPasswordInput = ({
  showPasswordStrengthMeter = true,
  registrationRedesignV1Enabled,
  value,
  wrapperStyle,
  style,
  ...rest
}: Props) => {
  const [isHidden, setIsHidden] = useState(true);
  return (
    <View style={s.mb3}>
      <LMValidatedTextInput
        autoCapitalize="none"
        autoCorrect={false}
        {...rest}
        value={value}
        secureTextEntry={isHidden}
        wrapperStyle={[s.flx_i, wrapperStyle]}
        style={[roomForToggle, style]}
      >
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={t(
            isHidden
              ? 'sharedComponents.securedInput.showPassword'
              : 'sharedComponents.securedInput.hidePassword',
          )}
          hitSlop={10}
          onPress={() => setIsHidden(!isHidden)}
          style={toggle}
        >
          {isHidden ? <PasswordHideIcon /> : <PasswordShowIcon />}
        </Pressable>
      </LMValidatedTextInput>
      {showPasswordStrengthMeter ? (
        <LMPasswordStrengthMeter
          password={value ?? ''}
          registrationRedesignV1Enabled={registrationRedesignV1Enabled}
        />
      ) : null}
    </View>
  );
};

const roomForToggle = { paddingRight: 56 };
/** The box starts below the margin of its text field. */
const toggle = {
  position: 'absolute',
  right: 24,
  top: sizes.mt3,
  bottom: 0,
  justifyContent: 'center',
} as const;
