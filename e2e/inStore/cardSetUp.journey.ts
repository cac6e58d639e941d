import { holdUpCard } from '../support/cardForm';
import { addCard, answerWallet, enterCode, turnPage } from '../support/cardSetUp';
import { logInToCheck, pressClose, tap, type } from '../support/documentChecks';
import { journey } from '../support/journey';
import { passPrompts, PROMPT_CLOSERS } from '../support/logIn';
import type { Phone } from '../support/phone';
import { openRoute, waitForRoute } from '../support/routes';
import { completeProfile, createAccount } from '../support/signUp';

const press = ({ page }: Phone, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true }).last().click();

const openTab = ({ page }: Phone) => page.getByRole('tab', { name: 'In-Store' }).click();

const seeReadyCard = ({ page }: Phone) => page.getByTestId('primaryBtn').first().waitFor();

const seeReadyCardAfterRestart = async (phone: Phone) => {
  await phone.openApp();
  await passPrompts(phone);
  await openTab(phone);
  await seeReadyCard(phone);
};

journey('an American sets the card up at the second try, and it stays ready', async world => {
  const phone = await world.openPhone({}, { signedInAs: 'nocard@mail.test' });
  const { page } = phone;
  await openTab(phone);
  await turnPage(phone, 'Continue');
  await turnPage(phone, 'Set up to start shopping');

  await page.getByLabel('Enter Last 4 digits of SSN').fill('8642');
  await turnPage(phone, 'Continue application');
  await press(phone, 'Add to Google Pay');
  await enterCode(phone, '000000');
  await phone.see('Code is incorrect or has expired');
  await phone.picture('wrong-code');
  await enterCode(phone, '123456');
  await answerWallet(phone, 'Google Pay', 'Cancel');

  await addCard(phone, 'Google Pay', 'Add card');
  await phone.see('Setup complete');
  await press(phone, 'Pay in-store now');
  await seeReadyCard(phone);
  await seeReadyCardAfterRestart(phone);
});

journey(
  'on an iPhone the tutorial is skipped, the wallet refuses, then watch and phone take the card',
  async world => {
    const phone = await world.openPhone(
      { country: 'GB', system: 'ios', flagSet: 'older' },
      { signedInAs: 'nocard-gb@mail.test' },
    );
    const { page } = phone;
    await openTab(phone);
    await turnPage(phone, 'Get started');
    await turnPage(phone, 'Continue');
    await phone.picture('tutorial-last');
    await press(phone, 'Where can I shop in-store?');
    await page.getByTestId('cardSetupBtn').click();

    await addCard(phone, 'Apple Wallet', 'Make the wallet refuse it');
    await phone.see("couldn't be added to your wallet");
    await phone.settle();
    await phone.picture('refused');
    await addCard(phone, 'Apple Wallet', 'Add to Apple Watch');
    await phone.see('The Card has been added to your Apple Watch');
    await press(phone, 'Add to Apple Wallet');
    await answerWallet(phone, 'Apple Wallet', 'Add card');
    await press(phone, 'Pay in-store now');
    await seeReadyCard(phone);
    await seeReadyCardAfterRestart(phone);
  },
);

journey('a payment card is scanned on the way to the wallet', async world => {
  const phone = await world.openPhone(
    {},
    {
      signedInAs: 'card-scan@mail.test',
      flags: { 'in-store-idv': false, 'direct-to-wallet': true },
    },
  );
  await openTab(phone);
  await turnPage(phone, 'Continue');
  await phone.page.getByText('Payment Authorization', { exact: true }).click({ trial: true });
  await phone.picture('terms');
  await phone.page.getByText('Payment Authorization', { exact: true }).click();
  await waitForRoute(phone, 'cardAgreementWebView');
  await phone.pressBack();
  await press(phone, 'Add to Google Pay');
  await press(phone, 'Scan card');
  await holdUpCard(phone, '4242');
  await enterCode(phone, '123456');
  await answerWallet(phone, 'Google Pay', 'Add card');
  await phone.see('Setup complete');
  await phone.pressBack();
  await seeReadyCard(phone);
});

journey('a sign-up ends with the card in the wallet', async world => {
  const phone = await world.openPhone({}, { flags: { 'in-store-idv': false } });
  const { page } = phone;
  await createAccount(phone);
  await completeProfile(phone, 'US');
  const invitation = page.getByRole('button', { name: 'Set up the Lumora Card' });
  await passPrompts(phone, [...PROMPT_CLOSERS, 'skipFirstCard'], invitation);
  await invitation.click();
  await turnPage(phone, 'Continue');
  await turnPage(phone, 'Set up to start shopping');
  await addCard(phone, 'Google Pay', 'Add card');
  await passPrompts(phone);
  await openTab(phone);
  await phone.see('Earn when you shop in-store with Lumora');
  await tap(phone, 'OK, got it');
  await seeReadyCard(phone);
});

journey('a New Zealander has to pass the identity check that she put off', async world => {
  const phone = await world.openPhone({ country: 'NZ' });
  const putOff = async () => {
    await phone.see('recently introduced ID verification');
    await phone.settle();
    await pressClose(phone);
    await phone.page
      .getByText('recently introduced ID verification')
      .waitFor({ state: 'detached' });
  };
  await logInToCheck(phone, 'policy1-nz', 'recently introduced ID verification');
  await putOff();
  await openTab(phone);
  await putOff();
  await phone.page.getByRole('tab', { name: 'Shop', selected: true }).waitFor();
  // The checkout asks for the check too.
  await phone.settle();
  await openRoute(phone, 'lumoraCardInStoreCheckout');
  await putOff();
  await phone.page.getByRole('tab', { name: 'Shop', selected: true }).waitFor();

  await openTab(phone);
  await phone.see('recently introduced ID verification');
  await tap(phone, 'Continue');
  await type(phone, 'Licence number', 'AB123456');
  await type(phone, 'Version (5b on older licences)', '001');
  await tap(phone, 'Verify');
  await phone.see('Your profile is now verified.');
  await tap(phone, 'Continue');
  await phone.see('Shop in-store with Lumora');
});
