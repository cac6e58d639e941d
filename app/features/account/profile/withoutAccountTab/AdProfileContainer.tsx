import { useCallback } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { shallowEqual } from 'react-redux';

import { amplitudeClient } from '#/core/analytics/facade';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { listAdEvents } from '#/features/shopping/ads/actions';
import { hasSomethingToShow, isCountdownEvent } from '#/features/shopping/ads/adKinds';
import { CountdownBanner } from '#/features/shopping/ads/banners/CountdownBanner';
import { SimpleBanner } from '#/features/shopping/ads/banners/SimpleBanner';
import { SkinnyCarousel } from '#/features/shopping/ads/components/SkinnyCarousel';
import { useOncePerCountdown } from '#/features/shopping/ads/components/useOncePerCountdown';
import { filterEvents } from '#/features/shopping/ads/filterEvents';
import { getAdsBySlot } from '#/features/shopping/ads/selectors';
import { adIdsOf, fireImpression } from '#/features/shopping/ads/tracking';
import type { AdEventRecord } from '#/features/shopping/ads/types';
import { openAdInBrowser } from '#/features/shopping/stores/opening/openShopPages';

interface Props {
  slotName: string;
  style?: StyleProp<ViewStyle>;
  marginHorizontal?: number;
}

const openAd = (event: AdEventRecord, adPosition: string, position: number) => {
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
  openAdInBrowser(event);
};

export const AdProfileContainer = ({ slotName, style, marginHorizontal }: Props) => {
  const dispatch = useAppDispatch();
  const events = useAppSelector(
    state => filterEvents(state, getAdsBySlot(state, slotName)).filter(hasSomethingToShow),
    shallowEqual,
  );
  const onTimeEnd = useOncePerCountdown(useCallback(() => dispatch(listAdEvents()), [dispatch]));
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
