import { useLayoutEffect, useState } from 'react';
import { useDebouncedCallback } from 'use-debounce';

import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { createRequestStatusSelector } from '#/core/state/requestStatus/selectors';
import { clearUpdateFinished } from '#/features/account/consumer/actions';
import {
  getErrorMessage,
  getIsPosting,
  getPersistedErrorMessage,
} from '#/features/account/consumer/selectors';
import type { ValidationResult } from '#/features/comingIn/idCheck/types';

const VALIDATION_DELAY = 1000;

interface Rules {
  /** The detail as it is stored. */
  current: string;
  validate: (value: string) => ValidationResult;
  /** The type of the request that starts the change, without its ending. */
  start: string;
}

/** The rules of the forms for a new e-mail address and a new mobile number. */
export const useContactForm = ({ current, validate, start }: Rules) => {
  const dispatch = useAppDispatch();
  const isPosting = useAppSelector(getIsPosting);
  const persistedError = useAppSelector(getPersistedErrorMessage);
  // A wrong code sets the slice's error too, and belongs to the next screen.
  const startError = useAppSelector(state =>
    createRequestStatusSelector(start)(state)?.hasFailed ? getErrorMessage(state) : null,
  );
  const [value, setValue] = useState(current);
  const [check, setCheck] = useState<ValidationResult>({ isValid: false });
  const validateSoon = useDebouncedCallback(() => setCheck(validate(value)), VALIDATION_DELAY);

  useLayoutEffect(() => {
    dispatch(clearUpdateFinished());
  }, [dispatch]);

  return {
    value,
    change: (text: string) => {
      setValue(text);
      validateSoon();
    },
    clear: () => setValue(''),
    error: (check.isValid ? null : check.description) ?? persistedError ?? startError,
    isPosting,
    canSubmit: !isPosting && check.isValid && value !== '' && value !== current,
  };
};
