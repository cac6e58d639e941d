import { NavigationContext } from '@react-navigation/native';
import { render } from '@testing-library/react-native';
import type { ContextType, ReactElement } from 'react';
import { Provider } from 'react-redux';

import { setFlags } from '../app/featureFlags/actions';
import type { AnyAction } from '../app/state/types';
import { startSagas } from './sagaStore';

/** The screen keeps the focus. */
const navigation = {
  isFocused: () => true,
  addListener: () => () => {},
} as unknown as ContextType<typeof NavigationContext>;

interface Options {
  /** Flags that are on. */
  flags?: readonly string[];
  /** What has happened before the screen opens. */
  before?: readonly AnyAction[];
}

/** Draws a screen over the app's own slices. */
export const showScreen = (screen: ReactElement, { flags = [], before = [] }: Options = {}) => {
  const store = startSagas();
  store.dispatch(setFlags(Object.fromEntries(flags.map(flag => [flag, { enabled: true }]))));
  before.forEach(store.dispatch);
  render(
    <Provider store={store}>
      <NavigationContext.Provider value={navigation}>{screen}</NavigationContext.Provider>
    </Provider>,
  );
  return store;
};
