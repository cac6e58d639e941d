import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { Keyboard, type TextInput, View } from 'react-native';

import { MINIMUM_EMAIL_ADDRESS_LENGTH } from '#/core/constants/limits';
import { useFocusWhenShown } from '#/core/helpers/useFocusWhenShown';
import { isValidEmail } from '#/core/helpers/validators/isValidEmail';
import { t } from '#/core/i18n/I18n';
import { LMNextButton } from '#/core/sharedComponents/buttons/LMNextButton';
import { LMOnboardingContainer } from '#/core/sharedComponents/containers/LMOnboardingContainer';
import { pageMargins } from '#/core/sharedComponents/containers/pageMargins';
import { LMSecuredInput } from '#/core/sharedComponents/inputs/LMSecuredInput';
import { LMValidatedInput } from '#/core/sharedComponents/inputs/LMValidatedInput';
import { LMErrorText } from '#/core/sharedComponents/text/LMErrorText';
import { useAppDispatch, useAppSelector, useAppStore } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { login } from '#/features/comingIn/auth/actions';
import { getAuthState, getIsFetchingAuth } from '#/features/comingIn/auth/selectors';
import { LoginLinks } from '../components/LoginLinks';
import { getInitialFields } from '../getInitialFields';

/** The login with an e-mail address. */
export const LoginContainer = () => {
  const dispatch = useAppDispatch();
  const store = useAppStore();
  const { errorMessage, userEmail } = useAppSelector(getAuthState);
  const [initial] = useState(() => getInitialFields(userEmail));
  const [email, setEmail] = useState(initial.email);
  const [password, setPassword] = useState(initial.password);
  const [isLoading, setIsLoading] = useState(false);
  const passwordField = useRef<TextInput>(null);
  const [emailField, leaveFocus] = useFocusWhenShown(!userEmail);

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
        testID="loginPassword"
        autoFocus={Boolean(userEmail)}
        onFocus={leaveFocus}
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
          accessibilityLabel={t('login.login')}
          testID="loginButton"
          disabled={!isComplete}
          isLoading={isLoading}
          onPress={submit}
        />
      </View>
    </LMOnboardingContainer>
  );
};
