/*
 * Lays out the merchant page for a store that is already loaded. One hook supplies the main and
 * other locations, a second turns them into press handlers, and both depend on whether services
 * mode is on. The same loading flag goes to the header, the lists and the bottom bar, so they
 * switch out of loading together. Opening the page also requests the card if there is none yet.
 */
import { useEffect } from 'react';
import { ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { analyticsEventNames } from '#/core/analytics/eventNames';
import { amplitudeClient } from '#/core/analytics/facade';
import { LMLoadFailure } from '#/core/sharedComponents/containers/LMLoadFailure';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { LoyaltyInStoreOffersSection } from '#/features/rewards/loyalty/inStore/LoyaltyInStoreOffersSection';
import type { StoreRecord } from '#/features/shopping/stores/types';
import { getLumoraCardRoutine } from '../../actions';
import { getLumoraCardToken } from '../../selectors';
import { NoNearbyStore } from '../nearby/NoNearbyStore';
import { MerchantBottomBar } from './MerchantBottomBar';
import { MerchantHeader } from './MerchantHeader';
import { MerchantOfferTile } from './MerchantOfferTile';
import { StoreGoogleInfoList } from './StoreGoogleInfoList';
import { StoreLocationList } from './StoreLocationList';
import { useMerchantLocations } from './useMerchantLocations';
import { useMerchantPresses } from './useMerchantPresses';
import { useServicesMode } from './useServicesMode';

interface Props {
  store: StoreRecord;
  collectionKey?: string;
}

/**
 * A retry function means that loading can be tried again, so the failure screen is shown; without
 * one there are simply no shops nearby.
 */
const NoShops = ({ retry }: { retry?: () => void }) =>
  retry ? <LMLoadFailure onRetry={retry} /> : <NoNearbyStore />;

export const LumoraCardInStoreMerchantPassObject = ({ store, collectionKey }: Props) => {
  const dispatch = useAppDispatch();
  const { bottom } = useSafeAreaInsets();
  const hasCard = Boolean(useAppSelector(getLumoraCardToken));
  const isServicesMode = useServicesMode(store.hasServices);

  // Asks for the card only while no token is held, and without showing an error on failure. When
  // the token arrives the effect runs again and does nothing. A failed request leaves hasCard
  // false, so this effect does not repeat it.
  useEffect(() => {
    if (!hasCard) dispatch(getLumoraCardRoutine.trigger({ showErrorOnFailure: false }));
  }, [dispatch, hasCard]);

  // Logs the view when services mode is on at mount or turns on later; other renders do not log it
  // again.
  useEffect(() => {
    if (isServicesMode)
      amplitudeClient.logEvent(analyticsEventNames.IN_STORE_SERVICES_PROFILE_VIEWED);
  }, [isServicesMode]);

  // An empty collection key falls back to the store id as well, because of || instead of ??.
  const { mainLocation, otherLocations, isLoading, retry } = useMerchantLocations(
    store,
    collectionKey || store.id,
    isServicesMode,
  );
  // The location handler is taken out for the two lists, and the remaining handlers are spread
  // into the header. The address is undefined until a main location is known.
  const { onLocationPressed, ...buttons } = useMerchantPresses(
    store,
    mainLocation?.fullAddress,
    isServicesMode,
  );

  // In services mode the scroll content has no bottom padding, because the bar below it adds the
  // safe area inset itself. With an inset of 34 the content gets 34 without the bar and 0 with it.
  // The notice about missing shops appears only after loading, when there is neither a main
  // location nor any other.
  return (
    <View style={[s.flx_i, s.bg_white]}>
      <ScrollView
        contentContainerStyle={{ paddingBottom: isServicesMode ? 0 : bottom }}
        showsVerticalScrollIndicator={false}
      >
        <MerchantHeader
          {...buttons}
          hasServices={store.hasServices}
          isLoading={isLoading}
          logo={store.logo}
          name={store.name}
          selectLocationsOnly={store.selectLocationsOnly}
          storeId={store.id}
          storeUrl={store.storeUrl}
        />
        {store.offerInStore ? (
          <MerchantOfferTile fullAddress={mainLocation?.fullAddress} store={store} />
        ) : null}
        <StoreGoogleInfoList
          hasServices={store.hasServices}
          id={store.id}
          isLoading={isLoading}
          location={mainLocation}
          name={store.name}
          onLocationPressed={onLocationPressed}
        />
        {isLoading || mainLocation || otherLocations.length > 0 ? null : <NoShops retry={retry} />}
        {mainLocation && !isLoading ? (
          <LoyaltyInStoreOffersSection
            screenContext="in-store-merchant"
            merchantId={store.merchantId ?? 0}
          />
        ) : null}
        <StoreLocationList
          isLoading={isLoading}
          name={store.name}
          onLocationPressed={onLocationPressed}
          selectLocationsOnly={store.selectLocationsOnly}
          stores={otherLocations}
        />
      </ScrollView>
      {isServicesMode ? (
        <MerchantBottomBar isLoading={isLoading} onPayPressed={buttons.onPayInStorePressed} />
      ) : null}
    </View>
  );
};
