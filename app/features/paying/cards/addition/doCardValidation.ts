import type { Action } from '#/core/state/actions';
import { put, select } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import type { ValidationResult } from '#/features/comingIn/idCheck/types';
import {
  type CARD_CLIENT_SIDE_VALIDATION_REQUEST,
  cardValidationFailure,
  cardValidationSuccess,
} from '../actions';
import {
  validateCardCvv,
  validateCardExpiry,
  validateCardName,
  validateCardNumber,
} from '../cardValidators';
import { getConfiguration } from '../selectors';

export function* doCardValidation({
  card,
  onlyOnNumber,
}: Action<typeof CARD_CLIENT_SIDE_VALIDATION_REQUEST>): Saga {
  const cardNumber = validateCardNumber(card, yield* select(getConfiguration));
  const results: Record<string, ValidationResult> = onlyOnNumber
    ? { cardNumber }
    : {
        cardNumber,
        cardHolderName: validateCardName(card),
        cardExpiry: validateCardExpiry(card),
        cardSecurityCode: validateCardCvv({ ...card, brand: cardNumber.extraData }),
      };
  const [field, failed] = Object.entries(results).find(([, { isValid }]) => !isValid) ?? [];
  yield* put(
    failed ? cardValidationFailure(field, failed.description ?? '') : cardValidationSuccess(),
  );
}
