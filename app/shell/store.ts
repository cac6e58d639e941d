import {
  applyMiddleware,
  compose,
  legacy_createStore as createStore,
  type Middleware,
  type Store,
  type StoreEnhancer,
} from 'redux';
import createSagaMiddleware from 'redux-saga';

import { holdStore } from '#/core/state/storeHolder';
import { ghostCardMiddleware } from '#/features/shopping/singleUseCard/hideDisabledStores';
import { crashReporter } from './crashReporter';
import { rootReducer } from './rootReducer';
import { rootSaga } from './rootSaga';

/** Drops the `NO_ACTION` that some creators give where there is nothing to do. */
const skipUntypedActions: StoreEnhancer = next => (reducer, preloadedState) => {
  const store = next(reducer, preloadedState);
  return { ...store, dispatch: action => (action.type ? store.dispatch(action) : action) };
};

/** Most actions change nothing: the hundreds of components on show then need not look. */
const tellingOfChanges = <Built extends Store>(store: Built): Built => ({
  ...store,
  subscribe: listener => {
    let seen = store.getState();
    return store.subscribe(() => {
      const state = store.getState();
      if (state === seen) return;
      seen = state;
      listener();
    });
  },
});

export const configureStore = (...observers: Middleware[]) => {
  const sagas = createSagaMiddleware();
  // The flows come first: they see each action as it was dispatched.
  const enhancer: StoreEnhancer = compose(
    applyMiddleware(sagas, crashReporter, ghostCardMiddleware, ...observers),
    skipUntypedActions,
  );
  const built = tellingOfChanges(createStore(rootReducer, enhancer));
  holdStore(built);
  sagas.run(rootSaga);
  return built;
};

export const store = configureStore();
