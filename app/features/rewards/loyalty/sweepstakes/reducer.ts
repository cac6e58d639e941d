import { makeGetActionError } from '#/core/errors/errorMessages';
import type { AppAction } from '#/core/state/actions';
import * as types from './actions';
import type { SweepstakesAnswer, SweepstakesState } from './types';

const NO_ERROR = { errorKey: null, errorMessage: null };
const NOT_ENTERED = { sweepstakesOptIn: false, isDuplicateEntry: false, isOptedIn: false };

const initialState: SweepstakesState = {
  ...NO_ERROR,
  ...NOT_ENTERED,
  sweepstakesId: null,
  isFetching: false,
  nuvraOptIn: false,
  isOptedInSixtyDayQuest: false,
  optInDate: null,
};

const getActionError = makeGetActionError('sweepstakes');

/** What was learnt of one sweepstakes says nothing of the next. */
const turnTo = (
  state: SweepstakesState,
  { sweepstakesId }: Pick<SweepstakesState, 'sweepstakesId'>,
) => ({
  ...state,
  ...(state.sweepstakesId !== sweepstakesId && NOT_ENTERED),
  ...NO_ERROR,
  sweepstakesId,
  isFetching: false,
});

/** The actions of the quest's entry carry no id. */
const QUEST = { sweepstakesId: null };

const answered = (
  state: SweepstakesState,
  action: { sweepstakesId: string; data: SweepstakesAnswer },
) => ({
  ...turnTo(state, action),
  sweepstakesOptIn: action.data.sweepstakesOptIn,
  nuvraOptIn: action.data.nuvraOptIn,
});

export const sweepstakes = (
  state: SweepstakesState | undefined = initialState,
  action: AppAction,
): SweepstakesState => {
  switch (action.type) {
    case types.GET_SWEEPSTAKES_ID_STATUS_REQUEST:
    case types.SWEEPSTAKES_OPT_IN_REQUEST:
      return { ...turnTo(state, action), isFetching: true };
    case types.GET_SWEEPSTAKES_ID_STATUS_SUCCESS:
      return { ...answered(state, action), isDuplicateEntry: action.data.sweepstakesOptIn };
    case types.QUEST_SWEEPSTAKES_STATUS_SUCCESS:
      return {
        ...answered(state, action),
        isDuplicateEntry: action.data.sweepstakesOptIn,
        isOptedInSixtyDayQuest: action.data.sweepstakesOptIn,
        optInDate: action.data.optInDate,
      };
    case types.SWEEPSTAKES_OPT_IN_SUCCESS:
      return {
        ...answered(state, action),
        // Also where the entry had to be looked up.
        isDuplicateEntry: false,
        isOptedIn: action.data.sweepstakesOptIn,
      };
    case types.GET_SWEEPSTAKES_ID_STATUS_FAILURE:
    case types.SWEEPSTAKES_OPT_IN_FAILURE:
      return { ...turnTo(state, action), ...getActionError(action) };
    case types.SIXTY_DAY_QUEST_SWEEPSTAKES_OPT_IN_REQUEST:
      return { ...turnTo(state, QUEST), isFetching: true };
    case types.SIXTY_DAY_QUEST_SWEEPSTAKES_OPT_IN_SUCCESS:
      return {
        ...turnTo(state, QUEST),
        isOptedInSixtyDayQuest: action.data.sweepstakesOptIn,
        optInDate: action.data.optInDate,
      };
    case types.SIXTY_DAY_QUEST_SWEEPSTAKES_OPT_IN_FAILURE:
      return { ...turnTo(state, QUEST), ...getActionError(action) };
    default:
      return state;
  }
};
