import { screen } from '@testing-library/react-native';

import { SEED_PASSWORD } from '#/backend/state/consumers';
import { login } from '#/features/comingIn/auth/actions';
import { LoginMain } from '#/features/comingIn/login/screens/LoginMain';
import { startApp } from '#/test/startApp';

test('who is told to try again, as nothing loaded, finds the e-mail in the form', async () => {
  const app = await startApp('ontime', { signedOut: true });
  app.backEnd.fail('GET consumers', '500');
  await app.send(login('ontime@mail.test', '', SEED_PASSWORD, 'US'));
  await app.waitOut();
  expect(app.navigator.current()).toBe('login');
  await app.show(<LoginMain />);
  expect(screen.getByText('Something went wrong. Please try again.')).toBeOnTheScreen();
  expect(screen.getByTestId('loginEmail').props.value).toBe('ontime@mail.test');
});
