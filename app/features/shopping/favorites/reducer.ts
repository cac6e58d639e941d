import type { AppAction } from '#/core/state/actions';
import * as actions from './actions';
import { extractAddFavoriteErrorMessage } from './extractAddFavoriteErrorMessage';
import {
  fetchFavoritesStateFromResponse,
  getKeyOfFavorite,
  productFavoriteFromResponse,
} from './fromResponse';
import type { FavoriteAnswer, FavoriteRecord, FavoritesState, Press } from './types';

const INITIAL_STATE: FavoritesState = {
  isFetching: false,
  hasDoneFirstFetch: false,
  favorites: {},
  pressed: [],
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

const withPress = (state: FavoritesState, press: Press): FavoritesState => ({
  ...state,
  pressed: [...state.pressed, press],
});

const withoutPress = (state: FavoritesState, press?: Press): FavoritesState => ({
  ...state,
  pressed: state.pressed.filter(each => each !== press),
});

/** A failure undoes no other press of the heart, nor anything of who signed in since. */
const isLastPress = ({ pressed }: FavoritesState, press: Press) =>
  pressed.filter(each => getKeyOfFavorite(each) === getKeyOfFavorite(press)).at(-1) === press;

/** The back-end may not know yet of what was pressed: there the map is right. */
const listFrom = ({ favorites, pressed }: FavoritesState, items: readonly FavoriteAnswer[]) => {
  const list = fetchFavoritesStateFromResponse(items);
  for (const key of pressed.map(getKeyOfFavorite)) {
    if (key in favorites) list[key] ??= favorites[key];
    else delete list[key];
  }
  return list;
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
        favorites: listFrom(state, action.data.data),
      };
    case actions.FETCH_FAVORITES_FAILURE:
      return { ...state, isFetching: false };
    case actions.FETCH_FAVORITES_DONE:
      return { ...state, hasDoneFirstFetch: true };
    case actions.ADD_FAVORITE_REQUEST: {
      const { type, id } = action.payload;
      const favorite = { type, createdAt: new Date().toISOString(), entity: { id } };
      return withPress(withFavorite(state, favorite), action.payload);
    }
    case actions.ADD_FAVORITE_SUCCESS:
      return withoutPress(state, action.payload);
    case actions.ADD_PRODUCT_FAVORITE_CACHE:
      return withFavorite(state, action.payload.favorite);
    case actions.ADD_FAVORITE_FAILURE: {
      const asked = action.addFavoriteRequestPayload;
      const undone =
        asked && isLastPress(state, asked)
          ? withoutFavorite(state, getKeyOfFavorite(asked))
          : state;
      return withAddError(withoutPress(undone, asked), action.error);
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
      return withPress(withoutFavorite(state, getKeyOfFavorite(action.favorite)), action.favorite);
    case actions.REMOVE_FAVORITE_CACHE:
      return withoutFavorite(state, getKeyOfFavorite(action.favorite));
    case actions.REMOVE_FAVORITE_SUCCESS:
      return withoutPress(state, action.favorite);
    case actions.REMOVE_FAVORITE_FAILURE: {
      const { favorite } = action;
      const undone =
        favorite && isLastPress(state, favorite) ? withFavorite(state, favorite) : state;
      return withoutPress(undone, favorite);
    }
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
