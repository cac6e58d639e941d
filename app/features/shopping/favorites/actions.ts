import type { showToast } from '#/core/sharedComponents/toast/actions';
import { action, type Failure, type NoFields, type Success } from '#/core/state/actions';
import { PRODUCT_FAVORITE } from './constants';
import type { FavoriteAnswer, FavoriteKind, FavoriteRecord, ProductFavoriteAnswer } from './types';

export const FETCH_FAVORITES_REQUEST = 'favorites/FETCH_FAVORITES_REQUEST';
export const FETCH_FAVORITES_SUCCESS = 'favorites/FETCH_FAVORITES_SUCCESS';
export const FETCH_FAVORITES_FAILURE = 'favorites/FETCH_FAVORITES_FAILURE';
/** The records of their stores are there, too. */
export const FETCH_FAVORITES_DONE = 'favorites/FETCH_FAVORITES_DONE';

export const ADD_FAVORITE_REQUEST = 'favorites/ADD_FAVORITE_REQUEST';
export const ADD_FAVORITE_SUCCESS = 'favorites/ADD_FAVORITE_SUCCESS';
export const ADD_FAVORITE_FAILURE = 'favorites/ADD_FAVORITE_FAILURE';
export const ADD_FAVORITE_FROM_URL_REQUEST = 'favorites/ADD_FAVORITE_FROM_URL_REQUEST';
export const ADD_FAVORITE_FROM_URL_SUCCESS = 'favorites/ADD_FAVORITE_FROM_URL_SUCCESS';
export const ADD_FAVORITE_FROM_URL_FAILURE = 'favorites/ADD_FAVORITE_FROM_URL_FAILURE';
export const ADD_PRODUCT_FAVORITE_CACHE = 'favorites/ADD_PRODUCT_FAVORITE_CACHE';
export const CLEAR_ADD_FAVORITE_FAILURE = 'favorites/CLEAR_ADD_FAVORITE_FAILURE';

export const REMOVE_FAVORITE_REQUEST = 'favorites/REMOVE_FAVORITE_REQUEST';
export const REMOVE_FAVORITE_CACHE = 'favorites/REMOVE_FAVORITE_CACHE';
export const REMOVE_FAVORITE_SUCCESS = 'favorites/REMOVE_FAVORITE_SUCCESS';
export const REMOVE_FAVORITE_FAILURE = 'favorites/REMOVE_FAVORITE_FAILURE';

export const LOAD_FAVORITES_NOTIFICATION_STATE = 'favorites/LOAD_FAVORITES_NOTIFICATION_STATE';
export const UPDATE_SHOW_FAVORITES_INTRO_TOOLTIP = 'favorites/UPDATE_SHOW_FAVORITES_INTRO_TOOLTIP';
export const UPDATE_SHOW_FAVORITES_BROWSER_TOOLTIP =
  'favorites/UPDATE_SHOW_FAVORITES_BROWSER_TOOLTIP';
export const UPDATE_SHOW_FAVORITES_BUDGETING_TOOLTIP =
  'favorites/UPDATE_SHOW_FAVORITES_BUDGETING_TOOLTIP';
export const UPDATE_SHOW_FAVORITES_IN_BUDGETING_MODE =
  'favorites/UPDATE_SHOW_FAVORITES_IN_BUDGETING_MODE';

type Id = string | number;
type AddPayload = { id: Id; type: FavoriteKind; entity: { id: Id } };
type PagePayload = {
  type: FavoriteKind;
  shopId: Id;
  url: string;
  html?: { content: string; compression: 'gzip' };
};
/** Tells that it was added, once it was. */
type Thanks = { thanks?: ReturnType<typeof showToast> };
type Removal = { favorite: FavoriteRecord; inAppBrowser: boolean };

declare module '#/core/state/actions' {
  interface ActionFields {
    [FETCH_FAVORITES_REQUEST]: NoFields;
    [FETCH_FAVORITES_SUCCESS]: Success<{ data: FavoriteAnswer[] }>;
    [FETCH_FAVORITES_FAILURE]: Failure;
    [FETCH_FAVORITES_DONE]: NoFields;
    [ADD_FAVORITE_REQUEST]: { payload: AddPayload } & Thanks;
    [ADD_FAVORITE_SUCCESS]: Success & { payload: AddPayload };
    [ADD_FAVORITE_FAILURE]: Failure & { addFavoriteRequestPayload?: AddPayload };
    [ADD_FAVORITE_FROM_URL_REQUEST]: { payload: PagePayload } & Thanks;
    [ADD_FAVORITE_FROM_URL_SUCCESS]: Success<{ data: ProductFavoriteAnswer }>;
    [ADD_FAVORITE_FROM_URL_FAILURE]: Failure;
    [ADD_PRODUCT_FAVORITE_CACHE]: {
      payload: { id: Id; favorite: FavoriteRecord; type: typeof PRODUCT_FAVORITE };
    };
    [CLEAR_ADD_FAVORITE_FAILURE]: NoFields;
    [REMOVE_FAVORITE_REQUEST]: Removal;
    [REMOVE_FAVORITE_CACHE]: Removal;
    [REMOVE_FAVORITE_SUCCESS]: Success & Removal;
    [REMOVE_FAVORITE_FAILURE]: Failure & { favorite?: FavoriteRecord };
    [LOAD_FAVORITES_NOTIFICATION_STATE]: NoFields;
    [UPDATE_SHOW_FAVORITES_INTRO_TOOLTIP]: { showFavoritesIntroTooltip: boolean };
    [UPDATE_SHOW_FAVORITES_BROWSER_TOOLTIP]: { showFavoritesBrowserTooltip: boolean };
    [UPDATE_SHOW_FAVORITES_BUDGETING_TOOLTIP]: { showFavoritesBudgetingTooltip: boolean };
    [UPDATE_SHOW_FAVORITES_IN_BUDGETING_MODE]: { showFavoritesInBudgetingMode: boolean };
  }
}

export const fetchFavoritesRequest = () => action(FETCH_FAVORITES_REQUEST);

export const addFavoriteRequest = <Entity extends { id: Id }>(
  entity: Entity,
  type: FavoriteKind,
  thanks?: Thanks['thanks'],
) => action(ADD_FAVORITE_REQUEST, { payload: { id: entity.id, type, entity }, thanks });

/** `content` is the page's HTML, gzipped and in Base64. */
export const addFavoriteFromUrlRequest = (
  shopId: Id,
  type: FavoriteKind,
  url: string,
  content: string | null = null,
  thanks?: Thanks['thanks'],
) =>
  action(ADD_FAVORITE_FROM_URL_REQUEST, {
    payload: { type, shopId, url, ...(content ? { html: { content, compression: 'gzip' } } : {}) },
    thanks,
  });

export const addProductFavoriteCache = (favorite: FavoriteRecord) =>
  action(ADD_PRODUCT_FAVORITE_CACHE, {
    payload: { id: favorite.entity.id, favorite, type: PRODUCT_FAVORITE },
  });

export const clearAddFavoriteFailure = () => action(CLEAR_ADD_FAVORITE_FAILURE);

export const removeFavoriteRequest = (favorite: FavoriteRecord, inAppBrowser = false) =>
  action(REMOVE_FAVORITE_REQUEST, { favorite, inAppBrowser });

export const removeFavoriteCache = (favorite: FavoriteRecord, inAppBrowser = false) =>
  action(REMOVE_FAVORITE_CACHE, { favorite, inAppBrowser });

export const loadFavoritesNotificationState = () => action(LOAD_FAVORITES_NOTIFICATION_STATE);

export const updateShowFavoritesIntroTooltip = (show: boolean) =>
  action(UPDATE_SHOW_FAVORITES_INTRO_TOOLTIP, { showFavoritesIntroTooltip: show });

export const updateShowFavoritesBrowserTooltip = (show: boolean) =>
  action(UPDATE_SHOW_FAVORITES_BROWSER_TOOLTIP, { showFavoritesBrowserTooltip: show });

export const updateShowFavoritesBudgetingTooltip = (show: boolean) =>
  action(UPDATE_SHOW_FAVORITES_BUDGETING_TOOLTIP, { showFavoritesBudgetingTooltip: show });

export const updateShowFavoritesInBudgetingMode = (isOn: boolean) =>
  action(UPDATE_SHOW_FAVORITES_IN_BUDGETING_MODE, { showFavoritesInBudgetingMode: isOn });
