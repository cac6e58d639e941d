import assert from 'node:assert/strict';

import { journey } from '../support/journey';
import { enterPassword, openSettings, passPrompts } from '../support/logIn';
import type { Phone } from '../support/phone';
import { waitForRoute } from '../support/routes';

const press = ({ page }: Phone, name: string) =>
  page.getByRole('button', { name, exact: true }).click();

const switchOf = ({ page }: Phone, name: string, checked?: boolean) =>
  page.getByRole('switch', { name, checked, disabled: false });

const seeDocument = ({ page }: Phone, name: string) =>
  page.frameLocator('iframe:visible').getByRole('heading', { name, level: 1 }).waitFor();

const backTo = async (phone: Phone, route: string) => {
  await phone.pressBack();
  await waitForRoute(phone, route);
  await phone.settle();
};

journey(
  'a choice of privacy or marketing holds, and one that failed is taken back',
  async world => {
    const phone = await world.openPhone({ country: 'GB' });
    const { page } = phone;
    await enterPassword(phone, 'emma@mail.test');
    const customise = page.getByRole('button', { name: 'Customise' });
    await passPrompts(phone, ['skipPushPrompt', 'skipQuickLogin'], customise);
    await customise.click();
    await switchOf(phone, 'Analytics', false).click();
    await switchOf(phone, 'Analytics', true).waitFor();
    await phone.picture('settings-1-prompt');
    await press(phone, 'Save preferences');
    await passPrompts(phone, ['skipPushPrompt', 'skipQuickLogin']);

    await page.getByRole('tab', { name: 'My Varnel' }).click();
    await page.getByTestId('profileSettings').click();
    await press(phone, 'Communication Settings');
    let fault: 'lost answer' | 'no change' | 'no connection' = 'lost answer';
    await page.route(/data-analytics|subscriptions\/marketing/, async route => {
      if (route.request().method() !== 'POST' && fault !== 'no connection') return route.fallback();
      if (fault === 'lost answer') await route.fetch();
      return route.abort();
    });
    await switchOf(phone, 'Marketing emails', true).click();
    await switchOf(phone, 'Marketing emails', false).waitFor();
    fault = 'no change';
    await switchOf(phone, 'Push notifications', true).click();
    await page.getByRole('alert').filter({ hasText: /\w/ }).waitFor();
    await switchOf(phone, 'Push notifications', true).waitFor();
    await phone.picture('settings-2-marketing-failed');
    await backTo(phone, 'profile');

    fault = 'no connection';
    await press(phone, 'Privacy');
    await phone.see('We couldn’t load your preferences.');
    fault = 'no change';
    await press(phone, 'Try again');
    await switchOf(phone, 'Analytics', true).click();
    await phone.see('We couldn’t save your choice. Please try again.');
    await switchOf(phone, 'Analytics', true).waitFor();
    await phone.picture('settings-3-privacy-failed');
    await page.getByText('Tracking technologies notice').click();
    await seeDocument(phone, 'Cookies and tracking technologies');
  },
);

journey(
  'without the account tab the shop leads to the profile, and on to Italian terms',
  async world => {
    const phone = await world.openPhone(
      { country: 'IT', flagSet: 'older' },
      { signedInAs: 'giulia@mail.test' },
    );
    await phone.page.getByTestId('shopProfileButton').click();
    await phone.page.getByRole('heading', { name: 'Giulia' }).waitFor();
    await press(phone, 'Note legali');
    await press(phone, 'Termini e condizioni');
    await seeDocument(phone, 'Termini di servizio');
    await backTo(phone, 'legal');
    await press(phone, 'Informativa sulla privacy');
    await seeDocument(phone, 'Cookie e tecnologie di tracciamento');
  },
);

journey(
  'the important things open in the browser, and a log-in elsewhere is ended',
  async world => {
    const phone = await world.openPhone({}, { signedInAs: 'jordan@mail.test' });
    const { page } = phone;
    await openSettings(phone);
    await press(phone, 'Important things');
    await press(phone, 'Licenses');
    await seeDocument(phone, 'Licenses');
    await phone.picture('settings-4-licenses');
    await backTo(phone, 'privacyPolicy');
    await backTo(phone, 'profile');

    await press(phone, 'Login settings');
    await press(phone, 'Manage Logins');
    await phone.see('Laptop');
    await phone.picture('settings-5-sessions');
    await page.getByRole('button', { name: 'Log Out', exact: true }).last().click();
    await page.getByText('Laptop').waitFor({ state: 'detached' });
    assert.equal(await page.getByText('This phone').count(), 1);
  },
);
