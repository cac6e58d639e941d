import { screen, userEvent } from '@testing-library/react-native';

import { Summary } from '#/features/account/myLumora/components/Summary';
import { getAmountDueSummary } from '#/features/paying/orders/actions';
import { EVERY_FAULT } from '#/test/fakeBackEnd';
import { startApp } from '#/test/startApp';
import { getCreditLimit as fetchCreditLimit } from './actions';
import { getErrorMessage } from './selectors';

const LIMIT = 'GET consumers/limit';

test.each(EVERY_FAULT)('%s: the known limit stays, and nobody asks again', async fault => {
  const app = await startApp('ontime');
  await app.send(fetchCreditLimit());
  const { limit } = app.getState().creditLimit;
  expect(limit?.amount).toBeGreaterThan(0);

  app.backEnd.fail(LIMIT, fault);
  await app.send(fetchCreditLimit());
  await app.waitOut();

  expect(app.backEnd.callsOf(LIMIT)).toHaveLength(2);
  expect(app.getState().creditLimit).toMatchObject({ limit, isFetching: false });
  expect(getErrorMessage(app.getState())).not.toBeNull();

  app.backEnd.mend();
  await app.send(fetchCreditLimit());
  expect(getErrorMessage(app.getState())).toBeNull();
});

test('a token that has run out is renewed before the limit is asked for', async () => {
  const app = await startApp('ontime');
  jest.setSystemTime(Date.now() + 31 * 60_000);
  await app.send(fetchCreditLimit());
  expect(app.backEnd.callsOf('POST login/device')).toHaveLength(1);
  expect(app.backEnd.callsOf(LIMIT)).toHaveLength(1);
  expect(getErrorMessage(app.getState())).toBeNull();
});

test.each([
  ['before', [getAmountDueSummary, fetchCreditLimit]],
  ['after', [fetchCreditLimit, getAmountDueSummary]],
])('an overdue payment heard of %s the limit leaves nothing to spend', async (_when, questions) => {
  const app = await startApp('jordan');
  app.backEnd.answers[LIMIT] = { creditLimit: { amount: '500.00', currency: 'USD' } };
  for (const ask of questions) await app.send(ask());
  expect(app.getState().creditLimit.limit).toEqual({ amount: 0, currency: 'USD' });
});

test('the account tab shows the limit that comes while it is open', async () => {
  const app = await startApp('remboursement');
  const release = app.backEnd.hold(LIMIT);
  await app.send(fetchCreditLimit());
  await app.show(<Summary />);
  expect(screen.getByTestId('limitValue')).toHaveTextContent('€-');

  release();
  await app.settle();
  expect(screen.getByTestId('limitValue')).toHaveTextContent(/^[1-9][\d\s]*,\d\d\s€$/);

  await userEvent.press(screen.getByTestId('profileSettings'));
  expect(app.navigator.stack()).toEqual(['tabRoot', 'profile']);
});
