import { useEffect, useRef, useState } from 'react';
import { type TextInput, View } from 'react-native';

import { amplitudeClient } from '#/core/analytics/facade';
import type { CountryCode } from '#/core/constants/regions';
import { isValidEmail } from '#/core/helpers/validators/isValidEmail';
import { isValidPhoneNumber } from '#/core/helpers/validators/isValidPhoneNumber';
import { t } from '#/core/i18n/I18n';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMMobileInputGroup } from '#/core/sharedComponents/inputs/LMMobileInputGroup';
import { LMPasswordInput } from '#/core/sharedComponents/inputs/LMPasswordInput';
import { LMValidatedTextInput } from '#/core/sharedComponents/inputs/LMValidatedTextInput';
import { LMErrorText } from '#/core/sharedComponents/text/LMErrorText';
import { useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { getCountryCode, getEmail } from '#/features/account/consumer/selectors';
import type { ValidationResult } from '#/features/comingIn/idCheck/types';
import { getMobile } from '../selectors';
import { useAccountForm } from './useAccountForm';

const TYPING_PAUSE = 500;
/** The list of countries has to be gone before the keyboard comes. */
const PICKER_CLOSING_DURATION = 700;

const complaintOf = ({ isValid, description }: ValidationResult) =>
  isValid ? undefined : description;

/** A number is checked once its typing pauses. */
const useMobileCheck = (mobile: string) => {
  const [check, setCheck] = useState<ValidationResult>(() => ({
    isValid: isValidPhoneNumber(mobile).isValid,
  }));
  useEffect(() => {
    if (!mobile) return undefined;
    const timer = setTimeout(() => setCheck(isValidPhoneNumber(mobile)), TYPING_PAUSE);
    return () => clearTimeout(timer);
  }, [mobile]);
  return check;
};

/** The account step of the redesigned flow, not the launch pages of that name. `backAction`: the flow is being left. */
export const OnboardingContainer = ({ backAction }: { backAction: boolean }) => {
  const {
    form,
    isFilledIn,
    isSending,
    errorMessage,
    serverErrors,
    submitIf,
    mobileField,
    ...fields
  } = useAccountForm({
    email: useAppSelector(getEmail) ?? '',
    password: '',
    mobile: useAppSelector(getMobile) ?? '',
    countryCode: useAppSelector(getCountryCode),
  });
  const { email, mobile, countryCode } = form;
  const [emailCheck, setEmailCheck] = useState<ValidationResult>(() => ({
    isValid: email !== '' && isValidEmail(email).isValid,
  }));
  const mobileCheck = useMobileCheck(mobile);
  const isValid = isFilledIn && emailCheck.isValid && mobileCheck.isValid;

  const focusTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(focusTimer.current), []);
  const changeCountry = (code: CountryCode) => {
    fields.mobileProps.onCountryCodeChange(code);
    clearTimeout(focusTimer.current);
    focusTimer.current = setTimeout(() => mobileField.current?.focus(), PICKER_CLOSING_DURATION);
  };
  const emailField = useRef<TextInput>(null);
  const changeEmail = (text: string) => {
    fields.emailProps.onChangeText(text);
    // Password managers may write it from another field, and then it is never left.
    const isElsewhere = emailField.current?.isFocused() === false;
    // Android closes the keyboard without leaving the field: a refused address counts once it is right.
    if (isElsewhere || complaintOf(emailCheck)) setEmailCheck(isValidEmail(text.trim()));
  };
  const submit = () => {
    amplitudeClient.logEventWithProps('Onboarding - Create account button - Clicked', {
      email,
      mobile,
      countryCode,
    });
    // The keyboard's own key may come before the typing has paused.
    submitIf(isFilledIn && emailCheck.isValid);
  };

  return (
    <View style={[s.flx_g1, s.jcsb]}>
      <View>
        <LMValidatedTextInput
          {...fields.emailProps}
          ref={emailField}
          onChangeText={changeEmail}
          placeholder={t('register.onboardingScreen.email')}
          error={backAction ? undefined : complaintOf(emailCheck)}
          frontendValidation={() => setEmailCheck(isValidEmail(email))}
        />
        <LMPasswordInput
          {...fields.passwordProps}
          placeholder={t('register.form.passwordPlaceholder')}
          error={serverErrors.password}
          registrationRedesignV1Enabled
        />
        <LMMobileInputGroup
          {...fields.mobileProps}
          ref={mobileField}
          error={complaintOf(mobileCheck)}
          autoComplete="tel-national"
          onCountryCodeChange={changeCountry}
          onSubmitEditing={submit}
        />
        {errorMessage ? <LMErrorText style={s.mt3}>{errorMessage}</LMErrorText> : null}
      </View>
      <LMButton
        type="primary-dark"
        semiRounded
        I18nId="register.button.continue"
        testID="createAccount"
        disabled={!isValid || isSending}
        loading={isSending}
        onPress={submit}
        style={s.mt4}
      />
    </View>
  );
};
