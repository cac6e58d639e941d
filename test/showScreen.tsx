import { NavigationContext } from '@react-navigation/native';
import { render } from '@testing-library/react-native';
import type { ContextType, ReactElement } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import type { Store } from 'redux';
import { SWRConfig } from 'swr';

import { setFlags } from '#/core/featureFlags/actions';
import { NavigationService } from '#/core/navigation/NavigationService';
import type { AnyAction } from '#/core/state/types';
import { METRICS } from './metrics';
import { startSagas } from './sagaStore';

/** The screen keeps the focus. */
const navigation = {
  isFocused: () => true,
  addListener: () => () => {},
  setOptions: () => {},
  setParams: () => {},
  getParent: () => undefined,
  getState: () => undefined,
  goBack: () => NavigationService.goBack(),
  canGoBack: () => NavigationService.canGoBack(),
} as unknown as ContextType<typeof NavigationContext>;

/** With what the app's root gives every screen. */
export const drawScreen = (store: Store, screen: ReactElement) =>
  render(
    <Provider store={store}>
      <SWRConfig value={{ provider: () => new Map() }}>
        <SafeAreaProvider initialMetrics={METRICS}>
          <NavigationContext.Provider value={navigation}>{screen}</NavigationContext.Provider>
        </SafeAreaProvider>
      </SWRConfig>
    </Provider>,
  );

interface Options {
  /** Flags that are on. */
  flags?: readonly string[];
  /** What has happened before the screen opens. */
  before?: readonly AnyAction[];
}

/** Draws a screen over the app's own slices, without flows. With them, take `startApp`. */
export const showScreen = (screen: ReactElement, { flags = [], before = [] }: Options = {}) => {
  const store = startSagas();
  store.dispatch(setFlags(Object.fromEntries(flags.map(flag => [flag, { enabled: true }]))));
  before.forEach(store.dispatch);
  drawScreen(store, screen);
  return store;
};
