import { applyMiddleware, legacy_createStore as createStore, type Store } from 'redux';
import createSagaMiddleware from 'redux-saga';

import { setSettings } from '#/core/config/settings';
import * as flagSelectors from '#/core/featureFlags/selectors';
import { navigateToRouteRoutine, switchTab } from '#/core/navigation/actions';
import { setTabShown } from '#/core/sharedComponents/toast/actions';
import { APP_DID_MOUNT } from '#/core/state/appDidMount';
import type { RootState } from '#/core/state/types';
import * as consumerSelectors from '#/features/account/consumer/selectors';
import { store } from '#/shell/store';
import { developmentSettings } from '#/web/appSettings';
import { started } from './countedSaga';

/** About as many as the tabs and a screen over them hold. */
const SUBSCRIBERS = 100;

/** What a change of screen sends: two start a worker, two change the state. */
const ACTIONS = [
  switchTab('myLumoraTab'),
  navigateToRouteRoutine.trigger({ route: 'profile' }),
  setTabShown(true),
  setTabShown(false),
];

const selectors = Object.entries({ ...consumerSelectors, ...flagSelectors })
  .filter(
    ([name, select]) =>
      name.startsWith('get') && typeof select === 'function' && select.length <= 1,
  )
  .map(([, select]) => select as (state: RootState) => unknown);

/** As `useSelector` does: it selects again whenever the state is another. */
const watch = (select: (state: RootState) => unknown) => {
  let seen: RootState | undefined;
  return () => {
    const state = store.getState();
    if (state !== seen) select(state);
    seen = state;
  };
};

/** The least that the libraries can do, for the real store to be held against. */
const emptyStore = createStore(
  (state: object = {}) => state,
  applyMiddleware(createSagaMiddleware()),
);

const time = (target: Store, count: number) => {
  const startedAt = performance.now();
  for (let index = 0; index < count; index += 1) target.dispatch(ACTIONS[index % ACTIONS.length]);
  return (performance.now() - startedAt) / count;
};

setSettings(developmentSettings({ brand: 'Lumora', region: 'NORTH_AMERICA' }, 'http://localhost/'));
store.dispatch({ type: APP_DID_MOUNT });
process.stdout.write(`\nflows ${started.flows}\n`);
const watchers = Array.from({ length: SUBSCRIBERS }, (_, index) =>
  watch(selectors[index % selectors.length]),
);
// The provider subscribes for all of them.
store.subscribe(() => watchers.forEach(look => look()));
time(store, 200);
// All else that the machine does only adds time: the quickest of many short rounds tells the store's own.
const rounds = Array.from({ length: 200 }, () => ({
  action: time(store, 20),
  empty: time(emptyStore, 2000),
}));
const quickest = (figure: 'action' | 'empty') => Math.min(...rounds.map(round => round[figure]));
process.stdout.write(`\nmilliseconds ${quickest('action')} ${quickest('empty')}\n`);
process.exit(0);
