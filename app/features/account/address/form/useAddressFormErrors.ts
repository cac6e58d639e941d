import { useEffect, useState } from 'react';

import { getPoBoxRestrictionEnabled } from '#/core/featureFlags/selectors';
import { isValidZipcode } from '#/core/helpers/validators/isValidZipcode';
import { t } from '#/core/i18n/I18n';
import { useAppSelector } from '#/core/state/hooks';
import { getErrorKey } from '#/features/account/consumer/selectors';
import type { ConsumerAddress } from '#/features/account/consumer/types';
import { validatePOBoxPresence } from '../validatePOBoxPresence';

const TYPING_PAUSE = 300;

const useLineError = (field: 'line1' | 'line2', text?: string | null) => {
  const isRestricted = useAppSelector(getPoBoxRestrictionEnabled);
  const { errorKey, errorMessage } = useAppSelector(state => state.address);
  const wasRefused = useAppSelector(getErrorKey) === 'address_po_box_not_allowed';
  const [ownError, setOwnError] = useState<string>();

  useEffect(() => {
    if (!isRestricted || !text) return undefined;
    const check = () => setOwnError(validatePOBoxPresence(text).description);
    const timer = setTimeout(check, TYPING_PAUSE);
    return () => clearTimeout(timer);
  }, [isRestricted, text]);

  if (ownError) return ownError;
  if (errorKey === field) return errorMessage || t('address.validator.description');
  return wasRefused && text ? validatePOBoxPresence(text).description : undefined;
};

/** The messages under the fields of the boxed form: its own checks first, then what was refused. */
export const useAddressFormErrors = (
  { line1, line2, postcode }: ConsumerAddress,
  country?: string | null,
) => {
  const wasPostcodeRefused = useAppSelector(getErrorKey) === 'postcode_invalid';
  const [zipError, setZipError] = useState<string>();
  const validateZipcode = () => {
    if (!postcode) return;
    const { isValid, description } = isValidZipcode(postcode, country);
    setZipError(isValid ? undefined : description);
  };
  const refusal = wasPostcodeRefused
    ? t('consumer.reducer.consumer/UPDATE_CONSUMER_ADDRESS_FAILURE.postcode_invalid')
    : undefined;
  const errors = {
    line1: useLineError('line1', line1),
    line2: useLineError('line2', line2),
    postcode: zipError ?? refusal,
  };
  return { errors, validateZipcode };
};
