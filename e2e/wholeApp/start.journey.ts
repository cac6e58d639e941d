import assert from 'node:assert/strict';
import { spawn } from 'node:child_process';
import { randomInt } from 'node:crypto';
import { once } from 'node:events';
import { createServer } from 'node:net';
import { networkInterfaces } from 'node:os';
import { test } from 'node:test';
import { setTimeout as sleep } from 'node:timers/promises';
import type { Route } from 'playwright-core';

import { launchBrowser } from '../support/browser';

/** Building without a cache takes a minute, and five on a machine that is crowded. */
const BUILD_TIME = 600_000;
const STEP_TIME = 120_000;

/** Below those that the system hands out: another journey could get one of these before the servers have it. */
const takePort = async (): Promise<{ port: number; free: () => void }> => {
  const port = randomInt(20_000, 30_000);
  const server = createServer(socket => socket.destroy()).listen(port, '127.0.0.1');
  return once(server, 'listening').then(() => ({ port, free: () => server.close() }), takePort);
};

const isServed = (port: number, host = 'localhost') =>
  fetch(`http://${host}:${port}/status`).then(
    () => true,
    () => false,
  );

/** By which other machines could reach this one. */
const networkHosts = () =>
  Object.values(networkInterfaces())
    .flatMap(addresses => addresses ?? [])
    .filter(({ internal, family }) => !internal && family === 'IPv4')
    .map(({ address }) => address);

const start = (ports: Record<string, number>) => {
  const child = spawn(process.execPath, ['--import', 'tsx', 'scripts/start.ts'], {
    // Killed along with this process it could not end its servers; left alone, it notices and does.
    detached: true,
    env: {
      ...process.env,
      EXPO_OFFLINE: '1',
      // Or the server downloads a debugger, offline or not.
      EXPO_UNSTABLE_HEADLESS: '1',
      APP_PORT: `${ports.APP_PORT}`,
      BACKEND_PORT: `${ports.BACKEND_PORT}`,
    },
  });
  const run = { child, output: '', ended: once(child, 'close') };
  for (const stream of [child.stdout, child.stderr])
    stream.on('data', text => (run.output += text));
  return run;
};

/** Two free ports, or one of them taken. */
const choosePorts = async (taken?: string) => {
  const held = { APP_PORT: await takePort(), BACKEND_PORT: await takePort() };
  for (const [name, { free }] of Object.entries(held)) if (name !== taken) free();
  return held;
};

for (const taken of ['APP_PORT', 'BACKEND_PORT'] as const) {
  test(`with ${taken} taken, the start ends in one sentence`, { timeout: STEP_TIME }, async t => {
    const held = await choosePorts(taken);
    t.after(held[taken].free);
    const run = start({ APP_PORT: held.APP_PORT.port, BACKEND_PORT: held.BACKEND_PORT.port });
    t.after(() => run.child.kill());
    const [code] = await run.ended;
    assert.equal(code, 1);
    assert.match(
      run.output.trim(),
      new RegExp(`^Port ${held[taken].port}, .* taken: .*${taken}=.*$`),
    );
  });
}

// The gallery is in no export, so only the development server can show it.
test(
  'the start serves page and gallery, and leaves nothing behind',
  { timeout: BUILD_TIME + 2 * STEP_TIME },
  async t => {
    const { APP_PORT, BACKEND_PORT } = await choosePorts();
    const run = start({ APP_PORT: APP_PORT.port, BACKEND_PORT: BACKEND_PORT.port });
    t.after(() => run.child.kill());
    while (!run.output.includes('is ready') && run.child.exitCode === null) await sleep(200);
    const address = run.output.match(/is ready: (\S+)/)?.[1];
    assert.ok(address && (await isServed(APP_PORT.port)), run.output);
    for (const host of networkHosts()) {
      for (const { port } of [APP_PORT, BACKEND_PORT])
        assert.equal(await isServed(port, host), false, `Port ${port} is open to the network`);
    }

    const browser = await launchBrowser();
    t.after(() => browser.close());
    const page = await browser.newPage();
    page.setDefaultTimeout(BUILD_TIME);
    // A file that is saved meanwhile would load the page anew.
    await page.routeWebSocket(/./, () => {});
    const crashes: string[] = [];
    page.on('pageerror', error => crashes.push(`${page.url()}: ${error.message}`));

    // The app's document is held back, or a fast build could be over before anybody looks.
    const isApp = ({ pathname }: URL) => pathname === '/';
    const held = new Promise<Route>(resolve => void page.route(isApp, resolve, { times: 1 }));
    await page.goto(address, { waitUntil: 'commit' });
    await page.getByText('The app is being built').waitFor();
    await (await held).continue();
    await page.frameLocator('iframe').getByTestId('logIn').click();
    await page.locator('#email', { hasText: 'jordan@mail.test' }).waitFor();

    page.setDefaultTimeout(2 * STEP_TIME);
    await page.goto(new URL('/?gallery', address).href);
    const topics = page.getByTestId('topics').getByRole('button');
    await topics.first().waitFor();
    for (const topic of await topics.allInnerTexts()) {
      await topics.getByText(topic, { exact: true }).click();
      await page.getByTestId(`topic ${topic}`).waitFor();
    }
    await topics.getByText('sheets', { exact: true }).click();
    const inSheet = page.getByRole('heading', { name: 'A list' });
    await page.getByText('Row 1', { exact: true }).waitFor({ state: 'attached' });
    assert.equal(await inSheet.count(), 0, 'A closed sheet is within reach');
    await page.getByRole('button', { name: 'Second generation' }).click();
    await inSheet.hover();
    await page.keyboard.press('Escape');
    await inSheet.waitFor({ state: 'detached' });
    assert.deepEqual(crashes, []);

    run.child.kill();
    await run.ended;
    assert.deepEqual(
      [await isServed(APP_PORT.port), await isServed(BACKEND_PORT.port)],
      [false, false],
    );
  },
);
