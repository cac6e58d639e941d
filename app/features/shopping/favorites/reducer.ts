import type { AppAction } from '#/core/state/actions';
import * as actions from './actions';
import { getFavoriteIndexKey } from './constants';
import { extractAddFavoriteErrorMessage } from './extractAddFavoriteErrorMessage';
import {
  fetchFavoritesStateFromResponse,
  getKeyOfFavorite,
  productFavoriteFromResponse,
} from './fromResponse';
import type { FavoriteRecord, FavoritesState } from './types';

const INITIAL_STATE: FavoritesState = {
  isFetching: false,
  favorites: {},
  addFavoriteRequestError: null,
  favoritesIntroTooltipVisible: true,
  favoritesBrowserTooltipVisible: true,
  isFavoritesInBudgetingMode: false,
  favoritesBudgetingTooltipVisible: true,
};

const withFavorite = (state: FavoritesState, favorite: FavoriteRecord): FavoritesState => ({
  ...state,
  favorites: { ...state.favorites, [getKeyOfFavorite(favorite)]: favorite },
});

const withoutFavorite = (state: FavoritesState, key: string): FavoritesState => {
  const { [key]: _removed, ...favorites } = state.favorites;
  return { ...state, favorites };
};

const withAddError = (state: FavoritesState, error: unknown): FavoritesState => ({
  ...state,
  addFavoriteRequestError: { message: extractAddFavoriteErrorMessage(error) },
});

/** Adding and removing change the map when they are asked for; a failure undoes them. */
export const favoritesReducer = (
  state: FavoritesState | undefined = INITIAL_STATE,
  action: AppAction,
): FavoritesState => {
  switch (action.type) {
    case actions.FETCH_FAVORITES_REQUEST:
    case actions.ADD_FAVORITE_FROM_URL_REQUEST:
      return { ...state, isFetching: true };
    case actions.FETCH_FAVORITES_SUCCESS:
      return {
        ...state,
        isFetching: false,
        favorites: fetchFavoritesStateFromResponse(action.data.data),
      };
    case actions.FETCH_FAVORITES_FAILURE:
      return { ...state, isFetching: false };
    case actions.ADD_FAVORITE_REQUEST: {
      const { type, id } = action.payload;
      return withFavorite(state, { type, createdAt: new Date().toISOString(), entity: { id } });
    }
    case actions.ADD_PRODUCT_FAVORITE_CACHE:
      return withFavorite(state, action.payload.favorite);
    case actions.ADD_FAVORITE_FAILURE: {
      const asked = action.addFavoriteRequestPayload;
      const undone = asked
        ? withoutFavorite(state, getFavoriteIndexKey(asked.type, asked.id))
        : state;
      return withAddError(undone, action.error);
    }
    case actions.CLEAR_ADD_FAVORITE_FAILURE:
      return { ...state, addFavoriteRequestError: null };
    case actions.ADD_FAVORITE_FROM_URL_SUCCESS:
      return {
        ...withFavorite(state, productFavoriteFromResponse(action.data.data)),
        isFetching: false,
      };
    case actions.ADD_FAVORITE_FROM_URL_FAILURE:
      return { ...withAddError(state, action.error), isFetching: false };
    case actions.REMOVE_FAVORITE_REQUEST:
    case actions.REMOVE_FAVORITE_CACHE:
      return withoutFavorite(state, getKeyOfFavorite(action.favorite));
    case actions.REMOVE_FAVORITE_FAILURE:
      return action.favorite ? withFavorite(state, action.favorite) : state;
    case actions.UPDATE_SHOW_FAVORITES_BROWSER_TOOLTIP:
      return { ...state, favoritesBrowserTooltipVisible: action.showFavoritesBrowserTooltip };
    case actions.UPDATE_SHOW_FAVORITES_INTRO_TOOLTIP:
      return { ...state, favoritesIntroTooltipVisible: action.showFavoritesIntroTooltip };
    case actions.UPDATE_SHOW_FAVORITES_BUDGETING_TOOLTIP:
      return { ...state, favoritesBudgetingTooltipVisible: action.showFavoritesBudgetingTooltip };
    case actions.UPDATE_SHOW_FAVORITES_IN_BUDGETING_MODE:
      return { ...state, isFavoritesInBudgetingMode: action.showFavoritesInBudgetingMode };
    default:
      return state;
  }
};
