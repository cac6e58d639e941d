import { useLayoutEffect, useRef, useState } from 'react';
import { Keyboard, type TextInput } from 'react-native';

import { environment } from '#/core/config/environment';
import { settings } from '#/core/config/settings';
import { MINIMUM_EMAIL_ADDRESS_LENGTH, MINIMUM_PHONE_NUMBER_LENGTH } from '#/core/constants/limits';
import { COUNTRY_CODES_BY_REGION, type CountryCode } from '#/core/constants/regions';
import { clearError } from '#/core/errors/actions';
import { fieldErrors } from '#/core/errors/errorMessages';
import { getRegionFromCountryCode } from '#/core/helpers/region';
import { isValidEmail } from '#/core/helpers/validators/isValidEmail';
import { isValidPhoneNumber } from '#/core/helpers/validators/isValidPhoneNumber';
import { initialiseLocale } from '#/core/i18n/locale';
import { useActOnce } from '#/core/sharedComponents/buttons/useActOnce';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { setRegionData } from '#/features/account/consumer/actions';
import { getInitialFields } from '#/features/comingIn/login/getInitialFields';
import { recordError } from '#/platform/measuring/crashLog';
import { register } from '../actions';
import { getRegoState } from '../selectors';
import type { AccountDetails } from '../types';

const FIELDS_BY_ERROR = {
  existing_phone_number: 'mobile',
  failed_to_send_sms_verification_code: 'mobile',
  invalid_new_password: 'password',
  conflict: 'email',
};

const getTestAccount = (): AccountDetails => ({
  ...getInitialFields(),
  mobile: `027${Math.floor(10_000_000 + Math.random() * 90_000_000)}`,
  countryCode: 'NZ',
});

const isFilledIn = ({ email, password, mobile }: AccountDetails) =>
  password !== '' &&
  isValidEmail(email).isValid &&
  email.length >= MINIMUM_EMAIL_ADDRESS_LENGTH &&
  isValidPhoneNumber(mobile).isValid &&
  mobile.length >= MINIMUM_PHONE_NUMBER_LENGTH;

/** What both generations of the account step do. Gives the props of their three fields. */
export const useAccountForm = (initial: AccountDetails) => {
  const dispatch = useAppDispatch();
  const { isFetching, errorKey, errorMessage } = useAppSelector(getRegoState);
  const [form, setForm] = useState(() => (environment.autoFill ? getTestAccount() : initial));
  const change = (fields: Partial<AccountDetails>) => setForm(old => ({ ...old, ...fields }));
  const passwordField = useRef<TextInput>(null);
  const mobileField = useRef<TextInput>(null);
  // What an earlier form was refused for says nothing of this one.
  useLayoutEffect(() => void dispatch(clearError()), [dispatch]);

  const [send, isSending] = useActOnce(async () => {
    const { email, password, mobile, countryCode } = form;
    // Without the country's texts the sign-up goes on in the language that it has.
    await initialiseLocale(getRegionFromCountryCode(countryCode), countryCode).catch(recordError);
    dispatch(register(email, password, mobile, countryCode));
  }, isFetching);

  return {
    form,
    isFilledIn: isFilledIn(form),
    isSending,
    errorMessage,
    /** By field, or under `defaultError`. */
    serverErrors: fieldErrors(FIELDS_BY_ERROR, errorKey ?? '', errorMessage ?? ''),
    submitIf: (isValid: boolean) => {
      Keyboard.dismiss();
      if (isValid) send();
    },
    mobileField,
    emailProps: {
      value: form.email,
      onChangeText: (email: string) => change({ email: email.trim() }),
      testID: 'registerEmail',
      autoCapitalize: 'none',
      autoComplete: 'email',
      autoCorrect: false,
      keyboardType: 'email-address',
      returnKeyType: 'next',
      submitBehavior: 'submit',
      onSubmitEditing: () => passwordField.current?.focus(),
    },
    passwordProps: {
      ref: passwordField,
      value: form.password,
      onChangeText: (password: string) => {
        if (errorKey === 'invalid_new_password') dispatch(clearError());
        change({ password });
      },
      testID: 'registerPassword',
      autoComplete: 'new-password',
      autoCorrect: false,
      showPasswordStrengthMeter: true,
      returnKeyType: 'next',
      submitBehavior: 'submit',
      onSubmitEditing: () => mobileField.current?.focus(),
    },
    mobileProps: {
      value: form.mobile,
      onChangeText: (mobile: string) => change({ mobile }),
      testID: 'registerMobile',
      countryCode: form.countryCode,
      enabledCountryCodes: COUNTRY_CODES_BY_REGION[settings.defaultRegion],
      onCountryCodeChange: (countryCode: CountryCode) => {
        change({ countryCode });
        dispatch(setRegionData(getRegionFromCountryCode(countryCode), countryCode));
      },
    },
  } as const;
};
