import { loginWithBiometrics, updateBiometricsCredentials } from './actions';
import { biometricsDebuggingReducer } from './debuggingReducer';

test('keeps the last five steps and errors, and no credential', () => {
  const errors = [1, 2, 3, 4, 5, 6].map(number => new Error(String(number)));
  const sent = [
    ...errors.map(error => loginWithBiometrics.failed(error)),
    updateBiometricsCredentials.request('jo@example.com', 'secret'),
    updateBiometricsCredentials.succeeded(),
  ];
  const state = sent.reduce(biometricsDebuggingReducer, undefined);
  expect(state?.loginErrors).toEqual(errors.slice(1));
  expect(state?.history).toHaveLength(5);
  expect(state?.history.at(-1)).toEqual(updateBiometricsCredentials.succeeded());
  expect(JSON.stringify(state)).not.toContain('secret');
});
