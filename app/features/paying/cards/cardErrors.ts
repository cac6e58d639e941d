import { asApiError } from '#/core/errors/asApiError';
import { defaultError, type FailedAction, getLumoraError } from '#/core/errors/errorMessages';
import { isRefusal } from '#/core/errors/isRefusal';
import { isTimeout } from '#/core/errors/isTimeout';
import { t } from '#/core/i18n/I18n';
import type { Action } from '#/core/state/actions';
import { handleTokenizeCardError } from '#/features/inStore/preApprovals/handleTokenizeCardError';
import {
  COMPLETE_CARD_ADD_FAILURE,
  DELETE_CARD_FAILURE,
  LIST_CARDS_FAILURE,
  START_CARD_ADD_FAILURE,
  type TOKENIZE_CARD_FAILURE,
  UPDATE_PREFERRED_CARD_FAILURE,
} from './actions';
import type { CardError } from './types';

const generalError = (key = defaultError) => ({ key, message: t('errors.default') });

const errorOf =
  (type: string) =>
  (key = defaultError) => ({
    key,
    message: t(`cards.errors.${type}.${key}`, {
      defaults: [{ scope: `cards.errors.${type}.${defaultError}` }],
    }),
  });

const CardErrorMap = {
  [LIST_CARDS_FAILURE]: generalError,
  [UPDATE_PREFERRED_CARD_FAILURE]: generalError,
  [START_CARD_ADD_FAILURE]: errorOf(START_CARD_ADD_FAILURE),
  [COMPLETE_CARD_ADD_FAILURE]: errorOf(COMPLETE_CARD_ADD_FAILURE),
  [DELETE_CARD_FAILURE]: errorOf(DELETE_CARD_FAILURE),
};

/** A failure without texts of its own gets the general one, and so does one in which nobody has judged the card. */
export const getCardError = (action: FailedAction): CardError =>
  isRefusal(action.error) || isTimeout(action.error)
    ? getLumoraError({ [action.type]: generalError, ...CardErrorMap }, action)
    : generalError();

/** For the end of a challenge. */
export const getCheckError = (error: unknown) =>
  t(isRefusal(error) ? 'cards.threeDS.authenticationFailed' : 'errors.default');

export const getTokenizeError = ({
  failure,
  resultCode,
}: Action<typeof TOKENIZE_CARD_FAILURE>): CardError | null => {
  if (failure === 'silent') return null;
  if (failure ? !isRefusal(failure.error) : resultCode === 'unknown') return generalError();
  return handleTokenizeCardError(
    asApiError(failure?.error).json?.errorCode ?? resultCode ?? defaultError,
  );
};

export const isScanRequired = (error: unknown) =>
  asApiError(error).json?.errorCode === 'card_scan_required';
