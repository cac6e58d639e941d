import { memo } from 'react';

import { isEmptyString } from '#/core/helpers/strings';
import { isAdmobEvent, isCountdownEvent, isNativeDisplayEvent, isNativeEvent } from '../adKinds';
import * as presses from '../adPresses';
import { AdmobBanner } from '../banners/AdmobBanner';
import { CountdownBanner } from '../banners/CountdownBanner';
import { NativeBanner } from '../banners/NativeBanner';
import { NativeDisplayBanner } from '../banners/NativeDisplayBanner';
import { SimpleBanner } from '../banners/SimpleBanner';
import { type AdClick, logAdmobClickEvent } from '../tracking';
import type { AdEventRecord } from '../types';
import { ADMOB_HEIGHT, BANNER_WIDTH, NATIVE_DISPLAY_HEIGHT } from './geometry';

interface Props {
  event: AdEventRecord;
  position: number;
  slotName: string;
  height: number;
  marginHorizontal: number;
  spotlightVideoEnabled: boolean;
  onTimeEnd: (event: AdEventRecord) => void;
}

const SPOTLIGHT_VIDEO = { context: 'spotlight-video-ad', adFormat: 'Spotlight Video Ad' };
const SPOTLIGHT_DISPLAY = { context: 'spotlight-display-ad', adFormat: 'Spotlight Display Ad' };

/** One ad in the view of its kind, with its presses. */
export const CarouselAd = memo(function CarouselAd(props: Props) {
  const { event, position, slotName, height, marginHorizontal, spotlightVideoEnabled } = props;
  const showsVideo = spotlightVideoEnabled && !isEmptyString(event.videoUrl);
  const click: AdClick = {
    event,
    position,
    adPosition: slotName,
    spotlightVideoEnabled,
    ...(isNativeDisplayEvent(event) && (showsVideo ? SPOTLIGHT_VIDEO : SPOTLIGHT_DISPLAY)),
  };
  const banner = {
    event,
    marginHorizontal,
    imageWidth: BANNER_WIDTH,
    imageHeight: height,
    onPress: () => presses.onAdEventSelected(click),
  };
  const badges = {
    onCtaPress: () => presses.onAdCtaClicked(click),
    onDealPress: () => presses.onAdDealClicked(click),
  };
  const onStorefrontPress = () => presses.onStorefrontClicked(click);

  if (isCountdownEvent(event)) {
    return <CountdownBanner {...banner} onTimeEnd={() => props.onTimeEnd(event)} />;
  }
  if (isNativeEvent(event)) {
    return (
      <NativeBanner
        {...banner}
        {...badges}
        bgColor={event.bgColor}
        bannerWidth={BANNER_WIDTH}
        bannerHeight={height}
        imageWidth={height}
        onStorefrontBadgePress={onStorefrontPress}
      />
    );
  }
  if (isNativeDisplayEvent(event)) {
    return (
      <NativeDisplayBanner
        {...banner}
        {...badges}
        imageHeight={NATIVE_DISPLAY_HEIGHT}
        videoHeight={NATIVE_DISPLAY_HEIGHT}
        spotlightVideoEnabled={spotlightVideoEnabled}
        onShoppingBagClicked={() => presses.onAdShoppingBagClicked(click)}
        onStorefontBadgePress={onStorefrontPress}
      />
    );
  }
  if (isAdmobEvent(event)) {
    return (
      <AdmobBanner
        unitId={event.unitId}
        width={String(Math.round(BANNER_WIDTH))}
        height={String(Math.round(ADMOB_HEIGHT))}
        onPress={() => logAdmobClickEvent(slotName, event, position)}
      />
    );
  }
  return <SimpleBanner {...banner} />;
});
