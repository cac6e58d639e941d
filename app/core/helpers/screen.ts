import { Dimensions, PixelRatio } from 'react-native';

import { getStatusBarHeight, hasNotch } from '#/platform/device/screen';
import { isIOS } from './platform';
import { getSizeClasses } from './sizeClasses';

/** Layouts are drawn for a screen of this height. */
const REFERENCE_HEIGHT = 812;

export const getScaledHeight = (value: number): number =>
  (Dimensions.get('window').height * value) / REFERENCE_HEIGHT;

/** The height that a picture of these proportions has when it is as wide as the window. */
export const getDynamicHeight = (height: number, width: number): number =>
  (Dimensions.get('window').width * height) / width;

export const {
  isSlimPhone,
  isLargePhone,
  isMediumLargePhone,
  isMediumLargeIphone,
  isMediumPhone,
  isMediumIphone,
  isSmallPhone,
  isSmallIphone,
  isVerySmallPhone,
  isVerySmallIphone,
} = getSizeClasses({ ...Dimensions.get('window'), density: PixelRatio.get(), isIOS });

/** Pages that can't scroll have to save room here. */
export const isShortPhone = Dimensions.get('window').height < 640;

export const STATUS_BAR_EXTRA_OFFSET = isIOS && hasNotch() ? 4 : 8;

export const getStatusBarOffset = (): number => getStatusBarHeight() + STATUS_BAR_EXTRA_OFFSET;
