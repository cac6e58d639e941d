/*
 * Sends the requests behind the profile details page from layout effects, which run before the
 * screen is painted, and reports loading from the store. The effects are separate so that a change
 * of flag or profile repeats just the requests that depend on it.
 */
import { useLayoutEffect } from 'react';

import {
  clearUpdateFinished,
  fetchConsumer,
  fetchConsumerDeliveryAddresses,
  getDeactivateConsumerEligibility,
} from '../../consumer/actions';
import { getIsFetching, getProfile } from '../../consumer/selectors';
import { get2FAWillCheckGlobalSMSStatusEnabled } from '../../featureFlags/selectors';
import { afterInteractions } from '../../helpers/afterInteractions';
import { fetchSMSStatus } from '../../smsAvailability/actions';
import { useAppDispatch, useAppSelector } from '../../state/hooks';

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

  // A missing profile is fetched once interactions are over; what afterInteractions returns serves
  // as the effect's cleanup. When the profile arrives, the effect runs again without fetching.
  useLayoutEffect(() => {
    dispatch(clearUpdateFinished());
    return profile ? undefined : afterInteractions(() => dispatch(fetchConsumer()));
  }, [dispatch, profile]);

  // The missing profile counts as loading too, because on the first render the delayed fetch has
  // not begun.
  return useAppSelector(getIsFetching) || !profile;
};
