import type { NoFields } from '../state/actions';

export const GET_FEED_REQUEST = 'feed/GET_FEED_REQUEST';
export const RESET_FEED = 'feed/RESET_FEED';

declare module '../state/actions' {
  interface ActionFields {
    [GET_FEED_REQUEST]: NoFields;
    [RESET_FEED]: NoFields;
  }
}
