/*
 * Keeps what the app knows about the consumer's card: the record, its wallets, the PIN, the last
 * error and some flags of the screens. For each action getChanges returns only the fields that
 * change, and reducerOf lays them over the state; undefined leaves it alone. Errors are stored
 * with a message that is ready to show, which sagas read after the failing action.
 */
import { asApiError } from '#/core/errors/asApiError';
import { t } from '#/core/i18n/I18n';
import type { AppAction } from '#/core/state/actions';
import { reducerOf } from '#/core/state/reducerOf';
import * as actions from './actions';
import { IN_NO_WALLET } from './constants';
import { lumoraCardActionErrorMap } from './errorMap';
import type { LumoraCardState } from './types';

export const initialState: LumoraCardState = {
  token: null,
  lumoraCardNotFound: false,
  pinSet: false,
  pinToken: null,
  lastFour: null,
  isLumoraCardAddedToWatch: false,
  isLumoraCardAddedToWallet: false,
  isLumoraCardTabLoaded: false,
  isFakeLumoraCardAdded: false,
  showInStoreToolTip: false,
  skipTutorial: false,
  error: null,
  walletTokens: [],
  walletToken: IN_NO_WALLET,
  cardType: null,
  showRenewToast: false,
  fromRegistration: false,
  hasAttemptedFetch: false,
};

type Changes = Partial<LumoraCardState> | undefined;

/**
 * Without an error nothing changes, so an earlier one stays. An error without a code, such as one
 * from being offline, gets an empty key.
 */
const failedWith = (error: unknown, message: string): Changes =>
  error ? { error: { key: asApiError(error).json?.errorCode ?? '', message } } : undefined;

/**
 * Only a wrong code gets its own message. Any other failure says nothing about the code, so the
 * general text is used.
 */
const codeRefused = (error: unknown): Changes => {
  if (!error) return undefined;
  const key = asApiError(error).json?.errorCode;
  const message =
    key === 'invalid_sms_code'
      ? t('POS.card.lumoraCard.reducer.VERIFY_LUMORA_CARD_SMS_CODE_FAILURE')
      : t('POS.card.lumoraCard.reducer.GENERIC_FAILURE');
  return { error: { key, message } };
};

const getChanges = (state: LumoraCardState, action: AppAction): Changes => {
  switch (action.type) {
    case actions.getLumoraCardRoutine.SUCCESS:
      // The record is spread first, so the fields below win over any of the same name in it.
      // Fields that it lacks keep their old values.
      return {
        ...action.payload.data,
        lumoraCardNotFound: false,
        error: null,
        hasAttemptedFetch: true,
      };
    case actions.getLumoraCardRoutine.FAILURE:
      // A 404 is an answer, not a fault: it sets the flag and leaves an earlier error in place.
      // Both branches mark the fetch as not done.
      return asApiError(action.payload).error === 404
        ? { lumoraCardNotFound: true, hasAttemptedFetch: false }
        : { error: lumoraCardActionErrorMap[action.type](action), hasAttemptedFetch: false };
    case actions.CREATE_LUMORA_CARD_SUCCESS:
      return { ...action.data, lumoraCardNotFound: false };
    case actions.CREATE_LUMORA_CARD_FAILURE:
      return failedWith(action.error, t('POS.card.lumoraCard.reducer.CREATE_LUMORA_CARD_FAILURE'));
    case actions.ID_VERIFICATION_REQUEST:
    case actions.CLEAR_ERROR:
      return { error: null };
    case actions.VERIFY_LUMORA_CARD_SMS_CODE_FAILURE:
      return codeRefused(action.error);

    case actions.ADD_LUMORA_CARD_TO_WALLET_SUCCESS:
      // The two flags are always opposite here. Adding to the watch therefore sets the wallet's
      // flag to false, whereas the two updates below change one flag each.
      return {
        isLumoraCardAddedToWallet: !action.isCardAddedToWatch,
        isLumoraCardAddedToWatch: Boolean(action.isCardAddedToWatch),
        walletToken: action.walletToken,
      };
    case actions.UPDATE_LUMORA_CARD_ADDED_TO_WALLET:
      return { isLumoraCardAddedToWallet: action.isAdded, walletToken: action.walletToken };
    case actions.UPDATE_LUMORA_CARD_ADDED_TO_WATCH:
      return { isLumoraCardAddedToWatch: action.isAdded };

    case actions.SET_LUMORA_CARD_PIN_SUCCESS:
      return { pinSet: true };
    case actions.GET_LUMORA_CARD_PIN_TOKEN_SUCCESS:
      // The data of the answer goes in as it is; the issuer's page takes its one-time token from
      // there.
      return { ...action.data };
    case actions.GET_LUMORA_CARD_PIN_TOKEN_FAILURE:
      return failedWith(action.error, t('POS.card.lumoraCard.reducer.GENERIC_FAILURE'));
    case actions.LUMORA_CARD_PIN_SETUP_FAILURE:
      // The error has no key, only the text that the failure toast shows.
      return { error: { message: t('POS.card.lumoraCard.reducer.LUMORA_CARD_PIN_SETUP_FAILED') } };

    case actions.HIDE_INSTORE_TOOL_TIP:
      return { showInStoreToolTip: false };
    case actions.SHOW_INSTORE_TOOL_TIP:
      return { showInStoreToolTip: action.showInStoreToolTip };
    case actions.SKIP_TUTORIAL:
      return { skipTutorial: action.skipTutorial };
    case actions.UPDATE_SHOW_RENEW_TOAST:
      return { showRenewToast: action.showRenewToast };
    case actions.LOAD_LUMORA_CARD_TAB_DONE:
      return { isLumoraCardTabLoaded: true };
    case actions.SET_FROM_REGISTRATION:
      // A set-up that begins again has made the card already.
      return { fromRegistration: true, lumoraCardNotFound: !state.token };
    case actions.RESET_FROM_REGISTRATION:
      return { fromRegistration: false };
    case actions.TOGGLE_FAKE_LUMRA_CARD_ADDED:
      return { isFakeLumoraCardAdded: !state.isFakeLumoraCardAdded };
    default:
      return undefined;
  }
};

export const lumoraCard = reducerOf(initialState, getChanges);
