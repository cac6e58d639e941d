import { defaultError, getError } from '#/core/errors/errorMessages';
import { t } from '#/core/i18n/I18n';
import type { AppAction } from '#/core/state/actions';
import { GET_FEED_FAILURE, GET_FEED_REQUEST, GET_FEED_SUCCESS, RESET_FEED } from './actions';
import type { FeedState } from './types';

const initialState: FeedState = {
  isFetching: false,
  feed: [],
  feedCurrentPage: 0,
  isFeedFullyPaginated: false,
  errorMessage: null,
  errorKey: null,
};

const getMessages = () => ({ [GET_FEED_FAILURE]: { [defaultError]: t('errors.default2') } });

export const feed = (state: FeedState | undefined = initialState, action: AppAction): FeedState => {
  switch (action.type) {
    case GET_FEED_REQUEST:
      return { ...state, isFetching: true, errorMessage: null, errorKey: null };
    case GET_FEED_SUCCESS:
      return {
        ...state,
        isFetching: false,
        feed: Array.isArray(action.data) ? [...state.feed, ...action.data] : state.feed,
        feedCurrentPage: 0,
        isFeedFullyPaginated: true,
      };
    case GET_FEED_FAILURE:
      return { ...state, isFetching: false, ...getError(getMessages(), action) };
    case RESET_FEED:
      return initialState;
    default:
      return state;
  }
};
