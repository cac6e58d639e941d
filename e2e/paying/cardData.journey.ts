import { answerChallenge, holdUpCard, submitCard, TEST_CARDS } from '../support/cardForm';
import { journey } from '../support/journey';
import {
  booksOf,
  byId,
  chooseAmount,
  chooseMethod,
  openOrder,
  PAID,
  submitPayment,
} from '../support/orderPayments';
import type { Phone } from '../support/phone';
import { openRoute, waitForRoute } from '../support/routes';
import { watchSecret } from '../support/secrets';

const VAULT = '/card-vault/tokenise';
const SAVED_CARD_CODE = '7373';

/** A test card's number, also in groups, or a security code as a value of its own. */
const CARD_DATA = /4000( ?0000){2}|4111( ?1111){2}|["=]7373?(?![\w.-])/;

const watchCardData = (phone: Phone) => watchSecret(phone, CARD_DATA, new RegExp(`^${VAULT}$`));

const passChallengeAndScan = async (phone: Phone) => {
  await answerChallenge(phone, 'Yes, it is me');
  await phone.page.getByRole('button', { name: 'Scan card', exact: true }).click();
  await holdUpCard(phone, '0044');
};

journey('the data of a card that is added reaches the vault alone', async world => {
  const phone = await world.openPhone({ country: 'GB' }, { signedInAs: 'emma@mail.test' });
  const { page } = phone;
  const checkToldVaultAlone = await watchCardData(phone);
  await openRoute(phone, 'addCard');

  await page.route(`**${VAULT}`, route => route.abort(), { times: 1 });
  await submitCard(phone, TEST_CARDS.plain);
  await phone.see('we encountered a problem');
  await submitCard(phone, TEST_CARDS.refused);
  await phone.see('your payment method was not accepted');
  await submitCard(phone, TEST_CARDS.challengedAndScanned);
  await passChallengeAndScan(phone);
  await phone.see('Successfully added Visa •••• 0044');

  await checkToldVaultAlone(3);
});

journey("a paying card's data, new or saved, reaches the vault alone", async world => {
  const phone = await world.openPhone({}, { signedInAs: 'jordan@mail.test' });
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
