import { useState } from 'react';
import { View } from 'react-native';

import { t } from '#/core/i18n/I18n';
import { LMNextButton } from '#/core/sharedComponents/buttons/LMNextButton';
import { LMLoadingContainer } from '#/core/sharedComponents/containers/LMLoadingContainer';
import { pageMargins } from '#/core/sharedComponents/containers/pageMargins';
import { LMSecuredInput } from '#/core/sharedComponents/inputs/LMSecuredInput';
import { LMErrorText } from '#/core/sharedComponents/text/LMErrorText';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { getIsFetchingAuth } from '#/features/comingIn/auth/selectors';
import { passwordReset, requestEmailRecoveryPasswordReset } from '../actions';
import { getPasswordReset } from '../selectors';

interface Props {
  /** The consumer has answered the questions of the e-mail recovery. */
  emailRecovery?: boolean;
}

/** Takes the new password. */
export const PasswordResetContainer = ({ emailRecovery = false }: Props) => {
  const dispatch = useAppDispatch();
  const slice = useAppSelector(getPasswordReset);
  const { errorMessage, isPosting, isFetching } = slice;
  // Once the password is set, it logs in.
  const isLoggingIn = useAppSelector(getIsFetchingAuth);
  const [{ resetEmail, resetToken }] = useState(slice);
  const [password, setPassword] = useState('');
  const submit = () => {
    const fields = { resetEmail, resetToken, password };
    dispatch(emailRecovery ? requestEmailRecoveryPasswordReset(fields) : passwordReset(fields));
  };
  return (
    <LMLoadingContainer
      scroll
      isLoading={isPosting || isFetching || isLoggingIn}
      header={t('passwordReset.check.title')}
      style={pageMargins}
    >
      <LMSecuredInput
        autoFocus
        showPasswordStrengthMeter
        value={password}
        onChangeText={setPassword}
        placeholder={t('passwordReset.passwordPlaceholder')}
        testID="newPassword"
        autoCapitalize="none"
        autoComplete="new-password"
        returnKeyType="go"
        onSubmitEditing={submit}
      />
      <LMErrorText style={s.mt3}>{errorMessage}</LMErrorText>
      <View style={[s.aife, s.mt3]}>
        <LMNextButton
          accessibilityLabel={t('passwordReset.check.title')}
          testID="resetPassword"
          onPress={submit}
        />
      </View>
    </LMLoadingContainer>
  );
};
