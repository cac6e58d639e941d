/*
 * Requests another verification SMS for a registration and puts the outcome in the store. The
 * region is read first, since the request needs it. Success is also told in a snack bar when the
 * redesign is on.
 */
import { amplitudeClient } from '../../analytics/facade';
import { getRegion } from '../../consumer/selectors';
import { getRegistrationRedesignV1Enabled } from '../../featureFlags/selectors';
import { t } from '../../i18n/I18n';
import { apiEndpoints } from '../../requests/apiEndpoints';
import { queueSnackBar } from '../../sharedComponents/snackBar/actions';
import { action, type Action } from '../../state/actions';
import { call, put, select } from '../../state/effects';
import type { Saga } from '../../state/types';
import {
  RESEND_VERIFY_FAILURE,
  type RESEND_VERIFY_REQUEST,
  RESEND_VERIFY_SUCCESS,
} from '../actions';
import { toReport } from '../toReport';

export function* resendVerifyCode({ registrationId }: Action<typeof RESEND_VERIFY_REQUEST>): Saga {
  try {
    const region = yield* select(getRegion);
    // Read before the request, so a flag that changes while it runs doesn't affect this attempt.
    const isRedesigned = yield* select(getRegistrationRedesignV1Enabled);
    yield* call(apiEndpoints.doResendVerifyRequest, registrationId, region);
    // Reached only when the request didn't throw; a refusal goes straight to the catch, which puts
    // the failure with its error.
    yield* put(action(RESEND_VERIFY_SUCCESS));
    if (isRedesigned) {
      const message = t('register.reducer.RESEND_VERIFY_SUCCESS.successNoticeV2');
      yield* put(queueSnackBar({ message, displayType: 'DEFAULT' }));
    }
    amplitudeClient.logEvent('Auth - Resend SMS - Success');
  } catch (error) {
    amplitudeClient.logEventWithProps('Auth - Resend SMS - Failed', { error: toReport(error) });
    yield* put(action(RESEND_VERIFY_FAILURE, { error }));
  }
}
