import { render, screen } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';

import { action, type AppAction, NO_ACTION } from '#/core/state/actions';
import { setSplashScreen } from '#/features/service/device/actions';
import setup from '#/test/setupComponent';
import { SplashScreen } from './PrivacyCover';
import { rootReducer } from './rootReducer';

jest.mock('#/core/icons/LumoraIcon', () => ({ LumoraIcon: 'LumoraIcon' }));

const show = (appState: AppStateStatus, before: AppAction) => {
  AppState.currentState = appState;
  return setup(SplashScreen, {}, rootReducer(undefined, before)).component;
};

const isCovered = () => JSON.stringify(screen.toJSON()).includes('LumoraIcon');

test.each<[AppStateStatus, AppAction, boolean]>([
  ['active', action(NO_ACTION), false],
  ['inactive', action(NO_ACTION), true],
  ['background', action(NO_ACTION), true],
  ['inactive', setSplashScreen(false), false],
  ['inactive', { type: 'GET_APPLE_PAY_PAYMENT_TOKEN_REQUEST' }, false],
])('while %s after %j the app is covered: %s', (appState, before, covered) => {
  render(show(appState, before));
  expect(isCovered()).toBe(covered);
});

const WALLET = 'GET_APPLE_PAY_PAYMENT_TOKEN';

// The wallet's sheet leaves the screen after its outcome. A login goes on when its prompt has left.
test.each<[AppAction, AppAction, AppStateStatus, boolean]>([
  [{ type: `${WALLET}_REQUEST` }, { type: `${WALLET}_FAILURE` } as AppAction, 'inactive', false],
  [{ type: `${WALLET}_REQUEST` }, { type: `${WALLET}_FAILURE` } as AppAction, 'background', true],
  [setSplashScreen(false), setSplashScreen(true), 'inactive', true],
])('when %j has ended with %j while %s the app is covered: %s', (start, end, appState, covered) => {
  const { rerender } = render(show(appState, start));
  expect(isCovered()).toBe(false);
  rerender(show(appState, end));
  expect(isCovered()).toBe(covered);
  rerender(show('active', end));
  rerender(show('inactive', end));
  expect(isCovered()).toBe(true);
});
