import type { ComponentType } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import type { Store } from 'redux';

import type { FeatureFlags, FlagOverrides } from '#/core/featureFlags/types';
import type { AnyAction, RootState } from '#/core/state/types';

/** The flags' part of a state that a test puts together by hand. */
export const mockFeatureFlagAppState = (
  flags: FeatureFlags,
  overrides: FlagOverrides = {},
): Pick<RootState, 'featureFlags'> => ({
  featureFlags: { flags: { ...flags }, overrides: { ...overrides } },
});

const NOWHERE = {
  frame: { x: 0, y: 0, width: 0, height: 0 },
  insets: { top: 0, left: 0, right: 0, bottom: 0 },
};

/** Holds one state for good, and keeps what it is sent. */
const mockStore = (state: Partial<RootState>) => {
  const actions: AnyAction[] = [];
  return {
    getState: () => state,
    subscribe: () => () => {},
    dispatch: (action: AnyAction) => {
      actions.push(action);
      return action;
    },
    getActions: () => actions,
  };
};

/** A component over a prepared state. Where reducers matter, take `showScreen`; where flows do, `startApp`. */
const setup = <Props extends object>(
  Component: ComponentType<Props>,
  props: Props,
  state: Partial<RootState>,
) => {
  const store = mockStore(state);
  const component = (
    <SafeAreaProvider initialMetrics={NOWHERE}>
      <Provider store={store as unknown as Store}>
        <Component {...props} />
      </Provider>
    </SafeAreaProvider>
  );
  return { component, store };
};

export default setup;
