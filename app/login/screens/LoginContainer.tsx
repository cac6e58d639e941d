import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { Keyboard, type TextInput, View } from 'react-native';

import { login } from '../../auth/actions';
import { getAuthState, getIsFetchingAuth } from '../../auth/selectors';
import { MINIMUM_EMAIL_ADDRESS_LENGTH } from '../../constants/limits';
import { t } from '../../i18n/I18n';
import { isValidEmail } from '../../idCheck/validators/isValidEmail';
import { LMNextButton } from '../../sharedComponents/buttons/LMNextButton';
import { LMOnboardingContainer } from '../../sharedComponents/containers/LMOnboardingContainer';
import { pageMargins } from '../../sharedComponents/containers/pageMargins';
import { LMSecuredInput } from '../../sharedComponents/inputs/LMSecuredInput';
import { LMValidatedInput } from '../../sharedComponents/inputs/LMValidatedInput';
import { LMErrorText } from '../../sharedComponents/text/LMErrorText';
import { useAppDispatch, useAppSelector, useAppStore } from '../../state/hooks';
import { s } from '../../styles/tachyons';
import { LoginLinks } from '../components/LoginLinks';
import { getInitialFields } from '../getInitialFields';
import { useFirstFocus } from '../useFirstFocus';

/** The login with an e-mail address. */
export const LoginContainer = () => {
  const dispatch = useAppDispatch();
  const store = useAppStore();
  const { errorMessage, userEmail } = useAppSelector(getAuthState);
  const [initial] = useState(() => getInitialFields(userEmail));
  const [email, setEmail] = useState(initial.email);
  const [password, setPassword] = useState(initial.password);
  const [isLoading, setIsLoading] = useState(false);
  const emailField = useRef<TextInput>(null);
  const passwordField = useRef<TextInput>(null);
  const keepFocus = useFirstFocus(emailField, !userEmail);

  if (isLoading && errorMessage) setIsLoading(false);
  // Other screens may have taken the login over, and given it up.
  useFocusEffect(useCallback(() => setIsLoading(getIsFetchingAuth(store.getState())), [store]));

  const isComplete =
    password !== '' && isValidEmail(email).isValid && email.length >= MINIMUM_EMAIL_ADDRESS_LENGTH;
  const submit = () => {
    Keyboard.dismiss();
    if (!isComplete) return;
    setIsLoading(true);
    dispatch(login(email, '', password));
  };

  return (
    <LMOnboardingContainer
      header={t('login.header')}
      subheader={t('login.subHeader')}
      style={pageMargins}
    >
      <LMValidatedInput
        ref={emailField}
        value={email}
        onChangeText={text => setEmail(text.trim())}
        placeholder={t('login.emailPlaceholder')}
        accessibilityLabel="email"
        testID="loginEmail"
        autoCapitalize="none"
        autoComplete="email"
        autoCorrect={false}
        keyboardType="email-address"
        returnKeyType="next"
        submitBehavior="submit"
        onSubmitEditing={() => passwordField.current?.focus()}
      />
      <LMSecuredInput
        ref={passwordField}
        value={password}
        onChangeText={setPassword}
        placeholder={t('login.passwordPlaceholder')}
        accessibilityLabel="password"
        testID="loginPassword"
        autoFocus={Boolean(userEmail)}
        onFocus={keepFocus}
        autoCapitalize="none"
        autoComplete="current-password"
        autoCorrect={false}
        returnKeyType="go"
        onSubmitEditing={submit}
      />
      <LMErrorText style={s.mt3}>{errorMessage}</LMErrorText>
      <View style={[s.flx_row, s.aic, s.jcsb, s.mt3]}>
        <LoginLinks identifier={email} style={s.flx_i} />
        <LMNextButton
          accessibilityLabel="login"
          testID="loginButton"
          disabled={!isComplete}
          isLoading={isLoading}
          onPress={submit}
        />
      </View>
    </LMOnboardingContainer>
  );
};
