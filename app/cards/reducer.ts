import type { AppAction } from '../state/actions';
import { FETCH_CARDS_CONFIGURATION_SUCCESS } from './actions';
import type { CardsSliceState } from './types';

const initialState: CardsSliceState = { configuration: [], newCard: {} };

export const cards = (
  state: CardsSliceState | undefined = initialState,
  action: AppAction,
): CardsSliceState =>
  action.type === FETCH_CARDS_CONFIGURATION_SUCCESS
    ? { ...state, configuration: action.data }
    : state;
