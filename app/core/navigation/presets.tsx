import type { StackNavigationOptions } from '@react-navigation/stack';

import { environment } from '#/core/config/environment';
import { isAndroid } from '#/core/helpers/platform';
import { t } from '#/core/i18n/I18n';
import { palette } from '#/core/styles/palette';
import { getBackButton } from './backButtons';
import { closeButton } from './closeButton';
import { goBackOnce } from './goBackOnce';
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

/** Left by its own buttons alone. */
export const lockedModal: StackNavigationOptions = { ...modal, ...noGesture };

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

/** The end of a flow: its own button leads on. */
export const cardWithoutWayBack: GetOptions = props => ({
  ...cardWithHeader(props),
  headerLeft: () => null,
});

/** A `title` param is not shown. */
export const untitledCard: GetOptions = props => ({ ...cardWithHeader(props), title: '' });

/** A title that only the next screen's back button shows. */
export const backLabel = (id: string) => ({ title: t(id), headerTitle: () => null });

/** The header holds the way back alone. */
export const profileCard: GetOptions = props => ({ ...headerCard(props), headerTitle: () => null });

/** The same, named in the next screen's back button. */
export const profileCardNamed =
  (titleId: string): GetOptions =>
  props => ({ ...headerCard(props), ...backLabel(titleId) });

/** The same with a plain arrow. */
export const profileForm: GetOptions = props => ({
  ...profileCard(props),
  headerLeft: getBackButton(props.navigation),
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
  headerRight: closeButton(() => goBackOnce(props.navigation)),
});
