/*
 * Keeps the ads by slot, together with fetch flags, sponsored advertisers and relevancy scores. A
 * request action raises a flag, a success stores the shaped answer and a failure stores an error
 * with its text. Whole lists and single slots share the same items: a list replaces them all,
 * while a slot's answer is merged in.
 */
import {
  type ActionError,
  type FailedAction,
  getErrorCodeFromAction,
} from '#/core/errors/errorMessages';
import { asText, recordsOf } from '#/core/helpers/foreignValues';
import { t } from '#/core/i18n/I18n';
import type { AppAction } from '#/core/state/actions';
import * as actions from './actions';
import { adsStateFromResponse } from './shapeAds';
import type { AdEventsState, AdvertiserAnswer } from './types';

const defaultState: AdEventsState = {
  adClient: null,
  isFetching: false,
  hasDoneFirstFetch: false,
  items: {},
  fetchingSlot: {},
  sponsoredMerchants: { storeSearch: [], productSearch: [] },
  adsRelevancyScore: { isFetching: false, scores: {} },
};

const getActionError = (action: FailedAction): ActionError => ({
  errorKey: getErrorCodeFromAction(action),
  errorMessage: t('errors.default2'),
});

/**
 * Fields that cannot be read as text become empty strings, while merchantId passes through
 * unchanged. The network id is left to the caller, because the two lists store it under different
 * keys.
 */
const toAdvertiser = ({ storeId, merchantId, singleUsePayment, name, logo }: AdvertiserAnswer) => ({
  storeId: asText(storeId) ?? '',
  merchantId,
  isSingleUseCardStore: singleUsePayment,
  name: asText(name) ?? '',
  logo: asText(logo) ?? '',
});

/**
 * Without items the slot is emptied, which is what a request and a failure do; a success passes
 * the shaped answer instead. Asking for b with { a: [x], b: [y] } gives { a: [x], b: [] } and
 * marks b as fetching. The done flag is the reverse of the fetching one.
 */
const withSlot = (
  state: AdEventsState,
  slot: string,
  isFetchingBySlot: boolean,
  items: AdEventsState['items'] = { [slot]: [] },
): AdEventsState => ({
  ...state,
  items: { ...state.items, ...items },
  fetchingSlot: {
    ...state.fetchingSlot,
    [slot]: { isFetchingBySlot, hasDoneFecthBySlot: !isFetchingBySlot },
  },
});

/**
 * Shared by success and failure: done means that the fetch has ended, not that ads arrived.
 */
const LIST_DONE = { isFetching: false, hasDoneFirstFetch: true };

export const adEvents = (
  state: AdEventsState | undefined = defaultState,
  action: AppAction,
): AdEventsState => {
  switch (action.type) {
    case actions.SET_AD_CLIENT:
      return { ...state, adClient: action.client };
    case actions.LIST_AD_EVENTS_REQUEST:
      return { ...state, isFetching: true, hasDoneFirstFetch: false };
    case actions.LIST_AD_EVENTS_SUCCESS:
      return { ...state, ...LIST_DONE, items: adsStateFromResponse(action.events.decisions) };
    case actions.LIST_AD_EVENTS_FAILURE:
      // The items are left alone, so a failed list keeps the ads already on show. A failed slot,
      // further down, ends up empty.
      return { ...state, ...LIST_DONE, ...getActionError(action) };
    case actions.AD_EVENT_BY_SLOT_REQUEST:
      return withSlot(state, action.slot, true);
    case actions.AD_EVENT_BY_SLOT_SUCCESS:
      return withSlot(state, action.slot, false, adsStateFromResponse(action.events.decisions));
    case actions.AD_EVENT_BY_SLOT_FAILURE:
      return { ...withSlot(state, action.slot, false), ...getActionError(action) };
    case actions.AD_EVENTS_FILTERED:
      // Replaces the items whole, so the sender must include the slots it did not change.
      return { ...state, items: action.events };
    case actions.FETCH_SPONSORED_SEARCH_ADVERTISERS_SUCCESS:
      return {
        ...state,
        sponsoredMerchants: {
          storeSearch: recordsOf(action.data?.storeSearch).map(entry => ({
            ...toAdvertiser(entry),
            avd_id: entry.networkMerchantId,
          })),
          productSearch: recordsOf(action.data?.productSearch).map(entry => ({
            ...toAdvertiser(entry),
            networkMerchantId: entry.networkMerchantId,
          })),
        },
      };
    case actions.FETCH_ADS_RELEVANCY_SCORE_REQUEST:
      // Old scores are cleared at the start, so none from an earlier fetch can be read while a new
      // one runs.
      return { ...state, adsRelevancyScore: { isFetching: true, scores: {} } };
    case actions.FETCH_ADS_RELEVANCY_SCORE_SUCCESS:
      return {
        ...state,
        adsRelevancyScore: { isFetching: false, scores: action.data?.data ?? {} },
      };
    // The error is kept beside the scores, not at the top level where failures of the ads
    // themselves go.
    case actions.FETCH_ADS_RELEVANCY_SCORE_FAILURE:
      return {
        ...state,
        adsRelevancyScore: { isFetching: false, scores: {}, ...getActionError(action) },
      };
    default:
      return state;
  }
};
