import type { StackNavigationOptions } from '@react-navigation/stack';

import { environment } from '../shell/environment';
import { palette } from '../sharedComponents/styles/palette';
import {
  bottomSheetModalConfig,
  defaultTransition,
  forFade,
  modalTransitionSpec,
} from './transitions';

/** Automated tests wait for no movement. */
export const animation: StackNavigationOptions['animation'] = environment.isTest
  ? 'none'
  : 'default';

export const fadeModal: StackNavigationOptions = {
  headerShown: false,
  presentation: 'modal',
  animation,
  cardStyleInterpolator: forFade,
  transitionSpec: modalTransitionSpec,
};

export const slide: StackNavigationOptions = defaultTransition;

export const modal: StackNavigationOptions = { headerShown: false, presentation: 'modal' };

const overlay: StackNavigationOptions = {
  headerShown: false,
  presentation: 'transparentModal',
  cardStyle: { backgroundColor: palette.transparent },
};

export const sheet: StackNavigationOptions = { ...overlay, animation: 'none' };

export const animatedSheet: StackNavigationOptions = overlay;

export const alwaysAnimatedSheet: StackNavigationOptions = { ...overlay, animation: 'default' };

export const timedSheet: StackNavigationOptions = { ...overlay, ...bottomSheetModalConfig };
