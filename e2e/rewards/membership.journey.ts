import { openCardTab, waitForCardTab } from '../support/cardTab';
import { closeBrowser, waitForPage, webPage } from '../support/inAppBrowser';
import { journey } from '../support/journey';
import type { Phone } from '../support/phone';
import { openRoute, waitForRoute } from '../support/routes';

const statusMessage = ({ page }: Phone) =>
  page.getByTestId('membershipStatusMessage').filter({ visible: true });

const openManagement = async (phone: Phone) => {
  await phone.page.getByTestId('membershipManagementBtn').click();
  await waitForRoute(phone, 'membershipManagement');
  await phone.settle();
};

journey('a member pays what is overdue, and changes the card that pays', async world => {
  const phone = await world.openPhone({}, { signedInAs: 'member-late@mail.test' });
  const { page } = phone;
  await openCardTab(phone);
  await statusMessage(phone).filter({ hasText: 'Pay your balance now' }).waitFor();
  await phone.picture('membership-card-tab-overdue');

  await statusMessage(phone).getByRole('button', { name: 'Pay now' }).click();
  await waitForPage(phone, 'Pay your balance');
  await phone.picture('membership-pay');
  await webPage(phone).getByRole('button', { name: 'Pay $9.99' }).click();
  await waitForPage(phone, 'All paid');
  await closeBrowser(phone);
  await statusMessage(phone).waitFor({ state: 'detached' });

  await openManagement(phone);
  await statusMessage(phone)
    .filter({ hasText: /renews .* for \$9\.99/ })
    .waitFor();
  await page.getByRole('button', { name: 'Change payment method' }).click();
  await waitForPage(phone, 'Payment method');
  await webPage(phone).getByLabel('MASTERCARD •••• 0008').check();
  await webPage(phone).getByRole('button', { name: 'Save' }).click();
  await waitForPage(phone, 'Saved');
  await webPage(phone).getByText('MASTERCARD •••• 0008').waitFor();
  await closeBrowser(phone);
});

journey('who is about to leave stays', async world => {
  const phone = await world.openPhone({}, { signedInAs: 'member-leaving@mail.test' });
  await openRoute(phone, 'profile');
  await phone.page.getByRole('button', { name: 'Manage Lumora Crest Card' }).click();
  await statusMessage(phone).filter({ hasText: 'Program ends' }).waitFor();
  await phone.picture('membership-leaving');
  await statusMessage(phone).getByRole('button', { name: 'Renew' }).click();
  await phone.see("You're back!");
  await phone.picture('membership-back');
  await waitForCardTab(phone);
  await openManagement(phone);
  await statusMessage(phone).filter({ hasText: 'renews' }).waitFor();
});

journey('on the waitlist, who was invited hears of the membership', async world => {
  const phone = await world.openPhone(
    { flagSet: 'older' },
    { signedInAs: 'member-invited@mail.test' },
  );
  await openCardTab(phone);
  await phone.see('Meet the Lumora Crest Card');
});

journey('a member whose card the wallet refuses gets the fee back', async world => {
  const phone = await world.openPhone({}, { signedInAs: 'member-nocard@mail.test' });
  const { page } = phone;
  await page.getByTestId('walletTab').click();
  await page.getByRole('button', { name: 'Add to Google Pay' }).click();
  await page.getByRole('textbox', { name: 'Enter verification code' }).fill('123456');
  const wallet = page.getByRole('dialog', { name: 'Google Pay' });
  await wallet.getByRole('button', { name: 'Make the wallet refuse it' }).click();
  await waitForRoute(phone, 'lumoraCardAddCardForMembershipError');
  await phone.see(/issued you a refund on your first month’s fee of \$9\.99/);
  await phone.picture('membership-refunded');
  await page.getByRole('button', { name: 'Ok, got it' }).click();
  await waitForRoute(phone, 'shopDirectory');
});
