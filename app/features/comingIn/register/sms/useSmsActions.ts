import { useRef } from 'react';

import { amplitudeClient } from '#/core/analytics/facade';
import { useAppSelector, useAppStore } from '#/core/state/hooks';
import { resendVerifyCode, verify } from '../actions';
import { getIsFetching, getRegistrationId } from '../selectors';

/** What both generations of the SMS step send. */
export const useSmsActions = () => {
  const store = useAppStore();
  const lastCode = useRef('');
  const registrationId = useAppSelector(getRegistrationId) ?? '';
  return {
    check: (code: string) => {
      const isOnItsWay = code === lastCode.current && getIsFetching(store.getState());
      if (isOnItsWay) return;
      lastCode.current = code;
      store.dispatch(verify(registrationId, code));
    },
    /** Without a wait: the back-end limits how many codes it sends. */
    resend: () => {
      store.dispatch(resendVerifyCode(registrationId));
      amplitudeClient.logEventWithProps('Onboarding - ResendSMS - Clicked', {
        category: 'onboarding',
      });
    },
  };
};
