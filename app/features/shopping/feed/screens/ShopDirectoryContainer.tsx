import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';

import { withProfiler } from '#/core/analytics/withProfiler';
import {
  getShopDirectoryInStoreEnabled,
  getShopFeedForAuthEnabled,
} from '#/core/featureFlags/selectors';
import { isIOS } from '#/core/helpers/platform';
import type { ScreenProps } from '#/core/navigation/lazyScreen';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { getIsGuestModeActive } from '#/features/comingIn/auth/selectors';
import { getIsGuest } from '#/features/service/device/selectors';
import { storeStackDidMount, storeStackDidUnmount } from '#/features/shopping/stores/actions';
import { requestAtTracking } from '#/platform/services/partnerSdks';
import { Feed } from '../components/Feed';
import { ShopFeedListContainer } from '../olderList/ShopFeedListContainer';

interface Props extends Pick<ScreenProps, 'navigation'> {
  /** A link gives it as text. */
  inStore?: boolean | string;
  /** Tells one opening of a link from the next. */
  timestamp?: Date;
}

/** After a reset of the navigation, the old shop leaves only when the new one already stands. */
let standingShops = 0;

/** Links wait for the shop before they open. */
const useAnnounceShop = () => {
  const dispatch = useAppDispatch();
  useEffect(() => {
    standingShops += 1;
    dispatch(storeStackDidMount());
    return () => {
      standingShops -= 1;
      if (standingShops === 0) dispatch(storeStackDidUnmount());
    };
  }, [dispatch]);
};

const ShopDirectory = ({ navigation, inStore = false, timestamp }: Props) => {
  const isGuest = useAppSelector(getIsGuest);
  const isGuestModeActive = useAppSelector(getIsGuestModeActive);
  const hasFeed = useAppSelector(getShopFeedForAuthEnabled);
  const isInStoreEnabled = useAppSelector(getShopDirectoryInStoreEnabled);
  const isFocused = useIsFocused();
  useAnnounceShop();

  useEffect(() => {
    if (isIOS && !isGuest) requestAtTracking();
  }, [isGuest]);

  const opensLocations = String(inStore) === 'true' && isInStoreEnabled && !isGuest && isFocused;
  useEffect(() => {
    if (!opensLocations) return;
    navigation.setParams({ inStore: false, timestamp: undefined });
    NavigationService.navigate('storeLocationsModal');
  }, [opensLocations, timestamp, navigation]);

  return isGuestModeActive || hasFeed ? <Feed /> : <ShopFeedListContainer />;
};

export const ShopDirectoryContainer = withProfiler(ShopDirectory, 'ShopDirectoryContainer');
