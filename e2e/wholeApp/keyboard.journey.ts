import assert from 'node:assert/strict';
import type { Locator, Page } from 'playwright-core';

import { RIGHT_CODE } from '#/backend/state/consumers';
import { journey } from '../support/journey';
import { openRoute, shownRoutes, waitForRoute } from '../support/routes';

const MAX_STOPS = 60;

/** Tabs on until the control has the focus. No stop on the way may be a hidden one. */
const tabTo = async (page: Page, control: Locator, step = 'Tab') => {
  await control.waitFor();
  for (let stop = 0; stop < MAX_STOPS; stop++) {
    await page.keyboard.press(step);
    const hidden = await page.locator('[aria-hidden="true"] :focus').allInnerTexts();
    assert.deepEqual(hidden, [], 'The focus went to a hidden screen');
    if (await control.evaluate(element => element === document.activeElement)) return;
  }
  assert.fail(`The keyboard doesn't reach ${control.toString()}`);
};

const press = async (page: Page, control: Locator, key = 'Enter') => {
  await tabTo(page, control);
  await page.keyboard.press(key);
};

journey('a password is reset by keyboard, with headings and spoken errors', async world => {
  const phone = await world.openPhone();
  const { page } = phone;
  await press(page, page.getByTestId('logIn'));
  await waitForRoute(phone, 'login');
  await page.getByTestId('loginEmail').fill('jordan@mail.test');
  assert.ok((await page.getByRole('heading').allInnerTexts()).every(Boolean), 'An empty heading');
  await press(page, page.getByRole('link', { name: "I don't know my password" }));
  await press(page, page.getByTestId('nextButton'), 'Space');
  await press(page, page.getByTestId('RestPasswordSMSButton'));

  const code = page.getByTestId('verifyCode');
  await code.pressSequentially('0a0-0');
  assert.equal(await code.inputValue(), '000');
  await page.getByRole('heading', { name: 'Reset password' }).waitFor();
  await page.keyboard.type('000');
  await page.getByRole('alert').getByText("you've entered an incorrect code").waitFor();
  await code.pressSequentially(RIGHT_CODE);
  await page.getByTestId('newPassword').waitFor();
});

journey('the keyboard stays on the screen on show, and Escape closes a sheet', async world => {
  const phone = await world.openPhone({}, { signedInAs: 'jordan@mail.test' });
  const { page } = phone;
  // Forwards, the whole feed comes before the tabs.
  await tabTo(page, page.getByRole('tab', { name: 'My Lumora' }), 'Shift+Tab');
  await page.keyboard.press('Enter');
  await page.getByRole('tab', { name: 'My Lumora', selected: true }).waitFor();
  await press(page, page.getByTestId('profileSettings'));
  await press(page, page.getByRole('button', { name: 'Login settings' }));

  await press(page, page.getByRole('switch', { name: /fingerprint/i }), 'Space');
  await waitForRoute(phone, 'biometricsBottomSheet');
  await phone.settle();
  await page.keyboard.press('Escape');
  await page.keyboard.press('Escape');
  await page.getByRole('heading', { name: 'Login settings' }).waitFor();
  await phone.settle();
  assert.ok(!(await shownRoutes(phone)).includes('biometricsBottomSheet'));
  await page.getByRole('switch', { name: /fingerprint/i, checked: false }).waitFor();

  // The bin comes out from under its message before it can be pressed.
  await openRoute(phone, 'inboxNotifications');
  const bin = page.getByRole('button', { name: 'Delete' }).first();
  await tabTo(page, bin);
  await page.waitForFunction(() => {
    const { x, y, width, height } = document.activeElement!.getBoundingClientRect();
    const onTop = document.elementFromPoint(x + width / 2, y + height / 2);
    return document.activeElement!.contains(onTop);
  });
  await phone.picture('keyboard-bin');
  const deleted = page.waitForRequest(
    request => request.url().includes('inbox') && request.method() !== 'GET',
  );
  await page.keyboard.press('Enter');
  await deleted;
});

journey('the page declares the language of its texts', async world => {
  const { page } = await world.openPhone({ country: 'CA' });
  await page.locator('html[lang="fr-ca" i]').waitFor();
});
