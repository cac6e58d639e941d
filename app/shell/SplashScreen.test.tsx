import { render, screen } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';

import setup from '../../test/setupComponent';
import { setSplashScreen } from '../device/actions';
import type { AnyAction } from '../state/types';
import { rootReducer } from './rootReducer';
import { SplashScreen } from './SplashScreen';

jest.mock('../icons/LumoraIcon', () => ({ LumoraIcon: 'LumoraIcon' }));

const isCovered = (appState: AppStateStatus, before: AnyAction) => {
  AppState.currentState = appState;
  const { component } = setup(SplashScreen, {}, rootReducer(undefined, before));
  render(component);
  return JSON.stringify(screen.toJSON()).includes('LumoraIcon');
};

test.each<[AppStateStatus, AnyAction, boolean]>([
  ['active', { type: 'START' }, false],
  ['inactive', { type: 'START' }, true],
  ['background', { type: 'START' }, true],
  ['inactive', setSplashScreen(false), false],
  ['inactive', { type: 'GET_APPLE_PAY_PAYMENT_TOKEN_REQUEST' }, false],
])('while %s after %j the app is covered: %s', (appState, before, covered) => {
  expect(isCovered(appState, before)).toBe(covered);
});
