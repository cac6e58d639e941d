import { SEED_PASSWORD } from '#/backend/state/consumers';
import { login } from '#/features/comingIn/auth/actions';
import { recordedCalls } from '#/platform/measuring/calls.web';
import { startApp } from '#/test/startApp';

test("who logs in after somebody who hadn't signed out doesn't get that one's cookies", async () => {
  const app = await startApp('jordan');
  const logIn = (name: string) => app.send(login(`${name}@mail.test`, '', SEED_PASSWORD, 'US'));
  await logIn('jordan');
  expect(recordedCalls('cookies')).toHaveLength(0);
  await logIn('till');
  expect(recordedCalls('cookies')).toMatchObject([{ operation: 'clearAll' }]);
});
