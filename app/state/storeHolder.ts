import type { Store } from 'redux';

import type { AnyAction, RootState } from './types';

let held: Store<RootState, AnyAction> | undefined;

export const holdStore = (store: Store<RootState, AnyAction>) => {
  held = store;
};

/** The one store, for code that is neither a screen nor a saga. Never call it while a module loads. */
export const getStore = (): Store<RootState, AnyAction> => {
  if (!held) throw new Error('The store was asked for before it was built');
  return held;
};
