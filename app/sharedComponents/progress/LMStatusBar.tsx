import type { ColorValue, StatusBarStyle } from 'react-native';

import { StatusBar } from '../../../platform/system/statusBar';
import { isAndroidApiLevelOrHigher, isIOS } from '../../helpers/platform';
import { palette } from '../../styles/palette';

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
