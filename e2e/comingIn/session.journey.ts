import assert from 'node:assert/strict';

import { journey } from '../support/journey';
import { logIn, openLoginSettings, openSettings } from '../support/logIn';

const INBOX = 'https://lumora.example/en-US/inbox';

journey('an hour without a touch signs out, whatever the network does', async world => {
  const phone = await world.openPhone({}, { hasClock: true });
  const { page, context, requests } = phone;
  await logIn(phone, 'jordan@mail.test');
  // A jump of the clock times out whatever request is under way, the token's renewal too.
  await phone.settle();
  await page.clock.fastForward('50:00');
  await page.getByRole('tab', { name: 'My Lumora' }).click();
  await phone.settle();
  await page.clock.fastForward('50:00');
  await phone.send('link', INBOX);
  await phone.see('Your next payment is due soon');
  const { token } = requests.findLast(({ path }) => path.endsWith('/inbox/messages')) ?? {};
  assert.ok(token);

  await context.setOffline(true);
  const sent = requests.length;
  await page.clock.fastForward('01:01:00');
  // A phone has all its screens; the browser loads this one from the server.
  await phone.see('Something went wrong');
  await context.setOffline(false);
  await page.getByRole('button', { name: 'Try again' }).click();
  await page.getByTestId('logIn').waitFor();
  await phone.openApp();
  await page.getByTestId('logIn').waitFor();
  await phone.send('link', INBOX);
  assert.ok(!requests.slice(sent).some(request => request.token === token));
});

journey('who logs in again after an hour away finds every tab as it was', async world => {
  const phone = await world.openPhone({}, { hasClock: true, signedInAs: 'till@mail.test' });
  const { page } = phone;
  const openTab = (name: string) => page.getByRole('tab', { name }).click();
  // What an hour doesn't change.
  const lasting = /\$[\d,]+\.\d\d|\d+ points|^(?:Women|Home|Tech)$/gm;
  const told = new Map<string, string[]>();
  for (const tab of ['Shop', 'In-Store', 'Rewards', 'My Lumora']) {
    await openTab(tab);
    await phone.settle();
    const texts = (await page.locator('#root').innerText()).match(lasting);
    assert.ok(texts, `${tab} tells nothing`);
    told.set(tab, texts);
  }

  await phone.send('appState', 'background');
  // A sleeping phone has no timers.
  await page.clock.setSystemTime(Date.now() + 61 * 60_000);
  await phone.send('appState', 'active');
  await logIn(phone, 'till@mail.test');
  for (const [tab, texts] of told) {
    await openTab(tab);
    for (const text of texts) await phone.see(text);
  }
});

for (const isOffline of [false, true]) {
  journey(
    `who signs out ${isOffline ? 'without network ' : ''}is forgotten at once`,
    async world => {
      const phone = await world.openPhone();
      const { page, context, requests } = phone;
      await logIn(phone, 'jordan@mail.test');
      await openSettings(phone);
      await phone.see('Log out');
      await phone.picture('settings');
      const { token } = requests.findLast(request => request.token) ?? {};
      assert.ok(token);

      await context.setOffline(isOffline);
      await page.getByRole('button', { name: 'Log out' }).click();
      const launch = page.getByTestId('logIn');
      // The browser may have yet to load the launch screen from the server.
      const failure = page.getByText('Something went wrong');
      await (isOffline ? launch.or(failure) : launch).waitFor();
      assert.equal(await page.getByText("couldn't log you in").count(), 0);
      await context.setOffline(false);
      const sent = requests.length;
      await phone.openApp();
      await page.getByTestId('logIn').waitFor();
      await phone.send('link', INBOX);
      await page.getByTestId('logIn').click();
      await page.getByTestId('loginPassword').waitFor();
      assert.ok(!requests.slice(sent).some(request => request.token === token));
    },
  );
}

journey('a log-in elsewhere can be ended from here', async world => {
  const phone = await world.openPhone();
  const { page } = phone;
  await logIn(phone, 'aroha@mail.test');
  await openLoginSettings(phone);
  await page.getByRole('button', { name: 'Manage Logins' }).click();
  await phone.see('Laptop');
  await phone.picture('sessions');
  await page.getByRole('button', { name: 'Log Out', exact: true }).last().click();
  await page.getByText('Laptop').waitFor({ state: 'detached' });
  await phone.see('This phone');
});

journey('a token that runs out is renewed behind the scenes', async world => {
  const phone = await world.openPhone({}, { hasClock: true });
  const { page, requests } = phone;
  await logIn(phone, 'short@mail.test');
  const first = requests.findLast(({ token }) => token)?.token;
  const renewal = page.waitForResponse(/login\/device/);
  await page.clock.runFor('00:40');
  await renewal;

  await phone.send('link', INBOX);
  await phone.see('Your next payment is due soon');
  const { token } = requests.findLast(({ path }) => path.endsWith('/inbox/messages')) ?? {};
  assert.ok(token && token !== first);
});

journey('a start without the back-end costs nobody the log-in', async world => {
  const phone = await world.openPhone({}, { hasClock: true });
  const { page } = phone;
  await logIn(phone, 'olivia@mail.test');
  const backEnd = /\/v[12]\//;

  await page.route(backEnd, route => route.abort());
  await phone.openApp();
  await phone.see("we couldn't log you in");
  await phone.picture('launch-failed');

  await page.unroute(backEnd);
  // Never answers.
  await page.route(backEnd, () => {});
  // The time limit begins with the request.
  await Promise.all([page.waitForRequest(/login\/device/), phone.openApp()]);
  await page.getByTestId('appLoadingIndicator').waitFor();
  await page.clock.runFor('01:00');
  await phone.see("we couldn't log you in");

  await page.unroute(backEnd);
  await phone.openApp();
  await page.getByRole('tab').first().waitFor();
});

journey('a device whose log-in is refused asks for the password', async world => {
  const phone = await world.openPhone();
  const { page } = phone;
  await logIn(phone, 'forgotten@mail.test');
  await phone.openApp();
  await phone.see("we couldn't log you in");
  await page.getByTestId('logIn').click();
  await page.getByTestId('loginPassword').waitFor();
});
