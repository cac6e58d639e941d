import { linksFor } from '#/backend/phonePage/links';
import { findByEmail } from '#/backend/state/consumers';
import { turnPage } from '../support/cardSetUp';
import { waitForCardTab } from '../support/cardTab';
import { waitForPage, webPage } from '../support/inAppBrowser';
import { journey } from '../support/journey';
import type { Phone } from '../support/phone';
import { waitForRoute } from '../support/routes';
import { watchSecret } from '../support/secrets';

/** The last four, as a value of their own. */
const DIGITS = /["=](0000|0010|0020|7305)(?![\w.-])/;

const press = async ({ page }: Phone, name: string) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true }).last().click();

const joinFromAccountTab = async (phone: Phone) => {
  await phone.page.getByTestId('myLumoraTab').click();
  await press(phone, 'Join now');
  await phone.see('Pay in 4, anywhere you tap');
  await phone.settle();
  await press(phone, 'Get started');
};

const sendDigits = async (phone: Phone, digits: string) => {
  await waitForRoute(phone, 'idvConfirmInfo');
  await phone.settle();
  await phone.page.getByLabel('Enter Last 4 digits of SSN').fill(digits);
  await turnPage(phone, 'Continue application');
};

/** From the review of the price to the billing service's page, and back. */
const pay = async (phone: Phone, button: string | RegExp, review = 'Continue application') => {
  await waitForRoute(phone, 'membershipConfirmPurchase');
  await press(phone, review);
  await waitForPage(phone, 'Crest Card Program');
  await webPage(phone).getByRole('button', { name: button }).click();
};

journey('an American joins, after every check and payment that can fail', async world => {
  const phone = await world.openPhone({}, { signedInAs: 'jordan@mail.test' });
  const digitsToldBackEndAlone = await watchSecret(
    phone,
    DIGITS,
    /\/identity_verification\/verify$/,
  );

  await joinFromAccountTab(phone);
  await phone.picture('join-identity');
  await sendDigits(phone, '0000');
  await phone.see('We were unable to verify your identity');
  await press(phone, 'Try again');
  await sendDigits(phone, '0010');
  await phone.see('There is a freeze or lock on your credit report from Experian.');
  await press(phone, 'Back to Shop');

  await joinFromAccountTab(phone);
  await sendDigits(phone, '0020');
  await waitForRoute(phone, 'idvError');
  await phone.settle();
  await phone.pressBack();

  await joinFromAccountTab(phone);
  await sendDigits(phone, '7305');
  await phone.see('Lumora Crest Card Program $9.99 a month');
  await digitsToldBackEndAlone(4);
  await pay(phone, 'Pay with a card that is declined');
  await phone.see('Payment declined, please check card details and retry');
  await press(phone, 'Update and try again');
  await pay(phone, 'Pay $9.99');
  await phone.see("Please don't close this screen");
  await phone.picture('join-paying');
  await phone.see("Great! You've been approved");
  await press(phone, 'Submit application');
  await phone.see('Lumora Card replaced in your wallet');
  await phone.page.waitForTimeout(4000);
  await phone.picture('join-upgraded');
  await press(phone, 'Shop now');
  await waitForCardTab(phone);
  await phone.page.getByTestId('membershipManagementBtn').waitFor();
  await phone.picture('join-member');
});

journey('who has left joins again, and hears later that the payment went through', async world => {
  const phone = await world.openPhone({}, { signedInAs: 'member-left@mail.test', hasClock: true });
  const { page } = phone;
  const links = linksFor(findByEmail('member-left@mail.test')!);
  await phone.settle();
  await phone.send('link', links['Join the membership']);
  await waitForRoute(phone, 'membershipManagement');
  await phone.pressBack();
  await waitForRoute(phone, 'shopDirectory');
  await phone.send('link', links['Manage the membership']);
  await press(phone, 'Renew');
  await sendDigits(phone, '7305');
  await pay(phone, 'Pay with a slow bank');
  await waitForRoute(phone, 'membershipBillingStatus');
  const timeout = page.getByText('Please do not try again until we notify you.');
  while (!(await timeout.isVisible())) {
    await phone.settle();
    await page.clock.runFor(2000);
  }
  await press(phone, 'Back to Shop');
  await phone.see(/payment was approved/);
  await press(phone, 'Continue');
  await waitForRoute(phone, 'membershipConfirmation');
});

journey('an Australian joins, leaves, and is told when to come back', async world => {
  const phone = await world.openPhone({ country: 'AU' }, { signedInAs: 'olivia@mail.test' });
  const { page } = phone;
  await joinFromAccountTab(phone);
  await pay(phone, 'Pay $9.99', 'Confirm');
  await phone.see('Great! Your payment was successful');
  await press(phone, 'Continue');
  await press(phone, 'Start shopping now');
  await waitForCardTab(phone);

  await page.getByTestId('membershipManagementBtn').click();
  await press(phone, 'Invoice history');
  await phone.see('Invoices');
  await page.getByRole('button', { name: /, 20\d\d$/ }).click();
  await phone.see('Download PDF');
  await phone.picture('join-invoice');
  await phone.pressBack();
  await phone.pressBack();

  await press(phone, 'Cancel Lumora Crest Card');
  await phone.see(/12 month waiting period/);
  await phone.picture('join-cancel');
  await press(phone, 'Cancel anyway');
  await phone.see('Sorry to see you go');
  await phone.picture('join-cancelled');
  await phone.pressBack();
  await phone.see(/you can signup again on \d/);
  await phone.picture('join-again-on');
});

journey('a member adds the card to the wallet', async world => {
  const phone = await world.openPhone({}, { signedInAs: 'member-nocard@mail.test' });
  const { page } = phone;
  await page.getByTestId('walletTab').click();
  await press(phone, 'Add to Google Pay');
  await page.getByRole('textbox', { name: 'Enter verification code' }).fill('123456');
  const wallet = page.getByRole('dialog', { name: 'Google Pay' });
  await wallet.getByRole('button', { name: 'Add card' }).click();
  await waitForRoute(phone, 'membershipWelcome');
  await page.waitForTimeout(4000);
  await phone.picture('join-welcome');
  await press(phone, 'Shop now');
  await waitForCardTab(phone);
});

journey('who may not join is led back to the service card', async world => {
  const email = 'member-refused@mail.test';
  const phone = await world.openPhone({}, { signedInAs: email });
  await phone.settle();
  await phone.send('link', linksFor(findByEmail(email)!)['Join the membership']);
  await phone.see(/you don’t meet the eligibility criteria/);
  await press(phone, 'OK, got it');
  await waitForCardTab(phone);
});
