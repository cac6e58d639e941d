import { amplitudeClient } from '#/core/analytics/facade';
import { getRegistrationRedesignV1Enabled } from '#/core/featureFlags/selectors';
import { t } from '#/core/i18n/I18n';
import { apiEndpoints } from '#/core/requests/apiEndpoints';
import { queueSnackBar } from '#/core/sharedComponents/snackBar/actions';
import { action, type Action } from '#/core/state/actions';
import { call, put, select } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { getRegion } from '#/features/account/consumer/selectors';
import {
  RESEND_VERIFY_FAILURE,
  type RESEND_VERIFY_REQUEST,
  RESEND_VERIFY_SUCCESS,
} from '../actions';
import { toReport } from '../toReport';
import { isSignUpUnknown, leaveForLogIn } from './leaveForLogIn';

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
