/*
 * Returns a callback that logs how a place was chosen, with the card's state as of the last
 * render. The caller decides when to call it.
 */
import { amplitudeClient } from '../../analytics/facade';
import { getIsLumoraCardAdded } from '../../lumoraCard/selectors';
import { useAppSelector } from '../../state/hooks';

export const useLogPlaceChoice = (type: 'search' | 'current' | 'recent') => {
  const isInStoreSetup = useAppSelector(getIsLumoraCardAdded);
  return () =>
    amplitudeClient.logEventWithProps('Card - Search Location - Click', { isInStoreSetup, type });
};
