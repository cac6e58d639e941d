import { useEffect, useRef, useState } from 'react';
import { Keyboard, KeyboardAvoidingView, ScrollView, type TextInput, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { amplitudeClient } from '#/core/analytics/facade';
import { settings } from '#/core/config/settings';
import { MINIMUM_EMAIL_ADDRESS_LENGTH, MINIMUM_PHONE_NUMBER_LENGTH } from '#/core/constants/limits';
import { COUNTRY_CODES_BY_REGION, type CountryCode } from '#/core/constants/regions';
import { clearError } from '#/core/errors/actions';
import { isPhoneNumber } from '#/core/helpers/isPhoneNumber';
import { getRegionFromCountryCode } from '#/core/helpers/region';
import { useFocusWhenShown } from '#/core/helpers/useFocusWhenShown';
import { isValidEmail } from '#/core/helpers/validators/isValidEmail';
import { isValidPhoneNumber } from '#/core/helpers/validators/isValidPhoneNumber';
import { t } from '#/core/i18n/I18n';
import { initialiseLocale } from '#/core/i18n/locale';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMMobileTextInputGroup } from '#/core/sharedComponents/inputs/LMMobileTextInputGroup';
import { LMPasswordInput } from '#/core/sharedComponents/inputs/LMPasswordInput';
import { LMErrorText } from '#/core/sharedComponents/text/LMErrorText';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { LMTitleText } from '#/core/sharedComponents/text/LMTitleText';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { s, sizes } from '#/core/styles/tachyons';
import { setRegionData } from '#/features/account/consumer/actions';
import { getCountryCode, getErrorKey } from '#/features/account/consumer/selectors';
import { login } from '#/features/comingIn/auth/actions';
import { getAuthState } from '#/features/comingIn/auth/selectors';
import type { ValidationResult } from '#/features/comingIn/idCheck/types';
import { recordError } from '#/platform/measuring/crashLog';
import { LoginLinks } from '../components/LoginLinks';
import { getInitialFields } from '../getInitialFields';

const CHECK_DELAY = 500;

const isLongEnough = (identifier: string) =>
  isPhoneNumber(identifier)
    ? identifier.length >= MINIMUM_PHONE_NUMBER_LENGTH
    : isValidEmail(identifier).isValid && identifier.length >= MINIMUM_EMAIL_ADDRESS_LENGTH;

/** The login with an e-mail address or a mobile number in one field. */
export const LoginWithPhoneNumberContainer = () => {
  const dispatch = useAppDispatch();
  const { bottom } = useSafeAreaInsets();
  const { errorMessage, isFetching, userEmail } = useAppSelector(getAuthState);
  const isPasswordRefused = useAppSelector(getErrorKey) === 'invalid_new_password';
  const consumerCountry = useAppSelector(getCountryCode);
  const [initial] = useState(() => getInitialFields(userEmail));
  const [identifier, setIdentifier] = useState(initial.email);
  const [password, setPassword] = useState(initial.password);
  const [countryCode, setCountryCode] = useState(consumerCountry);
  const [emailCheck, setEmailCheck] = useState<ValidationResult>({ isValid: false });
  const passwordField = useRef<TextInput>(null);
  const [identifierField, leaveFocus] = useFocusWhenShown(!userEmail);

  const isMobile = isPhoneNumber(identifier);
  useEffect(() => {
    if (!isMobile) return undefined;
    const timer = setTimeout(() => setEmailCheck(isValidPhoneNumber(identifier)), CHECK_DELAY);
    return () => clearTimeout(timer);
  }, [identifier, isMobile]);

  const changeCountry = (code: CountryCode) => {
    setCountryCode(code);
    dispatch(setRegionData(getRegionFromCountryCode(code), code));
  };
  const changePassword = (text: string) => {
    setPassword(text);
    if (isPasswordRefused) dispatch(clearError());
  };

  const isComplete = password !== '' && isLongEnough(identifier);
  const submit = async () => {
    amplitudeClient.logEvent('Login button - Clicked');
    Keyboard.dismiss();
    if (!isComplete) return;
    await initialiseLocale(getRegionFromCountryCode(countryCode), countryCode).catch(recordError);
    dispatch(
      isMobile
        ? login('', identifier, password, countryCode)
        : login(identifier, '', password, countryCode),
    );
  };

  return (
    <KeyboardAvoidingView
      behavior="padding"
      keyboardVerticalOffset={sizes.h3}
      style={[s.flx_i, s.bg_white]}
    >
      <ScrollView
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={[s.flx_g1, s.ph3, { paddingBottom: Math.max(bottom, sizes.pb4) }]}
      >
        <LMTitleText I18nId="login.header" />
        <LMText I18nId="login.newSubHeader" style={[s.f5, s.mt2, s.mb2]} />
        <LMMobileTextInputGroup
          ref={identifierField}
          value={identifier}
          onChangeText={text => setIdentifier(text.trim())}
          countryCode={countryCode}
          enabledCountryCodes={COUNTRY_CODES_BY_REGION[settings.defaultRegion]}
          onCountryCodeChange={changeCountry}
          placeholder={t('login.emailAndMobilePlaceholder')}
          testID="loginEmail"
          autoCapitalize="none"
          autoComplete="username"
          autoCorrect={false}
          keyboardType="email-address"
          returnKeyType="go"
          onSubmitEditing={submit}
          error={emailCheck.isValid ? undefined : emailCheck.description}
          frontendValidation={() => {
            if (!isMobile) setEmailCheck(isValidEmail(identifier));
          }}
        />
        <LMPasswordInput
          ref={passwordField}
          value={password}
          onChangeText={changePassword}
          placeholder={t('login.passwordPlaceholder')}
          testID="loginPassword"
          autoFocus={Boolean(userEmail)}
          onFocus={leaveFocus}
          autoComplete="current-password"
          showPasswordStrengthMeter={false}
          returnKeyType="go"
          onSubmitEditing={submit}
          error={isPasswordRefused ? errorMessage : undefined}
        />
        {errorMessage ? <LMErrorText>{errorMessage}</LMErrorText> : null}
        <LoginLinks identifier={identifier} />
        <View style={[s.flx_g1, s.jcfe, s.pt4]}>
          <LMButton
            type="primary-dark"
            semiRounded
            buttonV2
            I18nId="login.login"
            testID="loginButton"
            disabled={!isComplete || isFetching}
            loading={isFetching}
            onPress={submit}
          />
        </View>
      </ScrollView>
    </KeyboardAvoidingView>
  );
};
