import type { Store } from 'redux';

import type { AppAction } from './actions';
import type { RootState } from './types';

type AppStore = Pick<Store<RootState, AppAction>, 'dispatch' | 'getState'>;

let held: AppStore | undefined;

export const holdStore = (store: AppStore) => {
  held = store;
};

/** The one store, for code that is neither a screen nor a saga. Never call it while a module loads. */
export const getStore = (): AppStore => {
  if (!held) throw new Error('The store was asked for before it was built');
  return held;
};
