import type { AppAction } from '#/core/state/actions';
import { IS_ALERT_PRESENT } from './actions';

interface ForceUpgradeState {
  /** Whether an upgrade alert counts as being on screen. */
  isAlertPresent: boolean;
}

const initialState: ForceUpgradeState = { isAlertPresent: false };

export const forceUpgradeReducer = (
  state: ForceUpgradeState | undefined = initialState,
  action: AppAction,
): ForceUpgradeState =>
  action.type === IS_ALERT_PRESENT ? { ...state, isAlertPresent: action.isAlertPresent } : state;
