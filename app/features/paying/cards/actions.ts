import { action, type Failure, type NoFields, type Success } from '#/core/state/actions';
import type { BillingAddress } from '#/features/account/address/types';
import type { ConsumerAddress } from '#/features/account/consumer/types';
import type { ScannedCard } from '#/platform/paying/cardScanner.types';
import type {
  AddedCard,
  CardAdditionStart,
  CardConfigurationEntry,
  CardContext,
  CardParams,
  CardRecord,
  CardReportAnswer,
  OnCardAdded,
  ReportableCardsAnswer,
  ResultCode,
  ScanCheckAnswer,
  ScanPurpose,
  ThreeDSChallenge,
  ThreeDSCompletion,
  ThreeDSOrigin,
  ThreeDSWorkflow,
  TokeniseCardResult,
  TokenizeParams,
} from './types';

export const LIST_CARDS_REQUEST = 'LIST_CARDS_REQUEST';
export const LIST_CARDS_SUCCESS = 'LIST_CARDS_SUCCESS';
export const LIST_CARDS_FAILURE = 'LIST_CARDS_FAILURE';
export const GET_PREFERRED_CARD_REQUEST = 'GET_PREFERRED_CARD_REQUEST';
export const GET_PREFERRED_CARD_SUCCESS = 'GET_PREFERRED_CARD_SUCCESS';
export const GET_PREFERRED_CARD_FAILURE = 'GET_PREFERRED_CARD_FAILURE';
export const FETCH_CARDS_CONFIGURATION_REQUEST = 'FETCH_CARDS_CONFIGURATION_REQUEST';
export const FETCH_CARDS_CONFIGURATION_SUCCESS = 'FETCH_CARDS_CONFIGURATION_SUCCESS';
export const FETCH_CARDS_CONFIGURATION_FAILURE = 'FETCH_CARDS_CONFIGURATION_FAILURE';

export const DELETE_CARD_REQUEST = 'DELETE_CARD_REQUEST';
export const DELETE_CARD_SUCCESS = 'DELETE_CARD_SUCCESS';
export const DELETE_CARD_FAILURE = 'DELETE_CARD_FAILURE';
/** Also sent where the method may be gone: a report of lost cards failed, or the list of cards isn't known. */
export const PREFERRED_METHOD_REMOVED = 'PREFERRED_METHOD_REMOVED';
export const UPDATE_PREFERRED_CARD_REQUEST = 'UPDATE_PREFERRED_CARD_REQUEST';
export const UPDATE_PREFERRED_CARD_SUCCESS = 'UPDATE_PREFERRED_CARD_SUCCESS';
export const UPDATE_PREFERRED_CARD_FAILURE = 'UPDATE_PREFERRED_CARD_FAILURE';

export const NEW_CARD_DETAILS_CHANGED = 'NEW_CARD_DETAILS_CHANGED';
export const RESET_NEW_CARD = 'RESET_NEW_CARD';
export const UPDATE_BILLING_ADDRESS = 'UPDATE_BILLING_ADDRESS';
export const CARD_CLIENT_SIDE_VALIDATION_REQUEST = 'CARD_CLIENT_SIDE_VALIDATION_REQUEST';
export const CARD_CLIENT_SIDE_VALIDATION_SUCCESS = 'CARD_CLIENT_SIDE_VALIDATION_SUCCESS';
export const CARD_CLIENT_SIDE_VALIDATION_FAILURE = 'CARD_CLIENT_SIDE_VALIDATION_FAILURE';
export const RESET_CLIENT_SIDE_VALIDATION = 'RESET_CLIENT_SIDE_VALIDATION';
export const CLOSE_FAILURE_MODAL = 'CLOSE_FAILURE_MODAL';

export const EXISTING_CARD_SELECTED = 'EXISTING_CARD_SELECTED';
export const EXISTING_CARD_SECURITY_CODE_CHANGED = 'EXISTING_CARD_SECURITY_CODE_CHANGED';
export const USE_EXISTING_PAYMENT_METHOD = 'USE_EXISTING_PAYMENT_METHOD';
export const USE_NEW_PAYMENT_METHOD = 'USE_NEW_PAYMENT_METHOD';
export const CVV_REQUEST = 'CVV_REQUEST';
export const CVV_SUBMITTED = 'CVV_SUBMITTED';
export const CVV_CANCELLED = 'CVV_CANCELLED';

/** Starts a tokenisation. It ends with one of the last two; the two before them tell of the request alone. */
export const TOKENIZE_CARD_REQUEST = 'TOKENIZE_CARD_REQUEST';
export const TOKENIZE_CARD_REQUEST_SUCCESS = 'TOKENIZE_CARD_REQUEST_SUCCESS';
export const TOKENIZE_CARD_REQUEST_FAILURE = 'TOKENIZE_CARD_REQUEST_FAILURE';
export const TOKENIZE_CARD_SUCCESS = 'TOKENIZE_CARD_SUCCESS';
export const TOKENIZE_CARD_FAILURE = 'TOKENIZE_CARD_FAILURE';

export const PAYMENT_ADD_CARD_REQUESTED = 'PAYMENT_ADD_CARD_REQUESTED';
export const START_CARD_ADD_SUCCESS = 'START_CARD_ADD_SUCCESS';
export const START_CARD_ADD_FAILURE = 'START_CARD_ADD_FAILURE';
export const COMPLETE_CARD_ADD_REQUEST = 'COMPLETE_CARD_ADD_REQUEST';
export const COMPLETE_CARD_ADD_SUCCESS = 'COMPLETE_CARD_ADD_SUCCESS';
export const COMPLETE_CARD_ADD_FAILURE = 'COMPLETE_CARD_ADD_FAILURE';
export const ADD_CARD_SUCCESS = 'ADD_CARD_SUCCESS';

export const CARD_SCAN_REQUEST = 'CARD_SCAN_REQUEST';
export const CARD_SCAN_SUCCESS = 'CARD_SCAN_SUCCESS';
export const CARD_SCAN_FAILURE = 'CARD_SCAN_FAILURE';
export const COMPLETE_CARD_ADD_SCAN_DONE = 'COMPLETE_CARD_ADD_SCAN_DONE';
export const COMPLETE_CARD_ADD_SCAN_FINISHED = 'COMPLETE_CARD_ADD_SCAN_FINISHED';

export const THREEDS_INIT_REQUEST = 'THREEDS_INIT_REQUEST';
export const THREEDS_INIT_REQUEST_SUCCESS = 'THREEDS_INIT_REQUEST_SUCCESS';
export const THREEDS_INIT_REQUEST_FAILURE = 'THREEDS_INIT_REQUEST_FAILURE';
export const THREEDS_FINALISE_REQUEST = 'THREEDS_FINALISE_REQUEST';
export const THREEDS_FINALISE_REQUEST_SUCCESS = 'THREEDS_FINALISE_REQUEST_SUCCESS';
export const THREEDS_FINALISE_REQUEST_FAILURE = 'THREEDS_FINALISE_REQUEST_FAILURE';
export const THREEDS_USER_CANCEL = 'THREEDS_USER_CANCEL';
export const PROFILE_USER_COMPLETE_3DS = 'PROFILE_USER_COMPLETE_3DS';
export const PROFILE_USER_CANCEL_3DS = 'PROFILE_USER_CANCEL_3DS';
export const REGISTRATION_USER_COMPLETE_3DS = 'REGISTRATION_USER_COMPLETE_3DS';
export const REGISTRATION_USER_CANCEL_3DS = 'REGISTRATION_USER_CANCEL_3DS';

export const LIST_REPORT_CARDS_REQUEST = 'LIST_REPORT_CARDS_REQUEST';
export const LIST_REPORT_CARDS_SUCCESS = 'LIST_REPORT_CARDS_SUCCESS';
export const LIST_REPORT_CARDS_FAILURE = 'LIST_REPORT_CARDS_FAILURE';
export const CONFIRM_REPORT_CARDS_REQUEST = 'CONFIRM_REPORT_CARDS_REQUEST';
export const CONFIRM_REPORT_CARDS_SUCCESS = 'CONFIRM_REPORT_CARDS_SUCCESS';
export const CONFIRM_REPORT_CARDS_FAILURE = 'CONFIRM_REPORT_CARDS_FAILURE';

declare module '#/core/state/actions' {
  interface ActionFields {
    [LIST_CARDS_REQUEST]: NoFields;
    [LIST_CARDS_SUCCESS]: Success<CardRecord[]>;
    [LIST_CARDS_FAILURE]: Failure;
    [GET_PREFERRED_CARD_REQUEST]: NoFields;
    [GET_PREFERRED_CARD_SUCCESS]: Success<CardRecord>;
    [GET_PREFERRED_CARD_FAILURE]: Failure;
    [FETCH_CARDS_CONFIGURATION_REQUEST]: NoFields;
    [FETCH_CARDS_CONFIGURATION_SUCCESS]: Success<CardConfigurationEntry[]>;
    [FETCH_CARDS_CONFIGURATION_FAILURE]: Failure;

    [DELETE_CARD_REQUEST]: { context: CardContext; cardToken: string; cardInfo?: string };
    [DELETE_CARD_SUCCESS]: Success;
    [DELETE_CARD_FAILURE]: Failure;
    [PREFERRED_METHOD_REMOVED]: NoFields;
    [UPDATE_PREFERRED_CARD_REQUEST]: {
      context: CardContext;
      cardToken: string;
      cardInfo?: string | null;
      shouldGoBack?: boolean;
      shouldShowAchToast: boolean;
    };
    [UPDATE_PREFERRED_CARD_SUCCESS]: Success<CardRecord>;
    [UPDATE_PREFERRED_CARD_FAILURE]: Failure;

    [NEW_CARD_DETAILS_CHANGED]: { newCard: CardParams };
    [RESET_NEW_CARD]: NoFields;
    [UPDATE_BILLING_ADDRESS]: { address: BillingAddress & ConsumerAddress };
    [CARD_CLIENT_SIDE_VALIDATION_REQUEST]: { card: TokenizeParams; onlyOnNumber: boolean };
    [CARD_CLIENT_SIDE_VALIDATION_SUCCESS]: NoFields;
    [CARD_CLIENT_SIDE_VALIDATION_FAILURE]: { errorKey?: string; errorMessage: string };
    [RESET_CLIENT_SIDE_VALIDATION]: NoFields;
    [CLOSE_FAILURE_MODAL]: NoFields;

    [EXISTING_CARD_SELECTED]: { token: string | null };
    [EXISTING_CARD_SECURITY_CODE_CHANGED]: { securityCode: string | null };
    [USE_EXISTING_PAYMENT_METHOD]: NoFields;
    [USE_NEW_PAYMENT_METHOD]: NoFields;
    [CVV_REQUEST]: NoFields;
    [CVV_SUBMITTED]: { value: string };
    [CVV_CANCELLED]: NoFields;

    [TOKENIZE_CARD_REQUEST]: {
      cardParams: TokenizeParams;
      shouldComplete?: boolean;
      tokenizationUrl?: string;
      traceId?: string;
    };
    [TOKENIZE_CARD_REQUEST_SUCCESS]: Success<TokeniseCardResult | null>;
    [TOKENIZE_CARD_REQUEST_FAILURE]: Failure;
    [TOKENIZE_CARD_SUCCESS]: { tokeniseCardResult?: TokeniseCardResult; data?: AddedCard };
    [TOKENIZE_CARD_FAILURE]: {
      /** "silent": the consumer left a card scan or signed out, and no error is to be shown. */
      failure?: Failure | 'silent';
      resultCode?: ResultCode;
      /** The slice holds the error of the refused start, which stays. */
      isStartFailure?: boolean;
    };

    [PAYMENT_ADD_CARD_REQUESTED]: {
      cardParams: CardParams;
      originPath: 'PROFILE' | 'REGISTRATION';
      callback?: OnCardAdded;
    };
    [START_CARD_ADD_SUCCESS]: Success<CardAdditionStart>;
    [START_CARD_ADD_FAILURE]: Failure;
    [COMPLETE_CARD_ADD_REQUEST]: NoFields;
    [COMPLETE_CARD_ADD_SUCCESS]: Success<CardRecord>;
    [COMPLETE_CARD_ADD_FAILURE]: Failure;
    [ADD_CARD_SUCCESS]: { data?: CardRecord };

    [CARD_SCAN_REQUEST]: ScanPurpose & { payload: ScannedCard };
    [CARD_SCAN_SUCCESS]: Success<ScanCheckAnswer | null>;
    [CARD_SCAN_FAILURE]: Failure;
    [COMPLETE_CARD_ADD_SCAN_DONE]: NoFields;
    [COMPLETE_CARD_ADD_SCAN_FINISHED]: NoFields;

    [THREEDS_INIT_REQUEST]: {
      traceId: string;
      originPath: ThreeDSOrigin;
      saveCard: boolean;
      workflow: ThreeDSWorkflow;
    };
    [THREEDS_INIT_REQUEST_SUCCESS]: Success<ThreeDSChallenge>;
    [THREEDS_INIT_REQUEST_FAILURE]: Failure;
    [THREEDS_FINALISE_REQUEST]: { traceId: string; threeDSId?: string; workflow: ThreeDSWorkflow };
    [THREEDS_FINALISE_REQUEST_SUCCESS]: Success;
    [THREEDS_FINALISE_REQUEST_FAILURE]: Failure;
    [THREEDS_USER_CANCEL]: NoFields;
    [PROFILE_USER_COMPLETE_3DS]: ThreeDSCompletion<CardParams>;
    [PROFILE_USER_CANCEL_3DS]: NoFields;
    [REGISTRATION_USER_COMPLETE_3DS]: ThreeDSCompletion<CardParams>;
    [REGISTRATION_USER_CANCEL_3DS]: NoFields;

    [LIST_REPORT_CARDS_REQUEST]: { token?: string };
    [LIST_REPORT_CARDS_SUCCESS]: Success<ReportableCardsAnswer>;
    [LIST_REPORT_CARDS_FAILURE]: Failure;
    [CONFIRM_REPORT_CARDS_REQUEST]: { cardData: CardRecord[]; allCardsFlag: boolean };
    [CONFIRM_REPORT_CARDS_SUCCESS]: Success<CardReportAnswer>;
    [CONFIRM_REPORT_CARDS_FAILURE]: Failure;
  }
}

export const listCards = () => action(LIST_CARDS_REQUEST);

export const getPreferredCard = () => action(GET_PREFERRED_CARD_REQUEST);

/** Which card schemes the service accepts. */
export const fetchCardsConfiguration = () => action(FETCH_CARDS_CONFIGURATION_REQUEST);

/** `cardInfo` names the card in the toast. */
export const deleteCard = (context: CardContext, cardToken: string, cardInfo?: string) =>
  action(DELETE_CARD_REQUEST, { context, cardToken, cardInfo });

export const updatePreferredCard = (
  context: CardContext,
  cardToken: string,
  cardInfo?: string | null,
  shouldGoBack?: boolean,
  shouldShowAchToast = false,
) =>
  action(UPDATE_PREFERRED_CARD_REQUEST, {
    context,
    cardToken,
    cardInfo,
    shouldGoBack,
    shouldShowAchToast,
  });

export const newCardDetailsChanged = (newCard: CardParams) =>
  action(NEW_CARD_DETAILS_CHANGED, { newCard });

/** Keeps the billing address. */
export const resetNewCard = () => action(RESET_NEW_CARD);

export const updateBillingAddress = (address: BillingAddress & ConsumerAddress) =>
  action(UPDATE_BILLING_ADDRESS, { address });

export const cardClientSideValidation = (card: TokenizeParams, onlyOnNumber = false) =>
  action(CARD_CLIENT_SIDE_VALIDATION_REQUEST, { card, onlyOnNumber });

export const cardValidationSuccess = () => action(CARD_CLIENT_SIDE_VALIDATION_SUCCESS);

export const cardValidationFailure = (errorKey: string | undefined, errorMessage: string) =>
  action(CARD_CLIENT_SIDE_VALIDATION_FAILURE, { errorKey, errorMessage });

export const addCardError = (errorMessage: string, errorKey?: string) =>
  cardValidationFailure(errorKey, errorMessage);

export const resetCardErrors = () => action(RESET_CLIENT_SIDE_VALIDATION);

export const doCloseFailureModal = () => action(CLOSE_FAILURE_MODAL);

export const existingCardSelected = (token: string | null) =>
  action(EXISTING_CARD_SELECTED, { token });

export const existingCardSecurityCodeChanged = (securityCode: string | null) =>
  action(EXISTING_CARD_SECURITY_CODE_CHANGED, { securityCode });

export const selectExistingPaymentMethodAction = () => action(USE_EXISTING_PAYMENT_METHOD);

export const selectNewPaymentMethodAction = () => action(USE_NEW_PAYMENT_METHOD);

export const cvvRequest = () => action(CVV_REQUEST);

export const submitCardCvv = (value: string) => action(CVV_SUBMITTED, { value });

export const cancelCardCvv = () => action(CVV_CANCELLED);

/** Without an address the flow starts a card addition of its own. */
export const tokenizeCard = (
  cardParams: TokenizeParams,
  shouldComplete: boolean,
  tokenizationUrl?: string,
  traceId?: string,
) => action(TOKENIZE_CARD_REQUEST, { cardParams, shouldComplete, tokenizationUrl, traceId });

export const paymentAddCard = (
  cardParams: CardParams,
  originPath: 'PROFILE' | 'REGISTRATION',
  callback?: OnCardAdded,
) => action(PAYMENT_ADD_CARD_REQUESTED, { cardParams, originPath, callback });

export const threeDSInit = (
  traceId: string,
  originPath: ThreeDSOrigin,
  saveCard: boolean,
  workflow: ThreeDSWorkflow,
) => action(THREEDS_INIT_REQUEST, { traceId, originPath, saveCard, workflow });

export const threeDSFinalise = (
  traceId: string,
  threeDSId: string | undefined,
  workflow: ThreeDSWorkflow,
) => action(THREEDS_FINALISE_REQUEST, { traceId, threeDSId, workflow });

export const listReportCards = (token?: string) => action(LIST_REPORT_CARDS_REQUEST, { token });

export const confirmReportCards = (cardData: CardRecord[], allCardsFlag: boolean) =>
  action(CONFIRM_REPORT_CARDS_REQUEST, { cardData, allCardsFlag });
