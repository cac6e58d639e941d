/*
 * Names the Lumora card's actions and ties each name to the fields its action carries. The names
 * are constants, the fields are merged into the shared `ActionFields` interface, and a few
 * creators at the end build actions from them. Loading the card goes through a routine instead,
 * whose action types and payloads are derived from its definition.
 */
import { action, type Failure, type NoFields, type Success } from '../state/actions';
import { createRoutine, type RoutineFields } from '../state/createRoutine';

/**
 * The strings are what tells actions apart at run time, so each value has to stay unique, whatever
 * its prefix.
 */
export const LOAD_LUMORA_CARD_TAB_DONE = 'LOAD_LUMORA_CARD_TAB_DONE';
export const SET_FROM_REGISTRATION = 'lumoraCard/SET_FROM_REGISTRATION';

export const SHOULD_SHOW_INSTORE_SOFT_NOTIFICATION = 'SHOULD_SHOW_INSTORE_SOFT_NOTIFICATION';
export const SHOW_WALLET_TO_PAY_IN_STORE = 'SHOW_WALLET_TO_PAY_IN_STORE';

export const SET_LUMORA_CARD_PIN = 'SET_LUMORA_CARD_PIN';
export const SET_LUMORA_CARD_PIN_SUCCESS = 'SET_LUMORA_CARD_PIN_SUCCESS';
export const LUMORA_CARD_PIN_SETUP_FAILURE = 'LUMORA_CARD_PIN_SETUP_FAILURE';
export const GET_LUMORA_CARD_PIN_TOKEN_FAILURE = 'GET_LUMORA_CARD_PIN_TOKEN_FAILURE';

export const ID_VERIFICATION_REQUEST = 'ID_VERIFICATION_REQUEST';
export const ID_VERIFICATION_FAILURE = 'ID_VERIFICATION_FAILURE';
export const VERIFY_LUMORA_CARD_SMS_CODE_SUCCESS = 'VERIFY_LUMORA_CARD_SMS_CODE_SUCCESS';
export const VERIFY_LUMORA_CARD_SMS_CODE_FAILURE = 'VERIFY_LUMORA_CARD_SMS_CODE_FAILURE';

export const SET_UP_LUMORA_CARD_ON_PHONE = 'SET_UP_LUMORA_CARD_ON_PHONE';
export const ADD_LUMORA_CARD_TO_WALLET_REQUEST = 'ADD_LUMORA_CARD_TO_WALLET_REQUEST';
export const ADD_LUMORA_CARD_TO_WALLET_SUCCESS = 'ADD_LUMORA_CARD_TO_WALLET_SUCCESS';
export const ADD_LUMORA_CARD_TO_WALLET_FAILURE = 'ADD_LUMORA_CARD_TO_WALLET_FAILURE';
/**
 * Apple Pay, Google Pay and Samsung Pay have a failure each, so a listener can tell which wallet's
 * data didn't come.
 */
export const GET_LUMORA_CARD_ENCRYPTED_APPLEPAY_DATA_FAILURE =
  'GET_LUMORA_CARD_ENCRYPTED_APPLEPAY_DATA_FAILURE';
export const GET_LUMORA_CARD_ENCRYPTED_GOOGLEPAY_DATA_FAILURE =
  'GET_LUMORA_CARD_ENCRYPTED_GOOGLEPAY_DATA_FAILURE';
export const GET_LUMORA_CARD_ENCRYPTED_SAMSUNGPAY_DATA_FAILURE =
  'GET_LUMORA_CARD_ENCRYPTED_SAMSUNGPAY_DATA_FAILURE';

/** Fetches the card. */
export const getLumoraCardRoutine = createRoutine('lumoracard/GET_LUMORA_CARD', {
  // Copies the payload one level deep, so the action doesn't hold the caller's own object; nested
  // values, such as the card's `data`, are still shared.
  trigger: (payload: { showErrorOnFailure: boolean }) => ({ ...payload }),
  success: (payload: { data: Record<string, unknown> }) => ({ ...payload }),
});

/**
 * Declaration merging: this adds to the interface in the actions module and leaves nothing behind
 * at run time. The computed keys work because the constants above have literal types. A new
 * constant needs its entry here as well, or its fields stay unknown to the types.
 */
declare module '../state/actions' {
  // Brings in the routine's own actions, so a change to its payloads above carries over without an
  // edit here.
  interface ActionFields extends RoutineFields<typeof getLumoraCardRoutine> {
    [LOAD_LUMORA_CARD_TAB_DONE]: NoFields;
    [SET_FROM_REGISTRATION]: NoFields;
    [SHOULD_SHOW_INSTORE_SOFT_NOTIFICATION]: NoFields;
    [SHOW_WALLET_TO_PAY_IN_STORE]: NoFields;
    [SET_LUMORA_CARD_PIN]: NoFields;
    [SET_LUMORA_CARD_PIN_SUCCESS]: Success;
    /**
     * Carries nothing, while the failure to get a PIN token below has the `Failure` fields.
     */
    [LUMORA_CARD_PIN_SETUP_FAILURE]: NoFields;
    [GET_LUMORA_CARD_PIN_TOKEN_FAILURE]: Failure;
    [ID_VERIFICATION_REQUEST]: NoFields;
    [ID_VERIFICATION_FAILURE]: Failure;
    [VERIFY_LUMORA_CARD_SMS_CODE_SUCCESS]: Success;
    [VERIFY_LUMORA_CARD_SMS_CODE_FAILURE]: Failure;
    [SET_UP_LUMORA_CARD_ON_PHONE]: NoFields;
    [ADD_LUMORA_CARD_TO_WALLET_REQUEST]: NoFields;
    /**
     * Optional in both outcomes, so a reader has to allow for undefined as well as false.
     */
    [ADD_LUMORA_CARD_TO_WALLET_SUCCESS]: { isCardAddedToWatch?: boolean };
    [ADD_LUMORA_CARD_TO_WALLET_FAILURE]: { isCardAddedToWatch?: boolean; message?: string };
    [GET_LUMORA_CARD_ENCRYPTED_APPLEPAY_DATA_FAILURE]: Failure;
    [GET_LUMORA_CARD_ENCRYPTED_GOOGLEPAY_DATA_FAILURE]: Failure;
    [GET_LUMORA_CARD_ENCRYPTED_SAMSUNGPAY_DATA_FAILURE]: Failure;
  }
}

/**
 * The type alone is the message; the creators here take no arguments, matching their `NoFields`
 * entries.
 */
export const loadLumoraCardTabDone = () => action(LOAD_LUMORA_CARD_TAB_DONE);

/** The set-up that follows has a sign-up waiting for its end. */
export const setFromRegistration = () => action(SET_FROM_REGISTRATION);

export const shouldShowInStoreSoftNotification = () =>
  action(SHOULD_SHOW_INSTORE_SOFT_NOTIFICATION);

/** Goes on adding the card to a wallet, with the identity check. */
export const identityVerificationRequest = () => action(ID_VERIFICATION_REQUEST);
