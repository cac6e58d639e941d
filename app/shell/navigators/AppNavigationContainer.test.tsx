import type { NavigationState, PartialState } from '@react-navigation/native';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { PanGestureHandler } from 'react-native-gesture-handler';
import { Provider } from 'react-redux';

import { setFlags } from '#/core/featureFlags/actions';
import { setLocale } from '#/core/i18n/locale';
import {
  type NavigationAction,
  navigateToGuestShop,
  navigateToLumoraCard,
  navigateToMain,
  navigateToShop,
  resetToFavorites,
  resetToLaunch,
  resetToLaunchRoute,
  resetToPinLogin,
  resetToRegisterRoute,
  resetToTabRoot,
  showInCardTab,
} from '#/core/navigation/actions';
import { NavigationService } from '#/core/navigation/NavigationService';
import { closeScreens } from '#/core/navigation/presence';
import type { RouteName } from '#/core/navigation/routeParams';
import { getStore } from '#/core/state/storeHolder';
import { getStoreStackDidMount } from '#/features/shopping/stores/selectors';
import { onHardwareBack } from '#/platform/system/backHandler';
import { pressHardwareBack } from '#/platform/system/backHandler.web';
import { startSagas } from '#/test/sagaStore';
import { AppNavigationContainer } from './AppNavigationContainer';
import { handleBack } from './handleBack';

// Without movement
jest.mock('#/core/config/environment', () => ({
  environment: { ...jest.requireActual('#/core/config/environment').environment, isTest: true },
}));

type AnyState = NavigationState | PartialState<NavigationState>;

/** The routes of each navigator on the way down to the screen on show: "Main > tabRoot, orderMain". */
const describeState = (state: AnyState | undefined): string => {
  if (!state) return '';
  const focused = state.routes[state.index ?? 0];
  const isStack = state.type !== 'tab';
  const names = (isStack ? state.routes : [focused]).map(({ name }) => name).join(', ');
  return [names, describeState(focused.state)].filter(Boolean).join(' > ');
};

/** Navigators load one inside the other, and on a busy machine one may use up a whole pause. */
const settled = async () => {
  let before;
  do {
    before = JSON.stringify(NavigationService.state());
    await act(() => new Promise(resolve => setTimeout(resolve, 150)));
  } while (JSON.stringify(NavigationService.state()) !== before);
};

const openApp = async () => {
  const store = startSagas();
  render(
    <Provider store={store}>
      <AppNavigationContainer
        onRefUpdate={NavigationService.setTopLevelNavigator}
        onStateChange={() => {}}
      />
    </Provider>,
  );
  await settled();
  return store;
};

const move = async (...steps: (() => unknown)[]) => {
  for (const step of steps) {
    act(() => void step());
    await settled();
  }
  return describeState(NavigationService.state());
};

const by = (action: NavigationAction) => () => NavigationService.dispatch(action);

beforeAll(() => setLocale('en'));
beforeEach(openApp);

it.each<[string, NavigationAction, string]>([
  ['launch', resetToLaunch(), 'Main > launch > launchRoot'],
  ['a launch step', resetToLaunchRoute('login'), 'Main > launch > launchRoot, login'],
  [
    'a sign-up step',
    resetToRegisterRoute('verify'),
    'Main > launch > launchRoot, register, verify',
  ],
  ['the PIN login', resetToPinLogin(), 'Main > launch, pinCodeLogin'],
  ['the tabs', resetToTabRoot(), 'Main > tabRoot > stores > storesNavigator > shopDirectory'],
  ['the favourites', resetToFavorites(), 'Main > tabRoot > stores > storesNavigator, favorites'],
  [
    'the shop of a guest',
    navigateToGuestShop(),
    'Guest > launch > tabRoot > stores > storesNavigator > shopDirectory',
  ],
])('starts afresh on %s', async (_name, action, expected) => {
  expect(await move(by(action))).toBe(expected);
});

it('tells links that the shop stands, also after a reset to another tab', async () => {
  getStore().dispatch(setFlags({ 'lumora-card': { enabled: true } }));
  expect(await move(by(navigateToShop()), by(navigateToLumoraCard()))).toContain('walletTab');
  await waitFor(() => expect(getStoreStackDidMount(getStore().getState())).toBe(true));
  await move(by(resetToLaunch()));
  expect(getStoreStackDidMount(getStore().getState())).toBe(false);
});

it('starts the main tree again when a guest logs in', async () => {
  expect(await move(by(navigateToGuestShop()), by(navigateToMain()))).toBe('Main > appLoad');
});

it('returns to a route that is open already, with the new params', async () => {
  const routes = await move(
    by(navigateToShop()),
    () => NavigationService.navigate('orderMain', { orderId: '1' }),
    () => NavigationService.navigate('profile'),
    () => NavigationService.navigate('orderMain', { orderId: '2' }),
  );
  expect(routes).toBe('Main > tabRoot, orderMain');
  expect(NavigationService.currentRoute()?.params).toMatchObject({ orderId: '2' });
});

it('finds the screens inside the tabs by their names', async () => {
  const routes = await move(
    by(navigateToShop()),
    () => NavigationService.navigate('profile'),
    () => NavigationService.navigate('storefronts'),
  );
  expect(routes).toBe('Main > tabRoot > stores > storesNavigator, storefronts');
});

it('gives the card tab one screen, from wherever, and leaves the shop as it is', async () => {
  getStore().dispatch(setFlags({ 'lumora-card': { enabled: true } }));
  const getShop = () => NavigationService.openRoutes()[0].state?.routes[0];
  await move(by(navigateToShop()));
  const shop = getShop();
  const toTab = (name: RouteName) =>
    move(() => NavigationService.navigate('profile'), by(showInCardTab(name)));
  const tab = 'Main > tabRoot > walletTab';
  expect(await toTab('lumoraCardIncompatible')).toBe(`${tab} > lumoraCardIncompatible`);
  expect(await toTab('lumoraCardTryAgainError')).toBe(`${tab} > lumoraCardTryAgainError`);
  expect(getShop()).toEqual(shop);
});

it('hides the tab bar only while a screen that wants the room is on show', async () => {
  getStore().dispatch(setFlags({ 'lumora-card': { enabled: true } }));
  const isBarShown = async (step: () => unknown) => {
    await move(step);
    return Boolean(screen.queryByTestId('shopDirectoryTab'));
  };
  const search = () => NavigationService.navigate('lumoraCardSearchStack');
  expect(await isBarShown(by(navigateToLumoraCard()))).toBe(true);
  expect(await isBarShown(search)).toBe(false);
  expect(await isBarShown(() => NavigationService.navigate('stores'))).toBe(true);
  expect(await isBarShown(() => NavigationService.navigate('walletTab'))).toBe(false);
  expect(await isBarShown(NavigationService.goBack)).toBe(true);
});

it('closes screens from under what was opened over them', async () => {
  const routes = await move(
    by(navigateToShop()),
    () => NavigationService.navigate('profile'),
    () => NavigationService.navigate('idCheckBiometric'),
    () => NavigationService.navigate('countrySearch'),
    () => closeScreens('profile', 'idCheckBiometric'),
  );
  expect(routes).toBe('Main > tabRoot, countrySearch');
});

it('returns from a payment to its order', async () => {
  const routes = await move(
    by(navigateToShop()),
    () => NavigationService.navigate('orderMain', { orderId: '1' }),
    () => NavigationService.navigate('orderInstallmentConsumerLendingPayment', { orderId: 1 }),
    NavigationService.returnToOrderScreen,
  );
  expect(routes).toBe('Main > tabRoot, orderMain');
  expect(NavigationService.currentRoute()?.params).toMatchObject({ orderId: '1' });
});

it('closes one screen for a double tap on the back button', async () => {
  await move(
    by(navigateToShop()),
    () => NavigationService.navigate('profile'),
    () => NavigationService.navigate('manageLogin'),
  );
  const back = screen.getAllByTestId('backBtn').at(-1)!;
  const doubleTap = () => [fireEvent.press(back), fireEvent.press(back)];
  expect(await move(doubleTap)).toBe('Main > tabRoot, profile');
});

it.each([
  ['the first onboarding', () => NavigationService.navigate('onboarding')],
  ['the login', () => NavigationService.navigate('launch', { screen: 'login' })],
])('leaves the app from %s when only the loading screen lies below', async (_name, open) => {
  const routes = await move(open);
  const stop = onHardwareBack(handleBack);
  const isTaken = pressHardwareBack();
  stop();
  expect(isTaken).toBe(false);
  expect(await move()).toBe(routes);
});

it.each([
  ['the profile of a sign-up: its arrow asks first', 'registrationContainer'],
  ['the offer of a PIN: the one before it was answered', 'pinCodePrompt'],
] as const)('lets no swipe close %s', async (_name, route) => {
  await move(by(resetToLaunchRoute(route)));
  expect(screen.UNSAFE_getAllByType(PanGestureHandler).at(-1)!.props.enabled).toBe(false);
});
