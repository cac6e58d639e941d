import { action, type Failure, type NoFields, type Success } from '../state/actions';

export const FETCH_FAVORITES_REQUEST = 'favorites/FETCH_FAVORITES_REQUEST';
export const FETCH_FAVORITES_SUCCESS = 'favorites/FETCH_FAVORITES_SUCCESS';
export const FETCH_FAVORITES_FAILURE = 'favorites/FETCH_FAVORITES_FAILURE';

export const LOAD_FAVORITES_NOTIFICATION_STATE = 'favorites/LOAD_FAVORITES_NOTIFICATION_STATE';

declare module '../state/actions' {
  interface ActionFields {
    [FETCH_FAVORITES_REQUEST]: NoFields;
    [FETCH_FAVORITES_SUCCESS]: Success;
    [FETCH_FAVORITES_FAILURE]: Failure;
    [LOAD_FAVORITES_NOTIFICATION_STATE]: NoFields;
  }
}

export const fetchFavoritesRequest = () => action(FETCH_FAVORITES_REQUEST);

export const loadFavoritesNotificationState = () => action(LOAD_FAVORITES_NOTIFICATION_STATE);
