import { action, type Failure, type NoFields, type Success } from '#/core/state/actions';
import { createRoutine, type RoutineFields } from '#/core/state/createRoutine';
import type {
  ApplePayCardData,
  ApplePayEncryptedData,
  GooglePayCardData,
  GooglePayEncryptedData,
  LumoraCardRecord,
  ProvisionScanAnswer,
  SamsungPayCardData,
  SamsungPayEncryptedData,
  WalletToken,
} from './types';

// The tab and its prompts
export const LOAD_LUMORA_CARD_TAB = 'LOAD_LUMORA_CARD_TAB';
export const LOAD_LUMORA_CARD_TAB_DONE = 'LOAD_LUMORA_CARD_TAB_DONE';
export const SKIP_TUTORIAL = 'SKIP_TUTORIAL';
export const SHOULD_SHOW_INSTORE_TOOL_TIP = 'SHOULD_SHOW_INSTORE_TOOL_TIP';
export const SHOW_INSTORE_TOOL_TIP = 'SHOW_INSTORE_TOOL_TIP';
export const SHOULD_HIDE_INSTORE_TOOL_TIP = 'SHOULD_HIDE_INSTORE_TOOL_TIP';
export const HIDE_INSTORE_TOOL_TIP = 'HIDE_INSTORE_TOOL_TIP';
export const SHOULD_SHOW_INSTORE_SOFT_NOTIFICATION = 'SHOULD_SHOW_INSTORE_SOFT_NOTIFICATION';
export const SHOULD_HIDE_INSTORE_SOFT_NOTIFICATION = 'SHOULD_HIDE_INSTORE_SOFT_NOTIFICATION';
export const UPDATE_SHOW_RENEW_TOAST = 'UPDATE_SHOW_RENEW_TOAST';
export const TOGGLE_FAKE_LUMRA_CARD_ADDED = 'TOGGLE_FAKE_LUMRA_CARD_ADDED';
export const SET_FROM_REGISTRATION = 'lumoraCard/SET_FROM_REGISTRATION';
export const RESET_FROM_REGISTRATION = 'lumoraCard/RESET_FROM_REGISTRATION';

// The record
export const REMOVE_CARD_CACHE = 'REMOVE_CARD_CACHE';
/** The card's own: its error outlives the app-wide clearing that follows navigation. */
export const CLEAR_ERROR = 'CLEAR_ERROR';
export const CREATE_LUMORA_CARD_REQUEST = 'CREATE_LUMORA_CARD_REQUEST';
export const CREATE_LUMORA_CARD_SUCCESS = 'CREATE_LUMORA_CARD_SUCCESS';
export const CREATE_LUMORA_CARD_FAILURE = 'CREATE_LUMORA_CARD_FAILURE';

// The checks before the card goes into a wallet
export const CARD_PROVISION_SCAN_REQUEST = 'CARD_PROVISION_SCAN_REQUEST';
export const CARD_PROVISION_SCAN_SUCCESS = 'CARD_PROVISION_SCAN_SUCCESS';
export const CARD_PROVISION_SCAN_FAILURE = 'CARD_PROVISION_SCAN_FAILURE';
export const ID_VERIFICATION_REQUEST = 'ID_VERIFICATION_REQUEST';
export const ID_VERIFICATION_SUCCESS = 'ID_VERIFICATION_SUCCESS';
export const ID_VERIFICATION_FAILURE = 'ID_VERIFICATION_FAILURE';
export const VERIFY_LUMORA_CARD_SMS_CODE_REQUEST = 'VERIFY_LUMORA_CARD_SMS_CODE_REQUEST';
export const VERIFY_LUMORA_CARD_SMS_CODE_SUCCESS = 'VERIFY_LUMORA_CARD_SMS_CODE_SUCCESS';
export const VERIFY_LUMORA_CARD_SMS_CODE_FAILURE = 'VERIFY_LUMORA_CARD_SMS_CODE_FAILURE';

// The wallet
export const ADD_LUMORA_CARD_TO_WALLET_REQUEST = 'ADD_LUMORA_CARD_TO_WALLET_REQUEST';
export const SET_UP_LUMORA_CARD_ON_PHONE = 'SET_UP_LUMORA_CARD_ON_PHONE';
export const ADD_LUMORA_CARD_TO_WALLET_SUCCESS = 'ADD_LUMORA_CARD_TO_WALLET_SUCCESS';
export const ADD_LUMORA_CARD_TO_WALLET_FAILURE = 'ADD_LUMORA_CARD_TO_WALLET_FAILURE';
/** Ends the wait of an attempt that the wallet never judged. Unlike the failure, it refunds no member. */
export const ADD_LUMORA_CARD_TO_WALLET_CANCELLED = 'ADD_LUMORA_CARD_TO_WALLET_CANCELLED';
export const GET_LUMORA_CARD_ENCRYPTED_APPLEPAY_DATA_REQUEST =
  'GET_LUMORA_CARD_ENCRYPTED_APPLEPAY_DATA_REQUEST';
export const GET_LUMORA_CARD_ENCRYPTED_APPLEPAY_DATA_SUCCESS =
  'GET_LUMORA_CARD_ENCRYPTED_APPLEPAY_DATA_SUCCESS';
export const GET_LUMORA_CARD_ENCRYPTED_APPLEPAY_DATA_FAILURE =
  'GET_LUMORA_CARD_ENCRYPTED_APPLEPAY_DATA_FAILURE';
export const GET_LUMORA_CARD_ENCRYPTED_GOOGLEPAY_DATA_REQUEST =
  'GET_LUMORA_CARD_ENCRYPTED_GOOGLEPAY_DATA_REQUEST';
export const GET_LUMORA_CARD_ENCRYPTED_GOOGLEPAY_DATA_SUCCESS =
  'GET_LUMORA_CARD_ENCRYPTED_GOOGLEPAY_DATA_SUCCESS';
export const GET_LUMORA_CARD_ENCRYPTED_GOOGLEPAY_DATA_FAILURE =
  'GET_LUMORA_CARD_ENCRYPTED_GOOGLEPAY_DATA_FAILURE';
export const GET_LUMORA_CARD_ENCRYPTED_SAMSUNGPAY_DATA_REQUEST =
  'GET_LUMORA_CARD_ENCRYPTED_SAMSUNGPAY_DATA_REQUEST';
export const GET_LUMORA_CARD_ENCRYPTED_SAMSUNGPAY_DATA_SUCCESS =
  'GET_LUMORA_CARD_ENCRYPTED_SAMSUNGPAY_DATA_SUCCESS';
export const GET_LUMORA_CARD_ENCRYPTED_SAMSUNGPAY_DATA_FAILURE =
  'GET_LUMORA_CARD_ENCRYPTED_SAMSUNGPAY_DATA_FAILURE';
export const UPDATE_LUMORA_CARD_ADDED_TO_WALLET = 'UPDATE_LUMORA_CARD_ADDED_TO_WALLET';
export const UPDATE_LUMORA_CARD_ADDED_TO_WATCH = 'UPDATE_LUMORA_CARD_ADDED_TO_WATCH';
export const SHOW_WALLET_TO_PAY_IN_STORE = 'SHOW_WALLET_TO_PAY_IN_STORE';
export const SHOW_DEACTIVATED_LUMORA_CARD = 'SHOW_DEACTIVATED_LUMORA_CARD';

// The PIN
export const SET_LUMORA_CARD_PIN = 'SET_LUMORA_CARD_PIN';
export const SET_LUMORA_CARD_PIN_SUCCESS = 'SET_LUMORA_CARD_PIN_SUCCESS';
export const GET_LUMORA_CARD_PIN_TOKEN_REQUEST = 'GET_LUMORA_CARD_PIN_TOKEN_REQUEST';
export const GET_LUMORA_CARD_PIN_TOKEN_SUCCESS = 'GET_LUMORA_CARD_PIN_TOKEN_SUCCESS';
export const GET_LUMORA_CARD_PIN_TOKEN_FAILURE = 'GET_LUMORA_CARD_PIN_TOKEN_FAILURE';
export const LUMORA_CARD_PIN_SETUP_REQUEST = 'LUMORA_CARD_PIN_SETUP_REQUEST';
export const LUMORA_CARD_PIN_SETUP_SUCCESS = 'LUMORA_CARD_PIN_SETUP_SUCCESS';
export const LUMORA_CARD_PIN_SETUP_FAILURE = 'LUMORA_CARD_PIN_SETUP_FAILURE';
export const LUMORA_CARD_GET_PUBLICKEY_SUCCESS = 'LUMORA_CARD_GET_PUBLICKEY_SUCCESS';
export const LUMORA_CARD_GET_PUBLICKEY_FAILURE = 'LUMORA_CARD_GET_PUBLICKEY_FAILURE';
export const LUMORA_CARD_POST_PIN_SUCCESS = 'LUMORA_CARD_POST_PIN_SUCCESS';
export const LUMORA_CARD_POST_PIN_FAILURE = 'LUMORA_CARD_GET_POST_PIN_FAILURE';

/** Fetches the card. A failure's payload holds the fields of the request's error. */
export const getLumoraCardRoutine = createRoutine('lumoracard/GET_LUMORA_CARD', {
  trigger: (payload: { showErrorOnFailure: boolean }) => ({ ...payload }),
  success: (payload: { data: LumoraCardRecord }) => ({ ...payload }),
});

declare module '#/core/state/actions' {
  interface ActionFields extends RoutineFields<typeof getLumoraCardRoutine> {
    [LOAD_LUMORA_CARD_TAB]: NoFields;
    [LOAD_LUMORA_CARD_TAB_DONE]: NoFields;
    [SKIP_TUTORIAL]: { skipTutorial: boolean };
    [SHOULD_SHOW_INSTORE_TOOL_TIP]: NoFields;
    [SHOW_INSTORE_TOOL_TIP]: { showInStoreToolTip: boolean };
    [SHOULD_HIDE_INSTORE_TOOL_TIP]: NoFields;
    [HIDE_INSTORE_TOOL_TIP]: NoFields;
    [SHOULD_SHOW_INSTORE_SOFT_NOTIFICATION]: NoFields;
    [SHOULD_HIDE_INSTORE_SOFT_NOTIFICATION]: NoFields;
    [UPDATE_SHOW_RENEW_TOAST]: { showRenewToast: boolean };
    [TOGGLE_FAKE_LUMRA_CARD_ADDED]: NoFields;
    [SET_FROM_REGISTRATION]: NoFields;
    [RESET_FROM_REGISTRATION]: NoFields;
    [REMOVE_CARD_CACHE]: NoFields;
    [CLEAR_ERROR]: NoFields;
    [CREATE_LUMORA_CARD_REQUEST]: { cardPolicyAgree: boolean };
    [CREATE_LUMORA_CARD_SUCCESS]: Success<LumoraCardRecord>;
    [CREATE_LUMORA_CARD_FAILURE]: Failure;
    [CARD_PROVISION_SCAN_REQUEST]: NoFields;
    [CARD_PROVISION_SCAN_SUCCESS]: Success<ProvisionScanAnswer>;
    [CARD_PROVISION_SCAN_FAILURE]: Failure;
    [ID_VERIFICATION_REQUEST]: NoFields;
    [ID_VERIFICATION_SUCCESS]: Success;
    [ID_VERIFICATION_FAILURE]: Failure;
    [VERIFY_LUMORA_CARD_SMS_CODE_REQUEST]: { code: string };
    [VERIFY_LUMORA_CARD_SMS_CODE_SUCCESS]: Success;
    [VERIFY_LUMORA_CARD_SMS_CODE_FAILURE]: Failure;
    [ADD_LUMORA_CARD_TO_WALLET_REQUEST]: NoFields;
    [SET_UP_LUMORA_CARD_ON_PHONE]: NoFields;
    [ADD_LUMORA_CARD_TO_WALLET_SUCCESS]: { walletToken: WalletToken; isCardAddedToWatch?: boolean };
    [ADD_LUMORA_CARD_TO_WALLET_FAILURE]: {
      err?: unknown;
      message?: string;
      walletToken?: WalletToken;
      isCardAddedToWatch?: boolean;
    };
    [ADD_LUMORA_CARD_TO_WALLET_CANCELLED]: NoFields;
    [GET_LUMORA_CARD_ENCRYPTED_APPLEPAY_DATA_REQUEST]: { cardData: ApplePayCardData };
    [GET_LUMORA_CARD_ENCRYPTED_APPLEPAY_DATA_SUCCESS]: Success<ApplePayEncryptedData | null>;
    [GET_LUMORA_CARD_ENCRYPTED_APPLEPAY_DATA_FAILURE]: Failure;
    [GET_LUMORA_CARD_ENCRYPTED_GOOGLEPAY_DATA_REQUEST]: { cardData: GooglePayCardData };
    [GET_LUMORA_CARD_ENCRYPTED_GOOGLEPAY_DATA_SUCCESS]: Success<GooglePayEncryptedData | null>;
    [GET_LUMORA_CARD_ENCRYPTED_GOOGLEPAY_DATA_FAILURE]: Failure;
    [GET_LUMORA_CARD_ENCRYPTED_SAMSUNGPAY_DATA_REQUEST]: { cardData: SamsungPayCardData };
    [GET_LUMORA_CARD_ENCRYPTED_SAMSUNGPAY_DATA_SUCCESS]: Success<SamsungPayEncryptedData | null>;
    [GET_LUMORA_CARD_ENCRYPTED_SAMSUNGPAY_DATA_FAILURE]: Failure;
    [UPDATE_LUMORA_CARD_ADDED_TO_WALLET]: { isAdded: boolean; walletToken: WalletToken };
    [UPDATE_LUMORA_CARD_ADDED_TO_WATCH]: { isAdded: boolean };
    [SHOW_WALLET_TO_PAY_IN_STORE]: NoFields;
    [SHOW_DEACTIVATED_LUMORA_CARD]: NoFields;
    [SET_LUMORA_CARD_PIN]: NoFields;
    [SET_LUMORA_CARD_PIN_SUCCESS]: NoFields;
    [GET_LUMORA_CARD_PIN_TOKEN_REQUEST]: NoFields;
    [GET_LUMORA_CARD_PIN_TOKEN_SUCCESS]: Success<{ pinToken: string }>;
    [GET_LUMORA_CARD_PIN_TOKEN_FAILURE]: Failure;
    [LUMORA_CARD_PIN_SETUP_REQUEST]: { pin: string };
    [LUMORA_CARD_PIN_SETUP_SUCCESS]: NoFields;
    [LUMORA_CARD_PIN_SETUP_FAILURE]: NoFields;
    [LUMORA_CARD_GET_PUBLICKEY_SUCCESS]: Success<{ publicKey: string }>;
    [LUMORA_CARD_GET_PUBLICKEY_FAILURE]: Failure;
    [LUMORA_CARD_POST_PIN_SUCCESS]: Success;
    [LUMORA_CARD_POST_PIN_FAILURE]: Failure;
  }
}

export const loadLumoraCardTab = () => action(LOAD_LUMORA_CARD_TAB);
export const loadLumoraCardTabDone = () => action(LOAD_LUMORA_CARD_TAB_DONE);
export const setSkipTutorial = (skipTutorial: boolean) => action(SKIP_TUTORIAL, { skipTutorial });
export const shouldShowInStoreToolTip = () => action(SHOULD_SHOW_INSTORE_TOOL_TIP);
export const shouldHideInStoreToolTip = () => action(SHOULD_HIDE_INSTORE_TOOL_TIP);
export const shouldShowInStoreSoftNotification = () =>
  action(SHOULD_SHOW_INSTORE_SOFT_NOTIFICATION);
export const shouldHideInStoreSoftNotification = () =>
  action(SHOULD_HIDE_INSTORE_SOFT_NOTIFICATION);
export const updateShowRenewToast = (showRenewToast: boolean) =>
  action(UPDATE_SHOW_RENEW_TOAST, { showRenewToast });
export const toggleFakeLumoraCardAdded = () => action(TOGGLE_FAKE_LUMRA_CARD_ADDED);

/** The set-up that follows has a sign-up waiting for its end. */
export const setFromRegistration = () => action(SET_FROM_REGISTRATION);
export const resetFromRegistration = () => action(RESET_FROM_REGISTRATION);

export const initiateRemoveCardCache = () => action(REMOVE_CARD_CACHE);
export const createNewCard = (cardPolicyAgree: boolean) =>
  action(CREATE_LUMORA_CARD_REQUEST, { cardPolicyAgree });

export const cardProvisionScanRequest = () => action(CARD_PROVISION_SCAN_REQUEST);

/** Has the SMS code sent. */
export const identityVerificationRequest = () => action(ID_VERIFICATION_REQUEST);
export const verifyLumoraCardSMSCode = (code: string) =>
  action(VERIFY_LUMORA_CARD_SMS_CODE_REQUEST, { code });

export const addLumoraCardToWallet = () => action(ADD_LUMORA_CARD_TO_WALLET_REQUEST);

/** The same, for a card that went to the watch. */
export const setUpLumoraCardOnPhone = () => action(SET_UP_LUMORA_CARD_ON_PHONE);
export const getLumoraCardEncryptedApplePayData = (cardData: ApplePayCardData) =>
  action(GET_LUMORA_CARD_ENCRYPTED_APPLEPAY_DATA_REQUEST, { cardData });
export const getLumoraCardEncryptedGooglePayData = (cardData: GooglePayCardData) =>
  action(GET_LUMORA_CARD_ENCRYPTED_GOOGLEPAY_DATA_REQUEST, { cardData });
export const getLumoraCardEncryptedSamsungPayData = (cardData: SamsungPayCardData) =>
  action(GET_LUMORA_CARD_ENCRYPTED_SAMSUNGPAY_DATA_REQUEST, { cardData });
export const updateLumoraCardAddedToWallet = (isAdded: boolean, walletToken: WalletToken) =>
  action(UPDATE_LUMORA_CARD_ADDED_TO_WALLET, { isAdded, walletToken });
export const updateLumoraCardAddedToWatch = (isAdded: boolean) =>
  action(UPDATE_LUMORA_CARD_ADDED_TO_WATCH, { isAdded });
export const showWalletToPayInStore = () => action(SHOW_WALLET_TO_PAY_IN_STORE);
export const showDeactivatedCardInStore = () => action(SHOW_DEACTIVATED_LUMORA_CARD);

export const setLumoraCardPin = () => action(SET_LUMORA_CARD_PIN);
export const getLumoraCardPinToken = () => action(GET_LUMORA_CARD_PIN_TOKEN_REQUEST);
export const setLumoraCardPinSuccess = () => action(SET_LUMORA_CARD_PIN_SUCCESS);
export const lumoraCardPinSetup = (pin: string) => action(LUMORA_CARD_PIN_SETUP_REQUEST, { pin });
