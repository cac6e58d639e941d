import assert from 'node:assert/strict';

import { answerChallenge, holdUpCard, submitCard, TEST_CARDS } from './support/cardForm';
import { journey } from './support/journey';
import { logIn } from './support/logIn';
import {
  booksOf,
  byId,
  chooseAmount,
  chooseMethod,
  openOrder,
  PAID,
  submitPayment,
} from './support/orderPayments';
import type { Phone } from './support/phone';
import { openRoute, waitForRoute } from './support/routes';

const VAULT = '/card-vault/tokenise';
const SAVED_CARD_CODE = '7373';

/** A test card's number, also in groups, or a security code as a value of its own. */
const CARD_DATA = /4000( ?0000){2}|4111( ?1111){2}|["=]7373?(?![\w.-])/;

/** Gives a way to check that card data has reached the vault so many times, and nothing else at all. */
const watchCardData = async (phone: Phone) => {
  const { page, context } = phone;
  const toVault: string[] = [];
  const elsewhere: string[] = [];
  const logged: Promise<unknown>[] = [];
  context.on('request', request => {
    const body = request.postData() ?? '';
    const isVault = new URL(request.url()).pathname === VAULT;
    if (isVault) toVault.push(body);
    elsewhere.push(request.url(), ...Object.values(request.headers()), isVault ? '' : body);
  });
  page.on('framenavigated', frame => elsewhere.push(frame.url()));
  page.on('console', message => {
    logged.push(...message.args().map(value => value.jsonValue().catch(() => message.text())));
  });
  // What is stored and removed again counts too.
  const noteWrites = () => {
    const setItem = Reflect.get(Storage.prototype, 'setItem');
    Storage.prototype.setItem = function (key, value) {
      // oxlint-disable-next-line no-console -- the journey listens there
      console.debug(key, value);
      setItem.call(this, key, value);
    };
  };

  await page.evaluate(noteWrites);

  return async (times: number) => {
    const calls = await phone.calls();
    assert.ok(
      calls.some(({ operation }) => operation === 'init'),
      'The oldest calls are gone',
    );
    const seen = [
      ...elsewhere,
      ...(await Promise.all(logged)),
      ...calls,
      ...phone.crashes,
      await context.storageState({ indexedDB: true }),
      await page.evaluate(() => history.state),
    ];
    const texts = seen.map(item => (typeof item === 'string' ? item : JSON.stringify(item)));
    assert.deepEqual(
      texts.filter(text => CARD_DATA.test(text)),
      [],
    );
    assert.equal(toVault.filter(body => CARD_DATA.test(body)).length, times);
  };
};

const passChallengeAndScan = async (phone: Phone) => {
  await answerChallenge(phone, 'Yes, it is me');
  await phone.page.getByRole('button', { name: 'Scan card', exact: true }).click();
  await holdUpCard(phone, '0044');
};

journey('the data of a card that is added reaches the vault alone', async world => {
  const phone = await world.openPhone({ country: 'GB' });
  const { page } = phone;
  await logIn(phone, 'emma@mail.test');
  const checkToldVaultAlone = await watchCardData(phone);
  await openRoute(phone, 'addCard');

  await page.route(`**${VAULT}`, route => route.abort(), { times: 1 });
  await submitCard(phone, TEST_CARDS.plain);
  await phone.see('there was a problem with your card');
  await submitCard(phone, TEST_CARDS.refused);
  await phone.see('your payment method was not accepted');
  await submitCard(phone, TEST_CARDS.challengedAndScanned);
  await passChallengeAndScan(phone);
  await phone.see('Successfully added Visa •••• 0044');

  await checkToldVaultAlone(3);
});

journey("a paying card's data, new or saved, reaches the vault alone", async world => {
  const phone = await world.openPhone();
  await logIn(phone, 'jordan@mail.test');
  const checkToldVaultAlone = await watchCardData(phone);
  await openOrder(phone, booksOf('jordan@mail.test', 'plain'));

  await chooseAmount(phone);
  await chooseMethod(phone, /1005/);
  await byId(phone, 'savedCardSecurityCode').fill(SAVED_CARD_CODE);
  await submitPayment(phone);
  await phone.see(PAID);
  await phone.settle();

  await chooseAmount(phone);
  await phone.page.getByRole('tab', { name: 'New payment method' }).click();
  await submitCard(phone, TEST_CARDS.challengedAndScanned);
  await passChallengeAndScan(phone);
  await phone.settle();
  await waitForRoute(phone, 'orderMain');

  await checkToldVaultAlone(2);
});
