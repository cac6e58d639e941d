import { amplitudeClient } from '#/core/analytics/facade';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { resendVerifyCode, verify } from '../actions';
import { getRegistrationId } from '../selectors';

/** What both generations of the SMS step send. */
export const useSmsActions = () => {
  const dispatch = useAppDispatch();
  const registrationId = useAppSelector(getRegistrationId) ?? '';
  return {
    check: (code: string) => void dispatch(verify(registrationId, code)),
    resend: () => {
      dispatch(resendVerifyCode(registrationId));
      amplitudeClient.logEventWithProps('Onboarding - ResendSMS - Clicked', {
        category: 'onboarding',
      });
    },
  };
};
