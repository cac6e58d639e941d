import { useState } from 'react';
import { View } from 'react-native';

import { isValidEmail } from '#/core/helpers/validators/isValidEmail';
import { t } from '#/core/i18n/I18n';
import { LMNextButton } from '#/core/sharedComponents/buttons/LMNextButton';
import { LMLoadingContainer } from '#/core/sharedComponents/containers/LMLoadingContainer';
import { pageMargins } from '#/core/sharedComponents/containers/pageMargins';
import { LMInput } from '#/core/sharedComponents/inputs/LMInput';
import { LMErrorText } from '#/core/sharedComponents/text/LMErrorText';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { fetchEmailInformation } from '../actions';
import { getPasswordReset } from '../selectors';

interface Props {
  /** What was typed to log in with; it may be a mobile number. */
  resetEmail?: string;
}

/** Asks whose password is forgotten. */
export const PasswordResetEmailEntry = ({ resetEmail = '' }: Props) => {
  const dispatch = useAppDispatch();
  const { isFetching, errorMessage } = useAppSelector(getPasswordReset);
  const [email, setEmail] = useState(isValidEmail(resetEmail).isValid ? resetEmail : '');
  return (
    <LMLoadingContainer
      isLoading={isFetching}
      header={t('passwordReset.emailEntry.title')}
      style={pageMargins}
    >
      <LMInput
        value={email}
        onChangeText={text => setEmail(text.trim())}
        placeholder={t('passwordReset.emailEntry.emailPlaceholder')}
        testID="resetEmailInput"
        autoCapitalize="none"
        autoComplete="email"
        keyboardType="email-address"
        style={s.f4}
      />
      <View style={[s.aife, s.mt4]}>
        <LMNextButton
          disabled={email === ''}
          onPress={() => dispatch(fetchEmailInformation(email))}
        />
      </View>
      <LMErrorText style={s.mt3}>{errorMessage}</LMErrorText>
    </LMLoadingContainer>
  );
};
