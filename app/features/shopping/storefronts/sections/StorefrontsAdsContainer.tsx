/*
 * Shows the ads of one slot on a storefront as a skinny carousel, and leads a pressed ad to its
 * store. Mounting it requests the store's ads; the answer reaches it through the selector, which
 * drops events that the filters reject or that have nothing to show. A press reports the click and
 * then opens the store with the ad's ids and place.
 */
import { useEffect } from 'react';
import { View } from 'react-native';
import { shallowEqual } from 'react-redux';

import { asText } from '#/core/helpers/foreignValues';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { s, sizes } from '#/core/styles/tachyons';
import { hasSomethingToShow } from '#/features/shopping/ads/adKinds';
import { SimpleBanner } from '#/features/shopping/ads/banners/SimpleBanner';
import { SKINNY_HEIGHT } from '#/features/shopping/ads/components/geometry';
import { SkinnyCarousel } from '#/features/shopping/ads/components/SkinnyCarousel';
import { filterEvents } from '#/features/shopping/ads/filterEvents';
import { adIdsOf, fireImpression } from '#/features/shopping/ads/tracking';
import type { AdEventRecord } from '#/features/shopping/ads/types';
import { fetchStoreFrontAds } from '../actions';
import { openStore } from '../openStore';
import { getAdsOfStore } from '../selectors';
import type { StorefrontStore, StorefrontVisit } from '../types';

interface Props {
  slotName: string;
  storeId: string;
  store?: StorefrontStore;
  visit: StorefrontVisit;
}

export const StorefrontsAdsContainer = ({ slotName, storeId, store, visit }: Props) => {
  const dispatch = useAppDispatch();
  // filter builds a new array at each run, so the default comparison by reference would redraw
  // after every state change. shallowEqual compares the events one by one instead.
  const events = useAppSelector(
    state =>
      filterEvents(state, getAdsOfStore(state, storeId, slotName)).filter(hasSomethingToShow),
    shallowEqual,
  );
  useEffect(() => {
    dispatch(fetchStoreFrontAds(storeId));
  }, [dispatch, storeId]);
  // This must stay below the hooks: the effect above is what requests the ads, and React needs the
  // same hooks to run in each drawing.
  if (events.length === 0) return null;

  // Without a store nothing is reported or opened. Otherwise the ad's clickUrl takes the place of
  // storeUrl in a copy, so the store record itself is unchanged.
  const onAdEventSelected = (event: AdEventRecord, position: number) => {
    if (!store) return;
    fireImpression(event.clickImpressionUrl);
    openStore({ ...store, storeUrl: event.clickUrl }, visit, {
      ...adIdsOf(event),
      merchantId: asText(store.merchantId),
      adPosition: slotName,
      adFormat: 'Skinny Carousel Ad',
      position,
      actionArea: 'Banner',
    });
  };

  return (
    <View style={[s.mt2, { height: SKINNY_HEIGHT + 2 * sizes.pa2 }]}>
      <SkinnyCarousel
        events={events}
        renderBanner={(banner, position) => (
          <SimpleBanner
            {...banner}
            marginHorizontal={0}
            shadowBorder
            onPress={() => onAdEventSelected(banner.event, position)}
          />
        )}
      />
    </View>
  );
};
