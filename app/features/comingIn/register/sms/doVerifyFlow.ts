import { getRegistrationRedesignV1Enabled } from '#/core/featureFlags/selectors';
import { GO_BACK, resetToRegisterRoute } from '#/core/navigation/actions';
import { NavigationService } from '#/core/navigation/NavigationService';
import type { Action } from '#/core/state/actions';
import { ask, put, select, takeAnybodys } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { clearAllTokens } from '#/features/comingIn/auth/credentialStorage';
import {
  postAuthFlow,
  PRELOAD_FAILURE,
  PRELOAD_REQUEST,
  PRELOAD_SUCCESS,
} from '#/features/comingIn/launch/actions';
import { registerNextStep, VERIFY_ERROR, type VERIFY_REQUIRED, VERIFY_SUCCESS } from '../actions';
import { getIsFetching } from '../selectors';
import { showProfileStep } from '../showProfileStep';
import { SMS_STEP } from '../steps';

function* showSmsStep(fromLaunch: boolean): Saga {
  const params = { isLaunchVerification: true };
  if (yield* select(getRegistrationRedesignV1Enabled)) yield* put(registerNextStep(SMS_STEP));
  else if (fromLaunch) NavigationService.dispatch(resetToRegisterRoute('verify', params));
  else NavigationService.navigate('verify', params);
}

/** False when the consumer backs out. */
function* isCodeAccepted(): Saga<boolean> {
  while (true) {
    const outcome = yield* takeAnybodys([VERIFY_SUCCESS, GO_BACK]);
    if (outcome.type === VERIFY_SUCCESS) return true;
    if (outcome.key === 'verify') break;
  }
  NavigationService.goBack();
  // A code that is on its way may still make the account.
  if (!(yield* select(getIsFetching))) return false;
  const { type } = yield* takeAnybodys([VERIFY_SUCCESS, VERIFY_ERROR]);
  return type === VERIFY_SUCCESS;
}

/** From the SMS step to the profile step. */
export function* doVerifyFlow({ fromLaunch }: Action<typeof VERIFY_REQUIRED>): Saga {
  yield* showSmsStep(fromLaunch);
  if (!(yield* isCodeAccepted())) {
    void clearAllTokens();
    return;
  }
  const { type } = yield* ask({ type: PRELOAD_REQUEST, onRegister: true }, [
    PRELOAD_SUCCESS,
    PRELOAD_FAILURE,
  ]);
  // The sequence after a login tries once more, and knows where a failure leads.
  if (type === PRELOAD_FAILURE) yield* put(postAuthFlow());
  else yield* showProfileStep();
}
