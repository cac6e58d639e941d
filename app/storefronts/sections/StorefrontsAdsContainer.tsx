/*
 * Shows a store's ads for one slot as a row of banners that snaps into place while scrolling.
 * Mounting, or a change of store, requests the ads; the banners are then read from the store's
 * state and filtered down to those with something to show. Pressing one reports the click and
 * opens the storefront at the ad's address.
 */
import { useEffect } from 'react';
import { FlatList, useWindowDimensions, View } from 'react-native';
import { shallowEqual } from 'react-redux';

import { hasSomethingToShow } from '../../ads/adKinds';
import { SimpleBanner } from '../../ads/banners/SimpleBanner';
import { filterEvents } from '../../ads/filterEvents';
import { adIdsOf, fireImpression } from '../../ads/tracking';
import type { AdEventRecord } from '../../ads/types';
import { asText } from '../../helpers/foreignValues';
import { remScale } from '../../helpers/remScale';
import { useAppDispatch, useAppSelector } from '../../state/hooks';
import { s, sizes } from '../../styles/tachyons';
import { fetchStoreFrontAds } from '../actions';
import { openStore } from '../openStore';
import { getAdsOfStore } from '../selectors';
import type { StorefrontStore, StorefrontVisit } from '../types';

/**
 * The store may still be missing while its ads are shown; the banners are then drawn, but pressing
 * them does nothing.
 */
interface Props {
  slotName: string;
  storeId: string;
  store?: StorefrontStore;
  visit: StorefrontVisit;
}

export const StorefrontsAdsContainer = ({ slotName, storeId, store, visit }: Props) => {
  const dispatch = useAppDispatch();
  const { width } = useWindowDimensions();
  // Filtering makes a new array on each run. shallowEqual compares the events themselves, so an
  // unchanged list causes no new render.
  const events = useAppSelector(
    state =>
      filterEvents(state, getAdsOfStore(state, storeId, slotName)).filter(hasSomethingToShow),
    shallowEqual,
  );
  useEffect(() => {
    dispatch(fetchStoreFrontAds(storeId));
  }, [dispatch, storeId]);
  // Must stay below the hooks, which have to run in every render. The request above therefore goes
  // out even while there is nothing to draw.
  if (events.length === 0) return null;

  const onAdEventSelected = (event: AdEventRecord, position: number) => {
    if (!store) return;
    fireImpression(event.clickImpressionUrl);
    // The ad's clickUrl replaces the store's own address, and the rest of the store is kept.
    // Position counts from zero.
    openStore({ ...store, storeUrl: event.clickUrl }, visit, {
      ...adIdsOf(event),
      merchantId: asText(store.merchantId),
      adPosition: slotName,
      adFormat: 'Skinny Carousel Ad',
      position,
      actionArea: 'Banner',
    });
  };

  // With a width of 375 and a remScale() of 16, a banner is 343 wide and about 89 high.
  const imageWidth = width - 2 * remScale();
  const imageHeight = 0.26 * imageWidth;
  // One step is half a rem wider than a banner: 351 against 343 in the same example. It serves
  // both the item layout and the snapping, which must agree or the row would stop between banners.
  const step = width - 1.5 * remScale();
  return (
    <View style={[s.mt2, { height: imageHeight + 2 * sizes.pa2 }]}>
      <FlatList
        horizontal
        bounces
        data={events}
        contentContainerStyle={[s.aic, { paddingHorizontal: 0.75 * remScale() }]}
        decelerationRate="fast"
        getItemLayout={(_, index) => ({ length: step, offset: index * step, index })}
        initialNumToRender={2}
        keyExtractor={({ adId }, index) => String(adId ?? index)}
        showsHorizontalScrollIndicator={false}
        snapToInterval={step}
        renderItem={({ item, index }) => (
          <SimpleBanner
            event={item}
            imageWidth={imageWidth}
            imageHeight={imageHeight}
            impressionUrl={item.impressionUrl}
            marginHorizontal={0}
            shadowBorder
            onPress={() => onAdEventSelected(item, index)}
          />
        )}
      />
    </View>
  );
};
