import { getRegistrationRedesignV1Enabled } from '#/core/featureFlags/selectors';
import { GO_BACK, resetToRegisterRoute } from '#/core/navigation/actions';
import { NavigationService } from '#/core/navigation/NavigationService';
import type { Action } from '#/core/state/actions';
import { put, select, take } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { clearAllTokens } from '#/features/comingIn/auth/credentialStorage';
import { registerNextStep, type VERIFY_REQUIRED } from '../actions';
import { SMS_STEP } from '../steps';

function* showSmsStep(fromLaunch: boolean): Saga {
  const params = { isLaunchVerification: true };
  if (yield* select(getRegistrationRedesignV1Enabled)) yield* put(registerNextStep(SMS_STEP));
  else if (fromLaunch) NavigationService.dispatch(resetToRegisterRoute('verify', params));
  else NavigationService.navigate('verify', params);
}

/** The SMS step, until the consumer backs out. A code that is on its way may still make the account. */
export function* doVerifyFlow({ fromLaunch }: Action<typeof VERIFY_REQUIRED>): Saga {
  yield* showSmsStep(fromLaunch);
  while ((yield* take(GO_BACK)).key !== 'verify');
  NavigationService.goBack();
  void clearAllTokens();
}
