import { CLEAR_ERROR } from '#/core/errors/actions';
import type { AppAction } from '#/core/state/actions';
import { stateFromResponse } from '#/core/state/stateFromResponse';
import { showBillingAddress } from '#/features/account/address/addressConfig';
import { mapToBillingAddress } from '#/features/account/address/mapAddress';
import { FETCH_CONSUMER_SUCCESS } from '#/features/account/consumer/actions';
import type { ConsumerRecord } from '#/features/account/consumer/types';
import { paymentMethodOnThisDevice } from '#/features/account/consumer/walletPayment';
import * as applePay from '#/features/paying/applePay/actions';
import { CLOSE_ORDER_ERROR_MODAL } from '#/features/paying/orders/actions';
import * as tindlePay from '#/features/paying/tindlePay/actions';
import * as actions from './actions';
import { getCardError, getTokenizeError, isScanRequired } from './cardErrors';
import { validateBillingAddress } from './cardValidators';
import { initialState } from './initialState';
import { NO_FAILED_CHECK, threeDS } from './threeDS/reducer';
import type { CardRecord, CardsSliceState, ScanCheckAnswer, ScanResult } from './types';

const NO_FAILURE = { error: null, showFailureModal: false, failureMessage: null };

const preferOnly = (items: CardsSliceState['items'], chosenToken?: string) =>
  Object.fromEntries(
    Object.entries(items).map(([token, card]) => [
      token,
      { ...card, preferred: token === chosenToken },
    ]),
  );

const emptyNewCard = ({ newCard: { address } }: CardsSliceState) =>
  address ? { ...initialState.newCard, address } : initialState.newCard;

const withList = (state: CardsSliceState, list: CardRecord[]): CardsSliceState => {
  const held = list.find(({ token }) => token === state.preferredCardToken);
  return {
    ...state,
    ...stateFromResponse(list, state.items, 'token'),
    fetchedIds: list.map(({ token }) => token),
    // A card that was removed, reported, or added without the preference must not go on paying.
    preferredCardToken: held?.preferred ? held.token : null,
    isFetching: false,
    hasDoneFirstFetch: true,
    hasListFailed: false,
    error: null,
  };
};

const withAddedCard = (state: CardsSliceState, card: CardRecord): CardsSliceState => ({
  ...state,
  items: { ...preferOnly(state.items), [card.token]: card },
  fetchedIds: [...new Set([...state.fetchedIds, card.token])],
  preferredCardToken: card.token,
  newCard: emptyNewCard(state),
  isFetching: false,
  isPosting: false,
  error: null,
});

const billingAddressOf = ({ profile, countryCode }: ConsumerRecord) =>
  profile?.address && showBillingAddress(countryCode)
    ? mapToBillingAddress(profile.address, countryCode)
    : null;

const toScanResult = (answer: ScanCheckAnswer | null): ScanResult => {
  if (answer?.isMatched === true) return 'match';
  return answer?.isRetryable === true ? 'noMatch' : 'limitReached';
};

export const cards = (
  state: CardsSliceState | undefined = initialState,
  action: AppAction,
): CardsSliceState => {
  switch (action.type) {
    case actions.LIST_CARDS_REQUEST:
    case actions.GET_PREFERRED_CARD_REQUEST:
      return { ...state, isFetching: true, error: null };
    case actions.LIST_CARDS_SUCCESS:
      return withList(state, action.data ?? []);
    case actions.LIST_CARDS_FAILURE:
      return { ...state, isFetching: false, hasListFailed: true, error: getCardError(action) };
    case actions.GET_PREFERRED_CARD_SUCCESS:
      if (!action.data) return { ...state, isFetching: false };
      return {
        ...state,
        items: { ...state.items, [action.data.token]: action.data },
        preferredCardToken: action.data.token,
        isFetching: false,
        error: null,
      };
    case actions.GET_PREFERRED_CARD_FAILURE:
      return { ...state, isFetching: false };
    case actions.FETCH_CARDS_CONFIGURATION_SUCCESS:
      return { ...state, isFetching: false, configuration: action.data };

    case actions.NEW_CARD_DETAILS_CHANGED:
      return { ...state, newCard: { ...state.newCard, ...action.newCard } };
    case actions.RESET_NEW_CARD:
      return { ...state, ...NO_FAILURE, newCard: emptyNewCard(state) };
    case actions.UPDATE_BILLING_ADDRESS: {
      const { address } = action;
      const { description: message } = validateBillingAddress(address);
      return {
        ...state,
        newCard: { ...state.newCard, address: mapToBillingAddress(address, address.country) },
        error: message ? { message } : null,
      };
    }
    case FETCH_CONSUMER_SUCCESS:
      return {
        ...state,
        newCard: { ...state.newCard, address: billingAddressOf(action.data) },
        preferredPaymentMethod: paymentMethodOnThisDevice(action.data.preferredPaymentMethod),
      };
    case actions.CARD_CLIENT_SIDE_VALIDATION_SUCCESS:
    case actions.RESET_CLIENT_SIDE_VALIDATION:
      return { ...state, error: null };
    case actions.CARD_CLIENT_SIDE_VALIDATION_FAILURE:
      return { ...state, error: { key: action.errorKey, message: action.errorMessage } };

    case actions.EXISTING_CARD_SELECTED:
      return {
        ...state,
        existingCardToken: action.token,
        existingCardSecurityCode: null,
        error: null,
      };
    case actions.EXISTING_CARD_SECURITY_CODE_CHANGED:
      return { ...state, existingCardSecurityCode: action.securityCode };
    case actions.USE_EXISTING_PAYMENT_METHOD:
      return { ...state, newCardTabSelected: false, error: null };
    case actions.USE_NEW_PAYMENT_METHOD:
      return { ...state, newCardTabSelected: true, error: null };
    case actions.CVV_REQUEST:
      return { ...state, isCvvEntryRequired: true };
    case actions.CVV_SUBMITTED:
    case actions.CVV_CANCELLED:
      return { ...state, isCvvEntryRequired: false };

    case actions.TOKENIZE_CARD_REQUEST:
    case actions.DELETE_CARD_REQUEST:
      return { ...state, isPosting: true, error: null };
    case actions.COMPLETE_CARD_ADD_REQUEST:
    case applePay.CHANGE_PREFERRED_PAYMENT_METHOD_TO_APPLE_PAY_REQUEST:
    case tindlePay.CHANGE_PREFERRED_PAYMENT_METHOD_TO_TINDLE_PAY_REQUEST:
      return { ...state, isPosting: true };
    case actions.START_CARD_ADD_FAILURE:
    case actions.DELETE_CARD_FAILURE:
    case actions.UPDATE_PREFERRED_CARD_FAILURE:
    case applePay.CHANGE_PREFERRED_PAYMENT_METHOD_TO_APPLE_PAY_FAILURE:
    case tindlePay.CHANGE_PREFERRED_PAYMENT_METHOD_TO_TINDLE_PAY_FAILURE:
      return { ...state, isPosting: false, error: getCardError(action) };

    case actions.TOKENIZE_CARD_SUCCESS:
      return { ...state, isPosting: false, error: null };
    case actions.TOKENIZE_CARD_FAILURE:
      return {
        ...state,
        isPosting: false,
        error: action.isStartFailure ? state.error : getTokenizeError(action),
      };
    case actions.COMPLETE_CARD_ADD_SUCCESS:
      return withAddedCard(state, action.data);
    case actions.COMPLETE_CARD_ADD_FAILURE:
      return {
        ...state,
        isPosting: false,
        isFetching: false,
        showFailureModal: true,
        failureMessage: getCardError(action).message,
        isCompleteAddScanning: isScanRequired(action.error),
      };
    case actions.COMPLETE_CARD_ADD_SCAN_FINISHED:
      return { ...state, isCompleteAddScanning: false };
    case actions.ADD_CARD_SUCCESS:
      return { ...state, isPosting: false };

    case actions.DELETE_CARD_SUCCESS:
      return {
        ...state,
        isPosting: false,
        hasDoneFirstFetch: false,
        hasListFailed: false,
        error: null,
      };
    case actions.UPDATE_PREFERRED_CARD_REQUEST:
      return {
        ...state,
        items: preferOnly(state.items, action.cardToken),
        isPosting: true,
        error: null,
      };
    case actions.UPDATE_PREFERRED_CARD_SUCCESS:
      return {
        ...state,
        // A list that was asked for before may have come meanwhile, with the old preference.
        items: action.data ? preferOnly(state.items, action.data.token) : state.items,
        isPosting: false,
        preferredCardToken: action.data?.token ?? null,
        preferredPaymentMethod: 'CREDIT_CARD',
      };
    case applePay.CHANGE_PREFERRED_PAYMENT_METHOD_TO_APPLE_PAY_SUCCESS:
      return { ...state, isPosting: false, preferredPaymentMethod: 'APPLE_PAY' };
    case tindlePay.CHANGE_PREFERRED_PAYMENT_METHOD_TO_TINDLE_PAY_SUCCESS:
      return { ...state, isPosting: false, preferredPaymentMethod: 'TINDLE_PAY' };

    case actions.CARD_SCAN_REQUEST:
      return { ...state, scanResult: null };
    case actions.CARD_SCAN_SUCCESS:
      return { ...state, scanResult: toScanResult(action.data) };
    case actions.CARD_SCAN_FAILURE:
      return { ...state, scanResult: 'other' };

    case CLEAR_ERROR:
      return { ...state, ...NO_FAILURE };
    case actions.CLOSE_FAILURE_MODAL:
    case CLOSE_ORDER_ERROR_MODAL:
      return { ...state, ...NO_FAILURE, ...NO_FAILED_CHECK };
    default:
      return threeDS(state, action);
  }
};
