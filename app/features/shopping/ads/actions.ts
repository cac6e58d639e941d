import { action, type Failure, type NoFields, type Success } from '#/core/state/actions';
import type { AdClient, AdDecisionResponse } from '#/platform/services/adDecisions.types';
import type { AdEventsState, AdvertisersAnswer, RelevancyScoreAnswer } from './types';

export const LIST_AD_EVENTS_REQUEST = 'ads/LIST_AD_EVENTS_REQUEST';
export const LIST_AD_EVENTS_SUCCESS = 'ads/LIST_AD_EVENTS_SUCCESS';
export const LIST_AD_EVENTS_FAILURE = 'ads/LIST_AD_EVENTS_FAILURE';

export const AD_EVENT_BY_SLOT_REQUEST = 'ads/AD_EVENT_BY_SLOT_REQUEST';
export const AD_EVENT_BY_SLOT_SUCCESS = 'ads/AD_EVENT_BY_SLOT_SUCCESS';
export const AD_EVENT_BY_SLOT_FAILURE = 'ads/AD_EVENT_BY_SLOT_FAILURE';

export const AD_EVENTS_FILTERED = 'ads/AD_EVENTS_FILTERED';
export const SET_AD_CLIENT = 'ads/SET_AD_CLIENT';

export const FETCH_ADS_RELEVANCY_SCORE_REQUEST = 'ads/FETCH_ADS_RELEVANCY_SCORE_REQUEST';
export const FETCH_ADS_RELEVANCY_SCORE_SUCCESS = 'ads/FETCH_ADS_RELEVANCY_SCORE_SUCCESS';
export const FETCH_ADS_RELEVANCY_SCORE_FAILURE = 'ads/FETCH_ADS_RELEVANCY_SCORE_FAILURE';

export const FETCH_SPONSORED_SEARCH_ADVERTISERS_REQUEST =
  'ads/FETCH_SPONSORED_SEARCH_ADVERTISERS_REQUEST';
export const FETCH_SPONSORED_SEARCH_ADVERTISERS_SUCCESS =
  'ads/FETCH_SPONSORED_SEARCH_ADVERTISERS_SUCCESS';
export const FETCH_SPONSORED_SEARCH_ADVERTISERS_FAILURE =
  'ads/FETCH_SPONSORED_SEARCH_ADVERTISERS_FAILURE';

declare module '#/core/state/actions' {
  interface ActionFields {
    [LIST_AD_EVENTS_REQUEST]: NoFields;
    [LIST_AD_EVENTS_SUCCESS]: { events: AdDecisionResponse };
    [LIST_AD_EVENTS_FAILURE]: Failure;
    [AD_EVENT_BY_SLOT_REQUEST]: { slot: string; preload: boolean };
    [AD_EVENT_BY_SLOT_SUCCESS]: { events: AdDecisionResponse; slot: string };
    [AD_EVENT_BY_SLOT_FAILURE]: Failure & { slot: string };
    [AD_EVENTS_FILTERED]: { events: AdEventsState['items'] };
    [SET_AD_CLIENT]: { client: AdClient };
    [FETCH_ADS_RELEVANCY_SCORE_REQUEST]: NoFields;
    [FETCH_ADS_RELEVANCY_SCORE_SUCCESS]: Success<RelevancyScoreAnswer>;
    [FETCH_ADS_RELEVANCY_SCORE_FAILURE]: Failure;
    [FETCH_SPONSORED_SEARCH_ADVERTISERS_REQUEST]: NoFields;
    [FETCH_SPONSORED_SEARCH_ADVERTISERS_SUCCESS]: Success<AdvertisersAnswer>;
    [FETCH_SPONSORED_SEARCH_ADVERTISERS_FAILURE]: Failure;
  }
}

export const listAdEvents = () => action(LIST_AD_EVENTS_REQUEST);

export const setADEvents = (events: AdDecisionResponse) =>
  action(LIST_AD_EVENTS_SUCCESS, { events });

export const listAdBySlot = (slot: string) =>
  action(AD_EVENT_BY_SLOT_REQUEST, { slot, preload: false });

/** Before the feed is there: the slot's flag says what to ask for. */
export const preloadAdBySlot = (slot: string) =>
  action(AD_EVENT_BY_SLOT_REQUEST, { slot, preload: true });

export const setAdBySlot = (events: AdDecisionResponse, slot: string) =>
  action(AD_EVENT_BY_SLOT_SUCCESS, { events, slot });

export const setFilteredADEvents = (events: AdEventsState['items']) =>
  action(AD_EVENTS_FILTERED, { events });

export const setADClient = (client: AdClient) => action(SET_AD_CLIENT, { client });

export const setSponsoredSearchAdvertiser = (data: AdvertisersAnswer) =>
  action(FETCH_SPONSORED_SEARCH_ADVERTISERS_SUCCESS, { data });
