import AsyncStorage from '@react-native-async-storage/async-storage';

import { LAST_USER_EMAIL } from '#/core/constants/storageKeys';
import { asApiError } from '#/core/errors/asApiError';
import { resetToLaunchRoute } from '#/core/navigation/actions';
import { NavigationService } from '#/core/navigation/NavigationService';
import { call, put } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { USER_EMAIL_SET } from '#/features/comingIn/auth/actions';
import { clearRegistrationId } from '#/features/comingIn/auth/credentialStorage';
import { recordError } from '#/platform/measuring/crashLog';

/** The back-end forgets a sign-up once its account stands. To a code it may say the same because that is wrong. */
export const isSignUpUnknown = (failure: unknown) => asApiError(failure).error === 404;

/** No code helps any more, now or at the next start. */
export function* leaveForLogIn(): Saga {
  clearRegistrationId().catch(recordError);
  const userEmail = yield* call(() => AsyncStorage.getItem(LAST_USER_EMAIL));
  yield* put({ type: USER_EMAIL_SET, userEmail });
  yield* call(NavigationService.dispatch, resetToLaunchRoute('login'));
}
