import { requestStatusReducer } from './reducer';

test('keeps the outcome of the last action of a family', () => {
  const error = 404;
  const failed = requestStatusReducer(undefined, { type: 'LOGIN_FAILURE', payload: { error } });
  expect(failed.LOGIN).toMatchObject({
    isLoading: false,
    hasFailed: true,
    hasSucceeded: false,
    error,
  });

  const again = requestStatusReducer(failed, { type: 'LOGIN_REQUEST' });
  expect(again.LOGIN).toMatchObject({ isLoading: true, hasFailed: false, error: undefined });
});

test.each([
  ['A_REQUEST_B_SUCCESS', ['A_REQUEST_B']],
  ['A_REQUESTED', ['A']],
  ['cashback/OPT_IN/REQUEST', []],
])('files %s under %s', (type, names) => {
  expect(Object.keys(requestStatusReducer(undefined, { type }))).toEqual(names);
});
