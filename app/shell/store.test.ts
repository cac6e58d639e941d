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
