/*
 * Keeps an editable copy of the profile's names and date of birth and submits it as the first step
 * of registration. An error in the store is sorted to the input it concerns, and nameInput and
 * dateInput hand that out with the value and handlers. Typing changes the local copy alone; the
 * store hears of it at submit.
 */
import { useRef, useState } from 'react';

import { getProfile, getRegion } from '../../consumer/selectors';
import type { ConsumerAddress } from '../../consumer/types';
import { fieldErrors } from '../../errors/errorHelpers';
import { registerStep1 } from '../../register/actions';
import { getRegisterErrorKey, getRegisterErrorMessage } from '../../register/selectors';
import { useAppDispatch, useAppSelector } from '../../state/hooks';
import { detailsOfProfile } from './detailsOfProfile';

/**
 * Taken from the form's own details, so a text added there becomes a field here.
 */
export type DetailField = keyof ReturnType<typeof detailsOfProfile>;
export type NameField = Exclude<DetailField, 'dob'>;

const FIELD_BY_ERROR_KEY: Record<string, DetailField> = {
  no_given_names: 'givenNames',
  invalid_given_names: 'givenNames',
  invalid_other_given_names: 'otherGivenNames',
  no_surname: 'surname',
  invalid_surname: 'surname',
};

/**
 * The date of birth ends the chain and has no entry.
 */
const NEXT_FIELD = {
  givenNames: 'otherGivenNames',
  otherGivenNames: 'surname',
  surname: 'dob',
} as const;

/** Names and date of birth to correct, with what the profile step has said about them. */
export const useProfileDetails = () => {
  const dispatch = useAppDispatch();
  const profile = useAppSelector(getProfile);
  const errorKey = useAppSelector(getRegisterErrorKey);
  const errorMessage = useAppSelector(getRegisterErrorMessage);
  const isMonthFirst = useAppSelector(getRegion) === 'NORTH_AMERICA';
  // The initialiser runs on the first render, so a profile that changes later does not overwrite
  // what was typed.
  const [details, setDetails] = useState(() => detailsOfProfile(profile));
  // A ref rather than state, since an input that mounts need not cause a render. React sets an
  // entry to null when its input goes.
  const inputs = useRef<Partial<Record<DetailField, { focus: () => void } | null>>>({});

  const errors =
    errorKey && errorMessage ? fieldErrors(FIELD_BY_ERROR_KEY, errorKey, errorMessage) : {};
  // Works from the held details, so two changes before the next render both survive.
  const change = (field: DetailField, value: string) =>
    setDetails(held => ({ ...held, [field]: value }));
  const bind = (field: DetailField) => ({
    value: details[field],
    ref: (input: { focus: () => void } | null) => {
      inputs.current[field] = input;
    },
  });

  return {
    details,
    errorKey,
    // Changed as it is typed: D’Arcy is held as D'Arcy.
    nameInput: (field: NameField) => ({
      ...bind(field),
      error: errors[field],
      // An iPhone types a curly apostrophe, which no name may hold.
      onChangeText: (text: string) => change(field, text.replaceAll('’', "'")),
      autoCapitalize: 'words' as const,
      returnKeyType: 'next' as const,
      submitBehavior: 'submit' as const,
      // Does nothing if the next input is not mounted.
      onSubmitEditing: () => inputs.current[NEXT_FIELD[field]]?.focus(),
    }),
    dateInput: {
      ...bind('dob'),
      // Whatever concerns no name shows here.
      error: errors.defaultError,
      onChange: (date: string) => change('dob', date),
      isMonthFirst,
    },
    // The arguments go by position, and the order is not that of the form: the other given names
    // follow the date of birth.
    submit: (address?: ConsumerAddress) => {
      const { givenNames, surname, dob, otherGivenNames } = details;
      dispatch(registerStep1(givenNames, surname, dob, otherGivenNames, null, true, address));
    },
  };
};

export type ProfileDetailsForm = ReturnType<typeof useProfileDetails>;
