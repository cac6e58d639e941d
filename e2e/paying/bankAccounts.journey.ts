import assert from 'node:assert/strict';

import { owedOf } from '#/backend/state/orders/ledger';
import { playBankLink } from '../support/bankLink';
import { journey } from '../support/journey';
import { openSettings } from '../support/logIn';
import { booksOf, chooseMethod, payUpcoming, submitPayment } from '../support/orderPayments';
import type { Phone } from '../support/phone';
import { shownRoutes, waitForRoute } from '../support/routes';

const tap = ({ page }: Phone, name: string | RegExp) =>
  page.getByRole('button', { name }).last().click();

const openList = async (phone: Phone) => {
  await openSettings(phone);
  await tap(phone, 'Payment settings');
};

const askToLink = async (phone: Phone) => {
  await tap(phone, 'Add payment method');
  await phone.page.getByTestId('addBankAccountBottomsheet').click();
};

const linkAccount = async (phone: Phone, name: string) => {
  await phone.page.getByRole('radio', { name }).click();
  await tap(phone, 'Link bank account');
};

const rowOf = ({ page }: Phone, mask: string) =>
  page.getByRole('button', { name: new RegExp(`•••• ${mask}`) });

journey('one of several accounts is linked and made preferred', async world => {
  const phone = await world.openPhone({}, { signedInAs: 'jordan@mail.test' });
  await openList(phone);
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
  await rowOf(phone, '7788').getByText('Preferred').waitFor();
  await phone.picture('bank-preferred');
  assert.match(JSON.stringify(await phone.calls()), /Entered Credentials In Plaid Link Flow/);
});

journey(
  'after a bank without accounts and a refusal, linking still ends on the list',
  async world => {
    const phone = await world.openPhone({ system: 'ios' }, { signedInAs: 'ontime@mail.test' });
    await openList(phone);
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
    await rowOf(phone, '4096').waitFor();
  },
);

journey('an account whose link has broken is linked again, and another is removed', async world => {
  const phone = await world.openPhone({}, { signedInAs: 'relink@mail.test' });
  await phone.page.getByText('Re-link checking account').click();
  await phone.see('This checking account needs to be re-linked.');
  await phone.picture('bank-unlinked');
  await rowOf(phone, '2048').click();
  await tap(phone, 'Re-link this checking account');
  await playBankLink(phone, 'Close');
  await playBankLink(phone, 'Sign in to the bank');
  await phone.see(/You successfully re-linked Harbor Credit Union •••• 2048/);
  await phone.page
    .getByText('This checking account needs to be re-linked.')
    .waitFor({ state: 'detached' });

  // An order is paid from the one that was linked again: only the other can be removed.
  await rowOf(phone, '6789').click();
  await tap(phone, 'Remove this payment method');
  await phone.see('Remove Bayside Bank •••• 6789?');
  await tap(phone, /^(Remove|Yes)/);
  await rowOf(phone, '2048').waitFor();
  await rowOf(phone, '6789').waitFor({ state: 'detached' });
});

journey('a consumer who may not link an account is told so', async world => {
  const phone = await world.openPhone({}, { signedInAs: 'hardship@mail.test' });
  await openList(phone);
  await askToLink(phone);
  await phone.see("Sorry, you can't link a checking account right now");
});

journey(
  'going back from a pending payment, or from its order, leads to the orders',
  async world => {
    const phone = await world.openPhone({}, { signedInAs: 'ontime@mail.test' });
    for (const [kind, isClosed] of [
      ['plain', true],
      ['promo', false],
    ] as const) {
      const { instalments } = booksOf('ontime@mail.test', kind).order;
      await payUpcoming(phone, instalments.find(instalment => owedOf(instalment) > 0)!.id);
      await chooseMethod(phone, /6789/);
      await submitPayment(phone);
      await phone.see(/Your payment of .* is pending/);
      if (isClosed) {
        await phone.page.getByLabel('Close', { exact: true }).last().click();
        await phone.see('Your payment is now pending');
        await waitForRoute(phone, 'orderMain');
      }
      await phone.pressBack();
      await phone.settle();
      assert.equal((await shownRoutes(phone)).at(-1), 'ordersManagement');
    }
  },
);
