import type { ColorValue, StatusBarStyle } from 'react-native';

import { isAndroidApiLevelOrHigher, isIOS } from '#/core/helpers/platform';
import { palette } from '#/core/styles/palette';
import { StatusBar } from '#/platform/system/statusBar';

interface Props {
  customColor?: ColorValue;
  barStyle?: StatusBarStyle;
  translucent?: boolean;
}

/** Older Android draws light icons only. */
const ANDROID_WITH_DARK_ICONS = 23;

const getDefaultColour = () =>
  isIOS || isAndroidApiLevelOrHigher(ANDROID_WITH_DARK_ICONS) ? palette.white : palette.black;

export const LMStatusBar = ({
  customColor,
  barStyle = 'dark-content',
  translucent = false,
}: Props) => (
  <StatusBar
    backgroundColor={customColor ?? getDefaultColour()}
    barStyle={barStyle}
    translucent={translucent}
  />
);
