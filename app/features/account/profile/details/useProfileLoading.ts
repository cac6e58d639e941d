import { useLayoutEffect } from 'react';

import { get2FAWillCheckGlobalSMSStatusEnabled } from '#/core/featureFlags/selectors';
import { afterInteractions } from '#/core/helpers/afterInteractions';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import {
  clearUpdateFinished,
  fetchConsumer,
  fetchConsumerDeliveryAddresses,
  getDeactivateConsumerEligibility,
} from '#/features/account/consumer/actions';
import { getIsFetching, getProfile } from '#/features/account/consumer/selectors';
import { fetchSMSStatus } from '#/features/comingIn/smsAvailability/actions';

/** Asks for what the details need, before their rows can flash. Tells whether they are loading. */
export const useProfileLoading = () => {
  const dispatch = useAppDispatch();
  const checksSms = useAppSelector(get2FAWillCheckGlobalSMSStatusEnabled);
  const profile = useAppSelector(getProfile);

  useLayoutEffect(() => {
    dispatch(getDeactivateConsumerEligibility());
    if (checksSms) dispatch(fetchSMSStatus());
  }, [dispatch, checksSms]);

  useLayoutEffect(() => {
    dispatch(fetchConsumerDeliveryAddresses());
  }, [dispatch]);

  useLayoutEffect(() => {
    dispatch(clearUpdateFinished());
    return profile ? undefined : afterInteractions(() => dispatch(fetchConsumer()));
  }, [dispatch, profile]);

  return useAppSelector(getIsFetching) || !profile;
};
