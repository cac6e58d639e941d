import {
  getPersistentRollingTokenAllUsers,
  getPersistentRollingTokenEnabled,
  getPersistentRollingTokenValidity,
  storeRollingToken,
} from './rollingTokenStorage';

test('the rolling-token settings have defaults until they are stored', async () => {
  const read = () =>
    Promise.all([
      getPersistentRollingTokenEnabled(),
      getPersistentRollingTokenValidity(),
      getPersistentRollingTokenAllUsers(),
    ]);
  expect(await read()).toEqual([null, 30, false]);
  await storeRollingToken({ enabled: true, validityInSeconds: 0, allUsers: true });
  expect(await read()).toEqual([true, 0, true]);
});
