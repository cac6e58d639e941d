import { useRef, useState } from 'react';
import { useDebouncedCallback } from 'use-debounce';

import { environment } from '#/core/config/environment';
import type { CountryCode } from '#/core/constants/regions';
import { clearError } from '#/core/errors/actions';
import { straightenApostrophes } from '#/core/helpers/straightenApostrophes';
import { isValidDob } from '#/core/helpers/validators/dates';
import { isValidName, type NameField } from '#/core/helpers/validators/isValidName';
import { isValidNationalId } from '#/core/helpers/validators/isValidNationalId';
import { dayjs } from '#/core/i18n/dayjs';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { getErrorKey, getRegisterProfile } from '../selectors';
import {
  checkFinishedName,
  getFirstChecks,
  type ProfileChecks,
  type ProfileValues,
  toBareId,
} from './profileChecks';
import { type ProfileField, useProfileErrors } from './useProfileErrors';

const TYPING_PAUSE = 300;

const TEST_IDENTITY: ProfileValues = {
  givenNames: 'Tess',
  otherGivenNames: '',
  lastName: 'Tester',
  dob: '10/10/1980',
  nationalId: '',
};

const toValues = (profile: ReturnType<typeof getRegisterProfile>): ProfileValues => ({
  givenNames: profile.givenNames ?? '',
  otherGivenNames: profile.otherGivenNames ?? '',
  lastName: profile.surname ?? '',
  dob: profile.dob instanceof Date ? dayjs(profile.dob).format('DD/MM/YYYY') : '',
  nationalId: profile.nationalId ?? '',
});

/** The typed fields of the redesigned profile step, and their checks. Gives the props of each. */
export const useProfileForm = (country: CountryCode) => {
  const dispatch = useAppDispatch();
  const accepted = useAppSelector(getRegisterProfile);
  const errorKey = useAppSelector(getErrorKey);
  const refusals = useProfileErrors();
  const [values, setValues] = useState(environment.autoFill ? TEST_IDENTITY : toValues(accepted));
  const [checks, setChecks] = useState(() => getFirstChecks(values, country));
  const [wasDateCompleted, setWasDateCompleted] = useState(false);
  const focusedName = useRef<NameField>(null);

  const note = (results: Partial<ProfileChecks>) => setChecks(held => ({ ...held, ...results }));
  const change = (field: ProfileField, text: string) =>
    setValues(held => ({ ...held, [field]: text }));
  const shown = (field: ProfileField) => ({
    value: values[field],
    error: (!checks[field].isValid && checks[field].description) || refusals[field],
  });

  const checkAfterPause = useDebouncedCallback(() => {
    const field = focusedName.current;
    if (field) note({ [field]: isValidName(values[field], field) });
  }, TYPING_PAUSE);
  const nameProps = (field: NameField) => ({
    ...shown(field),
    onChangeText: (text: string) => {
      change(field, straightenApostrophes(text));
      checkAfterPause();
    },
    onFocus: () => {
      focusedName.current = field;
    },
    frontendValidation: () => {
      if (focusedName.current === field) focusedName.current = null;
      note({ [field]: checkFinishedName(field, values[field], country) });
    },
  });

  const checkNationalId = (dob: string) =>
    note({ nationalId: isValidNationalId(country, values.nationalId, dob) });
  const checkDate = (dob: string) => {
    note({ dob: isValidDob(dob) });
    // An Italian id holds the date of birth.
    if (values.nationalId) checkNationalId(dob);
  };
  const dateProps = {
    ...shown('dob'),
    onChange: (dob: string) => {
      change('dob', dob);
      if (errorKey === 'no_dob' || errorKey === 'invalid_date') dispatch(clearError());
    },
    onComplete: (dob: string) => {
      checkDate(dob);
      setWasDateCompleted(true);
    },
    frontendValidation: () => {
      if (values.dob) checkDate(values.dob);
    },
  };
  const nationalIdProps = {
    ...shown('nationalId'),
    onChangeText: (text: string) => {
      const id = toBareId(text);
      change('nationalId', id);
      // Android closes the keyboard without leaving the field: a right one counts at once.
      const check = isValidNationalId(country, id, values.dob);
      if (check.isValid) note({ nationalId: check });
    },
    frontendValidation: () => checkNationalId(values.dob),
  };

  const isValid = Object.values(checks).every(check => check.isValid);
  return {
    values,
    isValid,
    errorMessage: refusals.defaultError,
    wasDateCompleted,
    nameProps,
    dateProps,
    nationalIdProps,
  };
};
