import { fireEvent, screen } from '@testing-library/react-native';

import { linkedFlyer } from '#/backend/families/account/account';
import { action } from '#/core/state/actions';
import { fetchConsumer } from '#/features/account/consumer/actions';
import { FETCH_CONSUMER_IDENTITIES_SUCCESS } from '#/features/comingIn/idCheck/actions';
import { getCurrentWorkflow } from '#/features/comingIn/idCheck/selectors';
import { CachedImage } from '#/platform/views/cachedImage';
import { startApp } from '#/test/startApp';
import { UpdateProfile } from './UpdateProfile';

const ELIGIBILITY = 'GET deactivate/eligible';
const row = (title: string) => screen.getByTestId(`profileRow:${title}`);

test.each([
  [{ nonZeroBalanceOrders: true, pendingOrders: true }, 'deactivationErrorOutstandingBalance'],
  [{ pendingOrders: true, eligible: true }, 'deactivationErrorUpcomingOrder'],
  [{ eligible: true }, 'deactivationFormContainer'],
  [{}, 'tabRoot'],
])('closing an account with %j leads to %s', async (eligibility, route) => {
  const app = await startApp('jordan');
  app.backEnd.answers[ELIGIBILITY] = eligibility;
  await app.show(<UpdateProfile />);
  fireEvent.press(screen.getByText('Close my account'));
  expect(app.navigator.current()).toBe(route);
});

test.each([
  ['paused', 'newest', 'Reactivate Account', 'reactivationFormVerify'],
  ['hardship', 'newest', 'Close my account', 'tabRoot'],
  ['camille', 'older', 'Fermer mon compte', 'deactivationContactUsContainer'],
] as const)('for %s with the %s flags, "%s" leads to %s', async (name, flagSet, label, route) => {
  const app = await startApp(name, { flagSet });
  await app.show(<UpdateProfile />);
  fireEvent.press(screen.getByText(label));
  expect(app.navigator.current()).toBe(route);
});

test('with the default flags an American has initials, and no way to close the account', async () => {
  const app = await startApp('first', { flagSet: 'defaults' });
  await app.show(<UpdateProfile />);
  expect(screen.getByText('AB')).toBeOnTheScreen();
  expect(row('Delivery address')).toHaveTextContent(/240 Pine Street/);
  expect(screen.queryByText(/Close my account|Qantas|Verified/)).toBeNull();
  expect(app.backEnd.callsOf('GET sms/status')).toEqual([]);
});

test('without SMS, neither e-mail nor mobile can be changed', async () => {
  const app = await startApp('jordan');
  app.backEnd.answers['GET sms/status'] = { smsEnabled: false };
  await app.show(<UpdateProfile />);
  fireEvent.press(row('Email address'));
  fireEvent.press(row('Mobile phone'));
  expect(app.navigator.current()).toBe('tabRoot');
});

test.each([1, 2])('after %i refused flips the switch is back, with a passing note', async flips => {
  const app = await startApp('jordan', { flags: { 'settings-marketing-redesign': false } });
  for (const method of ['PUT', 'DELETE']) app.backEnd.fail(`${method} marketing`, '500');
  await app.show(<UpdateProfile />);
  const toggle = () => screen.getByLabelText('Subscriptions');
  for (let flip = 0; flip < flips; flip += 1) fireEvent(toggle(), 'valueChange');
  await app.pass(1000);
  expect(toggle()).toHaveProp('value', true);
  // After two flips nothing has been lost.
  expect(screen.queryAllByText('Sorry, something went wrong.')).toHaveLength(flips % 2);
  await app.pass(5000);
  expect(screen.queryByText('Sorry, something went wrong.')).toBeNull();
});

test('a flip whose answer was lost holds, and its reading back spares a newer flip', async () => {
  const app = await startApp('jordan', { flags: { 'settings-marketing-redesign': false } });
  app.backEnd.fail('DELETE marketing', 'lost after accepted');
  await app.show(<UpdateProfile />);
  const toggle = () => screen.getByLabelText('Subscriptions');
  fireEvent(toggle(), 'valueChange');
  await app.pass(1000);
  expect(toggle()).toHaveProp('value', false);
  expect(screen.queryByText('Sorry, something went wrong.')).toBeNull();

  app.backEnd.fail('PUT marketing', '500');
  const release = app.backEnd.hold('GET marketing');
  fireEvent(toggle(), 'valueChange');
  await app.pass(1000);
  fireEvent(toggle(), 'valueChange');
  release();
  await app.settle();
  expect(toggle()).toHaveProp('value', true);
});

test('who is not verified starts the identity check from their name', async () => {
  const app = await startApp('olivia');
  await app.send(
    action(FETCH_CONSUMER_IDENTITIES_SUCCESS, { data: { identityCheckStatus: 'NOT_VERIFIED' } }),
  );
  await app.show(<UpdateProfile />);
  expect(screen.getByText('Verify your account to use Lumora.')).toBeOnTheScreen();
  fireEvent.press(row('Name'));
  expect(getCurrentWorkflow(app.getState())).toBe('PROFILE');
});

test('with new links switched off, only a linked member has the flyer row', async () => {
  const flags = { 'qantas-frequent-flyer-registration-enabled': false };
  const app = await startApp('olivia', { flags });
  await app.show(<UpdateProfile />);
  expect(screen.queryByText('Qantas Frequent Flyer')).toBeNull();

  linkedFlyer(app.consumer).flyer = { memberId: '1234567', surname: 'Harris', linkedAt: '' };
  await app.send(fetchConsumer());
  fireEvent.press(screen.getByText('1234567'));
  expect(app.navigator.current()).toBe('flightEligibilityCriteria');
});

test('the avatar is asked for by the lower-case e-mail, and gives way to initials', async () => {
  const app = await startApp('olivia');
  app.consumer.email = 'Olivia@Mail.Test';
  await app.send(fetchConsumer());
  await app.show(<UpdateProfile />);
  const picture = screen.UNSAFE_getByType(CachedImage);
  expect(picture.props.source.uri).toMatch(
    /\/avatar\/07f7b22769ca24ea412cd3cbc8fdc6ea\?d=404&s=200$/,
  );
  fireEvent(picture, 'error');
  expect(screen.getByText('OH')).toBeOnTheScreen();
});
