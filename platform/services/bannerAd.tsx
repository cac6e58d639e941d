import type { NativeSyntheticEvent } from 'react-native';

import { nativeView } from '../nativeView';
import type { BannerAdProps } from './bannerAd.types';

interface NativeProps extends Omit<BannerAdProps, 'onAdFailedToLoad'> {
  onAdFailedToLoad: (event: NativeSyntheticEvent<{ message: string }>) => void;
}

const BannerAdView = nativeView<NativeProps>('BannerAdView');

/** The banner network's own view, which the shell registers. It sizes itself. */
export const BannerAd = ({ onAdFailedToLoad, ...request }: BannerAdProps) =>
  BannerAdView ? (
    <BannerAdView {...request} onAdFailedToLoad={event => onAdFailedToLoad(event.nativeEvent)} />
  ) : null;
