import type {
  NavigationContainerRef,
  NavigationState,
  ParamListBase,
} from '@react-navigation/native';
import { act, render } from '@testing-library/react-native';
import { AppState } from 'react-native';
import type { SafeAreaProviderProps } from 'react-native-safe-area-context';

import { settings } from '#/core/config/settings';
import { resetToLaunch } from '#/core/navigation/actions';
import { NavigationService } from '#/core/navigation/NavigationService';
import { getInitialMetrics } from '#/platform/device/screen';
import { loggedMessages } from '#/platform/measuring/crashLog.web';
import { App } from './App';
import { AppNavigationContainer } from './navigators/AppNavigationContainer';

jest.mock('./navigators/AppNavigationContainer', () => ({
  AppNavigationContainer: jest.fn(() => null),
}));
jest.mock('#/platform/device/connectivity', () => ({ onConnectivityChange: () => () => {} }));
jest.mock('react-native-safe-area-context', () => ({
  ...jest.requireActual('react-native-safe-area-context/jest/mock').default,
  SafeAreaProvider: ({ initialMetrics, children }: SafeAreaProviderProps) =>
    initialMetrics ? children : null,
}));
jest.mock('#/platform/device/screen', () => ({
  ...jest.requireActual('#/platform/device/screen'),
  getInitialMetrics: jest.fn(() => ({ insets: {}, frame: {} })),
}));
jest.mock('./rootSaga', () => ({ rootSaga: function* none() {} }));

type Navigation = NavigationContainerRef<ParamListBase>;

const container = () => jest.mocked(AppNavigationContainer).mock.lastCall![0];

const dispatchedBy = (happen: () => void) => {
  const before = loggedMessages().length;
  act(happen);
  return loggedMessages().slice(before);
};

const start = () => {
  const onAppState = jest.spyOn(AppState, 'addEventListener');
  render(<App appSettings={settings} />);
  const change = onAppState.mock.calls.find(([event]) => event === 'change')![1];
  return { change };
};

it('tells the store of the app state as the platform reports it', () => {
  const { change } = start();
  expect(dispatchedBy(() => change('inactive'))).toEqual(['device/APP_DID_ENTER_BACKGROUND']);
  expect(dispatchedBy(() => change('background'))).toEqual([]);
  expect(dispatchedBy(() => change('active'))).toEqual(['device/APP_DID_ENTER_FOREGROUND']);
});

it('is drawn once it is shown, where the phone has started it unseen', () => {
  const drawn = jest.mocked(AppNavigationContainer).mockClear();
  jest.mocked(getInitialMetrics).mockReturnValueOnce(null);
  const { change } = start();
  expect(drawn).not.toHaveBeenCalled();
  act(() => change('active'));
  expect(drawn).toHaveBeenCalled();
});

it('starts the flows once, and reports each new route once', () => {
  start();
  const route = { key: 'a', name: 'orders', params: { page: 1 } };
  const navigation = { getCurrentRoute: () => route } as unknown as Navigation;

  const first = dispatchedBy(() => container().onRefUpdate(navigation));
  expect(first[0]).toBe('APP_DID_MOUNT');
  expect(dispatchedBy(() => container().onRefUpdate(navigation))).toEqual([]);

  const report = () => container().onStateChange(undefined);
  expect(dispatchedBy(report)).toEqual(['navigation/ROUTE_NAVIGATE/TRIGGER']);
  route.params = { page: 2 };
  expect(dispatchedBy(report)).toEqual([]);
  route.name = 'tabRoot';
  expect(dispatchedBy(report)).toEqual([]);
});

it('begins a new view where the last one was, and opens what was to open in between', () => {
  const dispatch = jest.fn();
  const navigationOf = (isReady: boolean) =>
    ({ getCurrentRoute: () => {}, isReady: () => isReady, dispatch }) as unknown as Navigation;
  const state = { index: 0 } as NavigationState;
  start();
  container().onRefUpdate(navigationOf(false));
  container().onStateChange(state);
  NavigationService.dispatch(resetToLaunch());
  expect(dispatch).not.toHaveBeenCalled();

  start();
  expect(container().initialState).toBe(state);
  const told = dispatchedBy(() => container().onRefUpdate(navigationOf(true)));
  expect(told).toContain('device/APP_DID_ENTER_FOREGROUND');
  expect(dispatch.mock.calls).toEqual([[resetToLaunch()]]);
});
