import type { AppAction } from '#/core/state/actions';
import { SET_CURRENT_SNACK_BAR } from './actions';
import type { SnackBarConfig } from './types';

interface SnackBarState {
  currentSnackBar: SnackBarConfig | null;
}

const INITIAL_STATE: SnackBarState = { currentSnackBar: null };

export const snackBarReducer = (
  state: SnackBarState | undefined = INITIAL_STATE,
  action: AppAction,
): SnackBarState =>
  action.type === SET_CURRENT_SNACK_BAR ? { ...state, currentSnackBar: action.snackBar } : state;
