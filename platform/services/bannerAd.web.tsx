import { useEffect } from 'react';
import { Image } from 'react-native';

import { settings } from '#/core/config/settings';
import { getCurrentLocale } from '#/core/requests/context';
import { recordCall } from '../measuring/calls.web';
import type { BannerAdProps } from './bannerAd.types';

const ADAPTIVE_SIZE = { width: '100%', aspectRatio: 320 / 50 } as const;

/** The local back-end plays the banner network: a unit that it doesn't know fails to load. */
export const BannerAd = (props: BannerAdProps) => {
  const { unitId, size, requestNonPersonalizedAdsOnly, onAdFailedToLoad } = props;
  const [width, height] = size.split('x').map(Number);
  const unit = encodeURIComponent(unitId);

  useEffect(() => {
    recordCall('bannerAds', 'load', { unitId, size, requestNonPersonalizedAdsOnly });
  }, [unitId, size, requestNonPersonalizedAdsOnly]);

  return (
    <Image
      source={{
        uri: `${settings.adServiceHost}/units/${getCurrentLocale() ?? 'en-US'}/${unit}.svg`,
      }}
      style={width && height ? { width, height } : ADAPTIVE_SIZE}
      onError={() => onAdFailedToLoad({ message: 'No ad to show' })}
      testID="bannerAd"
    />
  );
};
