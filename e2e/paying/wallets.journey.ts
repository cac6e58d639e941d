import { journey } from '../support/journey';
import { makePreferred, openMethod } from '../support/paymentMethods';
import { openRoute, waitForRoute } from '../support/routes';

journey('an iPhone is offered to set up its wallet, and then to prefer it', async world => {
  const phone = await world.openPhone(
    { system: 'ios', emptyWallet: true },
    { signedInAs: 'jordan@mail.test' },
  );
  const { page } = phone;
  await openRoute(phone, 'paymentMethods');

  await page.getByTestId('learnApplePayLink').click();
  await phone.see('Apple Pay as a repayment method');
  await phone.escape();
  await waitForRoute(phone, 'paymentMethods');
  await phone.picture('wallets-1-set-up');
  await page.getByRole('button', { name: 'Set up Apple Pay' }).click();
  await page.getByRole('alertdialog').getByRole('button', { name: 'Add card' }).click();

  await makePreferred(phone, /^Apple\sPay/);
  await phone.see('Your preferred payment is now Apple Pay');
  await phone.picture('wallets-2-preferred');
});

journey('Tindle Pay is made preferred and, once a card is, removed', async world => {
  const phone = await world.openPhone({}, { signedInAs: 'tindle@mail.test' });
  const { page } = phone;
  await openRoute(phone, 'paymentMethods');

  await makePreferred(phone, /^Tindle/);
  await phone.see('Your preferred payment is now Tindle');
  await phone.picture('wallets-3-tindle');
  await makePreferred(phone, /0008/);

  await openMethod(phone, /^Tindle/);
  await phone.picture('wallets-4-details');
  await page.getByText('Remove this payment method').click();
  await page.getByRole('button', { name: 'Remove', exact: true }).click();
  await phone.see('You successfully removed Tindle');
  await waitForRoute(phone, 'paymentMethods');
  await page.getByText('$tess-pays').waitFor({ state: 'detached' });
});
