import type { StackNavigationOptions } from '@react-navigation/stack';

import { environment } from '../config/environment';
import { isAndroid } from '../helpers/platform';
import { palette } from '../styles/palette';
import { closeButton } from './closeButton';
import { headerConfig } from './headerConfig';
import type { ScreenProps } from './lazyScreen';
import {
  bottomSheetModalConfig,
  defaultTransition,
  forFade,
  modalTransitionSpec,
  modalTransitionSpecTerms,
} from './transitions';

export type GetOptions = (props: ScreenProps) => StackNavigationOptions;

export type RouteOptions = StackNavigationOptions | GetOptions;

/** Automated tests wait for no movement. */
export const animation: StackNavigationOptions['animation'] = environment.isTest
  ? 'none'
  : 'default';

/** As high as the screen. In browsers a card would otherwise grow with its content, and no list would scroll. */
export const fullCard = { flex: 1 };
export const whiteCard = { ...fullCard, backgroundColor: palette.white };
export const transparentCard = { ...fullCard, backgroundColor: palette.transparent };

export const noGesture: StackNavigationOptions = { gestureEnabled: false };

// Without a header

/** How the main tree opens a screen that says nothing else. */
export const fadeModal: StackNavigationOptions = {
  // Without one, the next screen's back button would show the route's name.
  title: '',
  headerShown: false,
  presentation: 'modal',
  cardStyle: fullCard,
  animation,
  cardStyleInterpolator: forFade,
  transitionSpec: modalTransitionSpec,
};

export const slide: StackNavigationOptions = defaultTransition;

export const modal: StackNavigationOptions = { headerShown: false, presentation: 'modal' };

export const termsTransitionSpec = isAndroid ? modalTransitionSpecTerms : modalTransitionSpec;

export const legalPage: StackNavigationOptions = {
  ...modal,
  transitionSpec: termsTransitionSpec,
};

// Sheets: the screen draws its sheet and backdrop over the one below

const overlay: StackNavigationOptions = {
  headerShown: false,
  presentation: 'transparentModal',
  cardStyle: transparentCard,
};

export const sheet: StackNavigationOptions = { ...overlay, animation: 'none' };
export const animatedSheet: StackNavigationOptions = overlay;
export const alwaysAnimatedSheet: StackNavigationOptions = { ...overlay, animation: 'default' };
export const timedSheet: StackNavigationOptions = { ...overlay, ...bottomSheetModalConfig };

// With a header

const shownHeader: StackNavigationOptions = { headerShown: true, headerMode: 'screen' };

export const withHeader: GetOptions = props => ({ ...shownHeader, ...headerConfig(props) });

/** The back button names the screen before. */
export const headerCard: GetOptions = props => ({
  ...shownHeader,
  ...defaultTransition,
  presentation: 'card',
  cardStyle: whiteCard,
  ...headerConfig({ ...props, dynamicBackTitle: true }),
});

export const cardWithHeader: GetOptions = props => ({
  ...withHeader(props),
  ...defaultTransition,
  presentation: 'card',
  cardStyle: whiteCard,
});

export const slideWithHeader: GetOptions = props => ({
  ...withHeader(props),
  ...defaultTransition,
  cardStyle: whiteCard,
});

export const slideWithCloseButton: GetOptions = props => ({
  ...withHeader(props),
  ...defaultTransition,
  headerLeft: () => null,
  headerRight: closeButton(() => props.navigation.goBack()),
});
