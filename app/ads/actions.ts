/*
 * Names the ad actions and declares which fields go with each type, so that action() can be
 * checked against them. Sponsored search has a failure type beside its request.
 */
import { action, type Failure, type NoFields } from '../state/actions';

export const LIST_AD_EVENTS_REQUEST = 'ads/LIST_AD_EVENTS_REQUEST';
export const AD_EVENT_BY_SLOT_REQUEST = 'ads/AD_EVENT_BY_SLOT_REQUEST';
export const FETCH_ADS_RELEVANCY_SCORE_REQUEST = 'ads/FETCH_ADS_RELEVANCY_SCORE_REQUEST';

export const FETCH_SPONSORED_SEARCH_ADVERTISERS_REQUEST =
  'ads/FETCH_SPONSORED_SEARCH_ADVERTISERS_REQUEST';
export const FETCH_SPONSORED_SEARCH_ADVERTISERS_FAILURE =
  'ads/FETCH_SPONSORED_SEARCH_ADVERTISERS_FAILURE';

/**
 * Merges into the shared ActionFields interface. The computed keys need the constants above to
 * keep their literal types.
 */
declare module '../state/actions' {
  interface ActionFields {
    [LIST_AD_EVENTS_REQUEST]: NoFields;
    [AD_EVENT_BY_SLOT_REQUEST]: { slot: string; preload: boolean };
    [FETCH_ADS_RELEVANCY_SCORE_REQUEST]: NoFields;
    [FETCH_SPONSORED_SEARCH_ADVERTISERS_REQUEST]: NoFields;
    [FETCH_SPONSORED_SEARCH_ADVERTISERS_FAILURE]: Failure;
  }
}

export const listAdEvents = () => action(LIST_AD_EVENTS_REQUEST);
