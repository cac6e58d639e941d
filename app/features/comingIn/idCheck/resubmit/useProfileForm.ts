import { useState } from 'react';
import { Keyboard } from 'react-native';

import { clearError } from '#/core/errors/actions';
import { straightenApostrophes } from '#/core/helpers/straightenApostrophes';
import { isValidDob } from '#/core/helpers/validators/dates';
import { isValidName } from '#/core/helpers/validators/isValidName';
import { dateFormatter } from '#/core/i18n/dateFormatter';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { addressErrorCodes } from '#/features/account/address/addressErrorCodes';
import { useWithoutOldErrors } from '#/features/account/address/useWithoutOldErrors';
import * as consumer from '#/features/account/consumer/selectors';
import { useAddressSheet } from '#/features/comingIn/register/address/useAddressSheet';
import type { ValidationResult } from '../types';
import { useHomeAddress } from './useHomeAddress';
import { type DetailField, type NameField, useProfileDetails } from './useProfileDetails';

const CHECKS: Record<DetailField, (value: string) => ValidationResult> = {
  givenNames: value => isValidName(value, 'givenNames'),
  otherGivenNames: value => isValidName(value, 'otherGivenNames'),
  surname: value => isValidName(value, 'lastName'),
  dob: isValidDob,
};

const useAddressRow = () => {
  const dispatch = useAppDispatch();
  const errorKey = useAppSelector(consumer.getErrorKey);
  const errorMessage = useAppSelector(consumer.getErrorMessage);
  const addressError = useAppSelector(state => state.address.errorMessage);
  const [home] = useHomeAddress();
  const homeText = useAppSelector(consumer.getFormattedAddress) ?? '';
  const { address, addressText, openSheet } = useAddressSheet(home, homeText);
  const forgetErrors = useWithoutOldErrors();
  return {
    address,
    text: addressText,
    error: addressError ?? (addressErrorCodes.includes(errorKey ?? '') ? errorMessage : null),
    open: () => {
      forgetErrors();
      dispatch(clearError());
      openSheet();
    },
  };
};

/** The profile's details and address, each checked when its field is left. */
export const useProfileForm = () => {
  const dispatch = useAppDispatch();
  const countryCode = useAppSelector(consumer.getCountryCode);
  const { details, errorKey, nameInput, dateInput, submit } = useProfileDetails();
  const addressRow = useAddressRow();
  const [isDateComplete, setIsDateComplete] = useState(false);
  // No field is blamed before it has been visited.
  const [validity, setValidity] = useState<Record<DetailField, ValidationResult>>(() => ({
    givenNames: { isValid: CHECKS.givenNames(details.givenNames).isValid },
    otherGivenNames: { isValid: true },
    surname: { isValid: CHECKS.surname(details.surname).isValid },
    dob: { isValid: CHECKS.dob(details.dob).isValid },
  }));

  const check = (field: DetailField, value = details[field]) =>
    setValidity(held => ({ ...held, [field]: CHECKS[field](value) }));
  const errorOf = (field: DetailField, fromStep?: string) =>
    (!validity[field].isValid && validity[field].description) || fromStep;

  return {
    addressRow,
    nameInput: (field: NameField) => {
      const input = nameInput(field);
      return {
        ...input,
        error: errorOf(field, input.error),
        onChangeText: (text: string) => {
          input.onChangeText(text);
          // Android closes the keyboard without leaving the field: a right name counts at once.
          const name = straightenApostrophes(text);
          if (CHECKS[field](name).isValid) check(field, name);
        },
        frontendValidation: () => check(field),
      };
    },
    dateInput: {
      ...dateInput,
      error: errorOf('dob', dateInput.error),
      helper:
        isDateComplete && dateFormatter.formatAsPreferredDateByCountry(details.dob, countryCode),
      onChange: (date: string) => {
        dateInput.onChange(date);
        if (errorKey === 'no_dob' || errorKey === 'invalid_date') dispatch(clearError());
      },
      onComplete: (date: string) => {
        check('dob', date);
        setIsDateComplete(true);
      },
      frontendValidation: () => {
        if (details.dob) check('dob');
      },
    },
    isComplete: Object.values(validity).every(({ isValid }) => isValid) && addressRow.text !== '',
    submit: () => {
      Keyboard.dismiss();
      dispatch(clearError());
      submit(addressRow.address);
    },
  };
};
