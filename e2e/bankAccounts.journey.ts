import assert from 'node:assert/strict';

import { playBankLink } from './support/bankLink';
import { journey } from './support/journey';
import { logIn, openSettings } from './support/logIn';
import type { Phone } from './support/phone';
import { openRoute } from './support/routes';

const tap = ({ page }: Phone, name: string | RegExp) =>
  page.getByRole('button', { name }).last().click();

const openSettingsAs = async (phone: Phone, email: string) => {
  await logIn(phone, email);
  await openSettings(phone);
};

const askToLink = async (phone: Phone) => {
  await openRoute(phone, 'selectPaymentMethodBottomSheet');
  await phone.page.getByTestId('addBankAccountBottomsheet').click();
};

const linkAccount = async (phone: Phone, name: string) => {
  await phone.page.getByRole('radio', { name }).click();
  await tap(phone, 'Link bank account');
};

const seeSettings = ({ page }: Phone) =>
  page.getByRole('button', { name: 'Log out' }).click({ trial: true });

journey('one of several accounts is linked and made preferred', async world => {
  const phone = await world.openPhone();
  await openSettingsAs(phone, 'jordan@mail.test');
  const tokenRequest = phone.page.waitForRequest(/create-link-token/);
  await askToLink(phone);
  assert.deepEqual(Object.keys((await tokenRequest).postDataJSON()), ['androidPackageName']);

  await playBankLink(phone, 'Close');
  await playBankLink(phone, 'Bayside Bank');
  await linkAccount(phone, 'Bills Checking');
  await phone.see('Your account is linked!');
  await phone.picture('bank-linked');
  await tap(phone, 'Yes, make preferred');

  await phone.see(/Your preferred payment is now Bayside Bank •••• 7788/);
  await seeSettings(phone);
  assert.match(JSON.stringify(await phone.calls()), /Entered Credentials In Plaid Link Flow/);
});

journey(
  'after a bank without accounts and a refusal, linking still ends where it began',
  async world => {
    const phone = await world.openPhone({ system: 'ios' });
    await openSettingsAs(phone, 'ontime@mail.test');
    await askToLink(phone);
    await playBankLink(phone, 'Pinecrest Savings');
    await phone.see('No eligible accounts found');
    await tap(phone, 'Try again');
    await playBankLink(phone, 'Harbor Credit Union');

    await phone.page.route(/link-account/, route => route.abort(), { times: 1 });
    await linkAccount(phone, 'Student Checking');
    await phone.see("Sorry, we couldn't link your account");
    await tap(phone, 'Try again');
    await phone.page.getByRole('radio', { name: 'Student Checking', checked: true }).waitFor();
    await tap(phone, 'Link bank account');
    await tap(phone, 'No, thanks');
    await seeSettings(phone);
  },
);

journey('an account whose link has broken is linked again', async world => {
  const phone = await world.openPhone();
  await logIn(phone, 'relink@mail.test');
  await phone.see('Re-link checking account');
  await openSettings(phone);
  await phone.page.getByTestId('unlinkedMark').waitFor();
  await openRoute(phone, 'updateBankAccountBottomSheet', {
    bankAccount: { id: 502, issuingBank: 'Harbor Credit Union', numberMask: '2048' },
  });
  await playBankLink(phone, 'Close');
  await playBankLink(phone, 'Sign in to the bank');
  await phone.see(/You successfully re-linked Harbor Credit Union •••• 2048/);
  await phone.page.getByTestId('unlinkedMark').waitFor({ state: 'detached' });
  await seeSettings(phone);
});

journey('a consumer who may not link an account is told so', async world => {
  const phone = await world.openPhone();
  await openSettingsAs(phone, 'hardship@mail.test');
  await askToLink(phone);
  await phone.see("Sorry, you can't link a checking account right now");
});
