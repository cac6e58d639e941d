import type { NativeSyntheticEvent } from 'react-native';

import { type HeightProps, nativeView, useNativeHeight } from '../nativeView';
import type { BannerAdProps } from './bannerAd.types';

interface NativeProps extends Omit<BannerAdProps, 'onAdFailedToLoad'>, HeightProps {
  onAdFailedToLoad: (event: NativeSyntheticEvent<{ message: string }>) => void;
}

const BannerAdView = nativeView<NativeProps>('BannerAdView');

/** The banner network's own view, which the shell registers. */
export const BannerAd = ({ onAdFailedToLoad, ...request }: BannerAdProps) => {
  const { style, onHeightChange } = useNativeHeight();
  // A carousel gives its banners no width.
  const width = parseInt(request.size, 10) || undefined;
  return BannerAdView ? (
    <BannerAdView
      {...request}
      style={{ ...style, width }}
      onHeightChange={onHeightChange}
      onAdFailedToLoad={event => onAdFailedToLoad(event.nativeEvent)}
    />
  ) : null;
};
