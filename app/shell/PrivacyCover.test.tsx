import { render, screen } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';

import { action, type AppAction, NO_ACTION } from '#/core/state/actions';
import { setSplashScreen } from '#/features/service/device/actions';
import setup from '#/test/setupComponent';
import { SplashScreen } from './PrivacyCover';
import { rootReducer } from './rootReducer';

jest.mock('#/core/icons/LumoraIcon', () => ({ LumoraIcon: 'LumoraIcon' }));

const isCovered = (appState: AppStateStatus, before: AppAction) => {
  AppState.currentState = appState;
  const { component } = setup(SplashScreen, {}, rootReducer(undefined, before));
  render(component);
  return JSON.stringify(screen.toJSON()).includes('LumoraIcon');
};

test.each<[AppStateStatus, AppAction, boolean]>([
  ['active', action(NO_ACTION), false],
  ['inactive', action(NO_ACTION), true],
  ['background', action(NO_ACTION), true],
  ['inactive', setSplashScreen(false), false],
  ['inactive', { type: 'GET_APPLE_PAY_PAYMENT_TOKEN_REQUEST' }, false],
])('while %s after %j the app is covered: %s', (appState, before, covered) => {
  expect(isCovered(appState, before)).toBe(covered);
});
