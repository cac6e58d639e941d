/*
 * Shows the ads of one slot as a carousel and renders nothing when none qualify. Events are picked
 * from the store, filtered, and drawn as countdown or simple banners according to their kind. A
 * tap reports the click and then opens the ad, while a countdown that runs out asks for the ad
 * list again.
 */
import { useCallback } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { shallowEqual } from 'react-redux';

import { listAdEvents } from '../../ads/actions';
import { hasSomethingToShow, isCountdownEvent } from '../../ads/adKinds';
import { CountdownBanner } from '../../ads/banners/CountdownBanner';
import { SimpleBanner } from '../../ads/banners/SimpleBanner';
import { SkinnyCarousel } from '../../ads/components/SkinnyCarousel';
import { useOncePerCountdown } from '../../ads/components/useOncePerCountdown';
import { filterEvents } from '../../ads/filterEvents';
import { getAdsBySlot } from '../../ads/selectors';
import { adIdsOf, fireImpression } from '../../ads/tracking';
import type { AdEventRecord } from '../../ads/types';
import { amplitudeClient } from '../../analytics/facade';
import { openAdInBrowser } from '../../links/itemOpeners';
import { useAppDispatch, useAppSelector } from '../../state/hooks';

interface Props {
  slotName: string;
  style?: StyleProp<ViewStyle>;
  marginHorizontal?: number;
}

const openAd = (event: AdEventRecord, adPosition: string, position: number) => {
  // An event with singleUsePayment takes both ids from there; the event's own are not used to fill
  // a gap in it.
  const { storeId, merchantId } = event.singleUsePayment ?? event;
  fireImpression(event.clickImpressionUrl);
  amplitudeClient.logEventWithProps('ShopDirectory - Store - Click', {
    ...adIdsOf(event),
    context: 'profile-banner',
    shopUrl: event.clickUrl,
    storeId,
    merchantId,
    adPosition,
    adFormat: 'Skinny Carousel Ad',
    position,
  });
  // Comes last, so the click address and the analytics event have been fired before the browser
  // takes over.
  openAdInBrowser(event);
};

export const AdProfileContainer = ({ slotName, style, marginHorizontal }: Props) => {
  const dispatch = useAppDispatch();
  // Filtering builds a new array on each run. Comparing its items with shallowEqual keeps
  // unrelated store changes from rendering the carousel again.
  const events = useAppSelector(
    state => filterEvents(state, getAdsBySlot(state, slotName)).filter(hasSomethingToShow),
    shallowEqual,
  );
  // useCallback hands the hook the same function from one render to the next.
  const onTimeEnd = useOncePerCountdown(useCallback(() => dispatch(listAdEvents()), [dispatch]));
  // This return has to stay below the hooks, which React needs called in the same order on each
  // render.
  if (events.length === 0) return null;
  return (
    <SkinnyCarousel
      events={events}
      style={style}
      renderBanner={(banner, position) => {
        const { event } = banner;
        const props = {
          ...banner,
          marginHorizontal,
          onPress: () => openAd(event, slotName, position),
        };
        return isCountdownEvent(event) ? (
          <CountdownBanner {...props} onTimeEnd={() => onTimeEnd(event)} />
        ) : (
          <SimpleBanner {...props} />
        );
      }}
    />
  );
};
