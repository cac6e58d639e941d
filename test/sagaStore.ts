import { applyMiddleware, legacy_createStore as createStore } from 'redux';
import createSagaMiddleware from 'redux-saga';

import type { AppAction } from '#/core/state/actions';
import { openSwitchboard } from '#/core/state/effects';
import { holdStore } from '#/core/state/storeHolder';
import type { AnyAction, RootState, Saga } from '#/core/state/types';
import { rootReducer } from '#/shell/rootReducer';

/** The app's own slices with a few features' flows on them. `actions` lists all that went through the store. */
export const startSagas = (...roots: (() => Saga<unknown>)[]) => {
  const actions: AnyAction[] = [];
  const sagas = createSagaMiddleware();
  const store = createStore((state: RootState | undefined, action: AnyAction) => {
    actions.push(action);
    return rootReducer(state, action as AppAction);
  }, applyMiddleware(sagas));
  holdStore(store);
  const tasks = roots.map(root =>
    sagas.run(function* run(): Saga<unknown> {
      yield* openSwitchboard();
      return yield* root();
    }),
  );

  const find = (type: string) => actions.findLast(action => action.type === type);

  return {
    ...store,
    actions,
    find,
    /** For flows that end by themselves. */
    finished: () => Promise.all(tasks.map(task => task.toPromise())),
    /** Resolves with the action of this type, at once when there was one. */
    seen: (type: string) =>
      new Promise<AnyAction>(resolve => {
        const check = () => {
          const action = find(type);
          if (action) resolve(action);
          return action;
        };
        if (check()) return;
        const stop = store.subscribe(() => check() && stop());
      }),
  };
};
