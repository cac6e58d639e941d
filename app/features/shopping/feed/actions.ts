import { action, type NoFields } from '#/core/state/actions';
import type { FeedEntry } from './types';

export const GET_FEED_REQUEST = 'feed/GET_FEED_REQUEST';
export const GET_FEED_SUCCESS = 'feed/GET_FEED_SUCCESS';
export const GET_FEED_FAILURE = 'feed/GET_FEED_FAILURE';
export const RESET_FEED = 'feed/RESET_FEED';

declare module '#/core/state/actions' {
  interface ActionFields {
    [GET_FEED_REQUEST]: NoFields;
    [GET_FEED_SUCCESS]: { data?: FeedEntry[] };
    [GET_FEED_FAILURE]: NoFields;
    [RESET_FEED]: NoFields;
  }
}

export const getShopFeed = () => action(GET_FEED_REQUEST);
