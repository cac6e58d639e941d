/*
 * Shows that one failure stays contained: a broken root doesn't stop its neighbours, and a broken
 * worker doesn't stop its watcher. Both tests run sagas without a store and compare the dispatched
 * actions and the recorded errors.
 */
import { runSaga, stdChannel } from 'redux-saga';
import { put, take, takeEvery } from 'redux-saga/effects';

import { forgetCalls, recordedCalls } from '../../platform/calls.web';
import { guard, startRoot } from './sagaHelpers';
import type { AnyAction, Saga } from './types';

/**
 * Both outside dispatches and the sagas' own puts pass through dispatch, so actions lists them in
 * one order. Starting a root must not wait for its end, or the second would never be listening.
 */
const run = (...roots: (() => Saga)[]) => {
  const channel = stdChannel<AnyAction>();
  const actions: string[] = [];
  const dispatch = (action: AnyAction) => {
    actions.push(action.type);
    channel.put(action);
  };
  runSaga({ channel, dispatch }, function* start(): Saga {
    for (const root of roots) yield startRoot(root);
  });
  return { dispatch, actions };
};

const recordedErrors = () =>
  recordedCalls('crashLog').map(({ details: [message] }) => message as string);

beforeEach(forgetCalls);

it('a root that fails is recorded, and the others go on', () => {
  const { dispatch, actions } = run(
    function* failing(): Saga {
      yield take('go');
      throw new Error('out of order');
    },
    function* working(): Saga {
      yield take('go');
      yield put({ type: 'gone' });
    },
  );
  dispatch({ type: 'go' });
  expect(actions).toEqual(['go', 'gone']);
  expect(recordedErrors()).toEqual(['out of order']);
});

// An uncaught error in a worker forked by takeEvery would end the watcher too. With guard, the
// refused first action is recorded and the second still yields "done".
it('a watcher goes on after its worker failed', () => {
  function* worker({ isGood }: AnyAction): Saga {
    if (!isGood) throw new Error('refused');
    yield put({ type: 'done' });
  }
  const { dispatch, actions } = run(function* root(): Saga {
    yield takeEvery('do', guard(worker));
  });
  dispatch({ type: 'do', isGood: false });
  dispatch({ type: 'do', isGood: true });
  expect(actions).toEqual(['do', 'do', 'done']);
  expect(recordedErrors()).toEqual(['refused']);
});
