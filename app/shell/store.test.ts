import { switchTab } from '#/core/navigation/actions';
import { setTabShown } from '#/core/sharedComponents/toast/actions';
import type { AppAction } from '#/core/state/actions';
import { loggedMessages } from '#/platform/measuring/crashLog.web';
import { configureStore } from './store';

jest.mock('./rootSaga', () => ({ rootSaga: function* none() {} }));

test('an action without a type, as a switched-off feature makes it, is dropped', () => {
  const store = configureStore();
  const before = store.getState();
  const untyped = { type: null } as unknown as AppAction;
  expect(store.dispatch(untyped)).toBe(untyped);
  expect(store.getState()).toBe(before);
  expect(loggedMessages()).toEqual([]);

  store.dispatch({ type: 'error/CLEAR_ERROR' });
  expect(loggedMessages()).toEqual(['error/CLEAR_ERROR']);
});

test('a screen hears of another state, and of no other action', () => {
  const store = configureStore();
  const listener = jest.fn();
  store.subscribe(listener);
  store.dispatch(setTabShown(false));
  store.dispatch(switchTab('loyalty'));
  expect(listener).toHaveBeenCalledTimes(1);
});
