import { useRef, useState } from 'react';

import { straightenApostrophes } from '#/core/helpers/straightenApostrophes';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { getProfile, getRegion } from '#/features/account/consumer/selectors';
import type { ConsumerAddress } from '#/features/account/consumer/types';
import { registerStep1 } from '#/features/comingIn/register/actions';
import { useProfileErrors } from '#/features/comingIn/register/profile/useProfileErrors';
import { getRegisterErrorKey } from '#/features/comingIn/register/selectors';
import { detailsOfProfile } from './detailsOfProfile';

export type DetailField = keyof ReturnType<typeof detailsOfProfile>;
export type NameField = Exclude<DetailField, 'dob'>;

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
  const errors = useProfileErrors();
  const isMonthFirst = useAppSelector(getRegion) === 'NORTH_AMERICA';
  const [details, setDetails] = useState(() => detailsOfProfile(profile));
  const inputs = useRef<Partial<Record<DetailField, { focus: () => void } | null>>>({});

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
    nameInput: (field: NameField) => ({
      ...bind(field),
      error: errors[field === 'surname' ? 'lastName' : field],
      onChangeText: (text: string) => change(field, straightenApostrophes(text)),
      autoCapitalize: 'words' as const,
      autoCorrect: false,
      returnKeyType: 'next' as const,
      submitBehavior: 'submit' as const,
      onSubmitEditing: () => inputs.current[NEXT_FIELD[field]]?.focus(),
    }),
    dateInput: {
      ...bind('dob'),
      // The last field: there is none for a national id, or for what concerns no field.
      error: errors.dob ?? errors.nationalId ?? errors.defaultError,
      onChange: (date: string) => change('dob', date),
      isMonthFirst,
    },
    submit: (address?: ConsumerAddress) => {
      const { givenNames, surname, dob, otherGivenNames } = details;
      dispatch(registerStep1(givenNames, surname, dob, otherGivenNames, null, true, address));
    },
  };
};

export type ProfileDetailsForm = ReturnType<typeof useProfileDetails>;
