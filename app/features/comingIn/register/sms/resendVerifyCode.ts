import AsyncStorage from '@react-native-async-storage/async-storage';

import { amplitudeClient } from '#/core/analytics/facade';
import { LAST_USER_EMAIL } from '#/core/constants/storageKeys';
import { asApiError } from '#/core/errors/asApiError';
import { getRegistrationRedesignV1Enabled } from '#/core/featureFlags/selectors';
import { t } from '#/core/i18n/I18n';
import { resetToLaunchRoute } from '#/core/navigation/actions';
import { NavigationService } from '#/core/navigation/NavigationService';
import { apiEndpoints } from '#/core/requests/apiEndpoints';
import { queueSnackBar } from '#/core/sharedComponents/snackBar/actions';
import { action, type Action } from '#/core/state/actions';
import { call, put, select } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { getRegion } from '#/features/account/consumer/selectors';
import { USER_EMAIL_SET } from '#/features/comingIn/auth/actions';
import { clearRegistrationId } from '#/features/comingIn/auth/credentialStorage';
import { recordError } from '#/platform/measuring/crashLog';
import {
  RESEND_VERIFY_FAILURE,
  type RESEND_VERIFY_REQUEST,
  RESEND_VERIFY_SUCCESS,
} from '../actions';
import { toReport } from '../toReport';

/** The back-end forgets a sign-up once its account stands. A wrong code may get the same answer. */
export const isSignUpUnknown = (failure: unknown) => asApiError(failure).error === 404;

/** No code helps any more, now or at the next start. */
function* leaveForLogIn(): Saga {
  clearRegistrationId().catch(recordError);
  const userEmail = yield* call(() => AsyncStorage.getItem(LAST_USER_EMAIL));
  yield* put({ type: USER_EMAIL_SET, userEmail });
  yield* call(NavigationService.dispatch, resetToLaunchRoute('login'));
}

export function* resendVerifyCode({ registrationId }: Action<typeof RESEND_VERIFY_REQUEST>): Saga {
  try {
    const region = yield* select(getRegion);
    const isRedesigned = yield* select(getRegistrationRedesignV1Enabled);
    yield* call(apiEndpoints.doResendVerifyRequest, registrationId, region);
    yield* put(action(RESEND_VERIFY_SUCCESS));
    if (isRedesigned) {
      const message = t('register.reducer.RESEND_VERIFY_SUCCESS.successNoticeV2');
      yield* put(queueSnackBar({ message, displayType: 'DEFAULT' }));
    }
    amplitudeClient.logEvent('Auth - Resend SMS - Success');
  } catch (error) {
    amplitudeClient.logEventWithProps('Auth - Resend SMS - Failed', { error: toReport(error) });
    yield* put(action(RESEND_VERIFY_FAILURE, { error }));
    if (isSignUpUnknown(error)) yield* leaveForLogIn();
  }
}
