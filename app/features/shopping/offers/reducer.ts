/*
 * Holds the loaded offers by id, along with the progress and last error of fetching them. A
 * request clears the old error, a success merges the shaped offer into the items, and a failure
 * leaves the items alone so that a loaded offer can still be shown.
 */
import { getErrorCodeFromAction } from '#/core/errors/errorMessages';
import { t } from '#/core/i18n/I18n';
import type { AppAction } from '#/core/state/actions';
import { stateFromResponse } from '#/core/state/stateFromResponse';
import {
  GET_STORE_OFFER_FAILURE,
  GET_STORE_OFFER_REQUEST,
  GET_STORE_OFFER_SUCCESS,
} from './actions';
import { shapeOfferResponse, type StoreOfferRecord } from './shapeOfferResponse';

interface OffersState {
  isFetching: boolean;
  hasDoneFirstFetch: boolean;
  /**
   * Only the id of the latest success, not a list of everything in `items`.
   */
  fetchedIds: string[];
  items: Record<string, StoreOfferRecord>;
  errorMessage: string | null;
  errorKey: string | null;
}

const initialState: OffersState = {
  isFetching: false,
  hasDoneFirstFetch: false,
  fetchedIds: [],
  items: {},
  errorMessage: null,
  errorKey: null,
};

export const offersReducer = (
  state: OffersState | undefined = initialState,
  action: AppAction,
): OffersState => {
  switch (action.type) {
    case GET_STORE_OFFER_REQUEST:
      return { ...state, isFetching: true, errorKey: null, errorMessage: null };
    case GET_STORE_OFFER_SUCCESS: {
      const { data, included } = action.data;
      // The first included resource is taken as the offer's store; without one the merchant's
      // fields are undefined.
      const offer = shapeOfferResponse({ offer: data, store: included?.[0] });
      // The current items go in as well, so fields this answer leaves out keep their earlier
      // values.
      return {
        ...state,
        ...stateFromResponse([offer], state.items),
        isFetching: false,
        hasDoneFirstFetch: true,
        fetchedIds: [offer.id],
      };
    }
    case GET_STORE_OFFER_FAILURE:
      return {
        ...state,
        isFetching: false,
        errorKey: getErrorCodeFromAction(action),
        errorMessage: t('errors.default2'),
      };
    default:
      return state;
  }
};
