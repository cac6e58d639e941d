import { legacy_createStore as createStore, applyMiddleware } from 'redux';
import createSagaMiddleware from 'redux-saga';

import { queueSnackBar } from './actions';
import { snackBarReducer } from './reducer';
import { snackBarRootSaga } from './sagas';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it('shows one snack bar at a time, in order, with a pause between them', async () => {
  const saga = createSagaMiddleware();
  const store = createStore(snackBarReducer, applyMiddleware(saga));
  saga.run(snackBarRootSaga);
  const shownAfter = async (milliseconds: number) => {
    await jest.advanceTimersByTimeAsync(milliseconds);
    return store.getState().currentSnackBar?.message;
  };

  store.dispatch(queueSnackBar({ message: 'first' }));
  store.dispatch(queueSnackBar({ message: 'none', duration: 0 }));
  store.dispatch(queueSnackBar({ message: 'last', duration: 1000, channel: 'loyalty' }));

  expect(await shownAfter(3999)).toBe('first');
  expect(await shownAfter(2)).toBeUndefined();
  expect(await shownAfter(300)).toBeUndefined();
  expect(await shownAfter(310)).toBe('last');
  expect(store.getState().currentSnackBar).toMatchObject({ channel: 'loyalty' });
  expect(await shownAfter(1000)).toBeUndefined();
});
