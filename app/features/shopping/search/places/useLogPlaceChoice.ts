import { amplitudeClient } from '#/core/analytics/facade';
import { useAppSelector } from '#/core/state/hooks';
import { getIsLumoraCardAdded } from '#/features/inStore/lumoraCard/selectors';

export const useLogPlaceChoice = (type: 'search' | 'current' | 'recent') => {
  const isInStoreSetup = useAppSelector(getIsLumoraCardAdded);
  return () =>
    amplitudeClient.logEventWithProps('Card - Search Location - Click', { isInStoreSetup, type });
};
