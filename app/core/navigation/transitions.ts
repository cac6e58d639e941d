import {
  CardStyleInterpolators,
  type StackCardStyleInterpolator,
  type StackNavigationOptions,
  TransitionPresets,
  type TransitionPreset,
} from '@react-navigation/stack';
import { Easing } from 'react-native';

import { isIOS } from '#/core/helpers/platform';

type TransitionSpec = TransitionPreset['transitionSpec'];

const easeOut = Easing.out(Easing.poly(4));

const timed = (open: number, close = open): TransitionSpec => ({
  open: { animation: 'timing', config: { duration: open, easing: easeOut } },
  close: { animation: 'timing', config: { duration: close, easing: easeOut } },
});

export const modalTransitionSpec = timed(600);

/** Long texts in a web view show and leave at once. */
export const modalTransitionSpecTerms = timed(0);

export const forFade: StackCardStyleInterpolator = ({ current }) => ({
  cardStyle: { opacity: current.progress },
});

/** The sheet moves by itself; its route stays until it has left. */
export const bottomSheetModalConfig: StackNavigationOptions = {
  animation: 'default',
  cardStyleInterpolator: () => ({ cardStyle: {} }),
  transitionSpec: timed(0, 300),
};

export const defaultTransition: TransitionPreset = isIOS
  ? TransitionPresets.SlideFromRightIOS
  : TransitionPresets.FadeFromBottomAndroid;

export const slideUpTransition: StackNavigationOptions = {
  gestureDirection: 'vertical',
  transitionSpec: modalTransitionSpec,
  cardStyleInterpolator: CardStyleInterpolators.forVerticalIOS,
};
