import AsyncStorage from '@react-native-async-storage/async-storage';
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';

import { HAS_SHOWN_IN_STORE_SERVICES_BOTTOM_SHEET } from '#/core/constants/storageKeys';
import { getInStoreServicesEnabled } from '#/core/featureFlags/selectors';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useAppSelector } from '#/core/state/hooks';
import { useIsLoading } from '#/core/state/loading/useIsLoading';
import { INITIATE_USER_LOCATION_FLOW } from '#/features/inStore/locations/actions';
import { captureException } from '#/platform/measuring/crashReporting';

/** Announces the services once on this phone, over the tab alone: never over a checkout that was opened meanwhile. */
export const useServicesSheet = (areStoresLoading: boolean) => {
  const isFocused = useIsFocused();
  // Looking for the consumer may open a sheet of its own, also where the stores are known already.
  const isLocating = useIsLoading(INITIATE_USER_LOCATION_FLOW);
  const isDue =
    useAppSelector(getInStoreServicesEnabled) && isFocused && !areStoresLoading && !isLocating;
  // Where the mark can't be stored, closing the sheet would open it again.
  const hasOpened = useRef(false);

  useEffect(() => {
    if (!isDue || hasOpened.current) return undefined;
    let isCurrent = true;
    const openUnlessShown = async () => {
      if ((await AsyncStorage.getItem(HAS_SHOWN_IN_STORE_SERVICES_BOTTOM_SHEET)) || !isCurrent)
        return;
      hasOpened.current = true;
      NavigationService.navigate('lumoraCardServicesBottomSheet');
    };
    openUnlessShown().catch(captureException);
    return () => {
      isCurrent = false;
    };
  }, [isDue]);
};
