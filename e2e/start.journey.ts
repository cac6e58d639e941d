/*
 * Runs the start script as a process of its own and judges it from outside, by its output, its
 * exit code and its ports. One pair of tests holds a port to see the script give up; the last test
 * lets it start, visits the app and the gallery in a browser, and stops it again. Ports are picked
 * by the system, so a server already running on the machine doesn't get in the way. Clean-up is
 * registered as soon as there is something to clean up, and so also happens after a failure.
 */
import assert from 'node:assert/strict';
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { createServer, type AddressInfo } from 'node:net';
import { test } from 'node:test';
import { setTimeout as sleep } from 'node:timers/promises';

import { launchBrowser } from './support/browser';

/**
 * Listening on port 0 makes the system pick a free one, which is known only once the server
 * listens. The port stays held until free is called.
 */
const takePort = async () => {
  const server = createServer(socket => socket.destroy()).listen(0, '127.0.0.1');
  await once(server, 'listening');
  return { port: (server.address() as AddressInfo).port, free: () => server.close() };
};

/**
 * An answer with an error status still counts as served; only a request that fails altogether
 * gives false.
 */
const isServed = (port: number) =>
  fetch(`http://localhost:${port}/status`).then(
    () => true,
    () => false,
  );

const start = (ports: Record<string, number>) => {
  // The ports come after the inherited environment, so they win over values already set there.
  const child = spawn(process.execPath, ['--import', 'tsx', 'scripts/start.ts'], {
    env: {
      ...process.env,
      EXPO_OFFLINE: '1',
      APP_PORT: `${ports.APP_PORT}`,
      BACKEND_PORT: `${ports.BACKEND_PORT}`,
    },
  });
  // The wait for the end is set up at once, so a process that stops early isn't missed. "close"
  // comes after the output streams have ended, so the output is complete by then. Read output from
  // this object, as the text keeps growing.
  const run = { child, output: '', ended: once(child, 'close') };
  for (const stream of [child.stdout, child.stderr])
    stream.on('data', text => (run.output += text));
  return run;
};

/** Two free ports, or one of them taken. */
const choosePorts = async (taken?: string) => {
  // Both ports are held before either is freed, so the two can't turn out the same.
  const held = { APP_PORT: await takePort(), BACKEND_PORT: await takePort() };
  for (const [name, { free }] of Object.entries(held)) if (name !== taken) free();
  return held;
};

for (const taken of ['APP_PORT', 'BACKEND_PORT'] as const) {
  test(`with ${taken} taken, the start ends in one sentence`, { timeout: 60_000 }, async t => {
    const held = await choosePorts(taken);
    t.after(held[taken].free);
    const run = start({ APP_PORT: held.APP_PORT.port, BACKEND_PORT: held.BACKEND_PORT.port });
    t.after(() => run.child.kill());
    const [code] = await run.ended;
    assert.equal(code, 1);
    // A dot doesn't match a line break, so the pattern also demands that the whole output is a
    // single line.
    assert.match(
      run.output.trim(),
      new RegExp(`^Port ${held[taken].port}, .* taken: .*${taken}=.*$`),
    );
  });
}

// The gallery is in no export, so only the development server can show it.
test(
  'the start serves page and gallery, and leaves nothing behind',
  { timeout: 400_000 },
  async t => {
    const { APP_PORT, BACKEND_PORT } = await choosePorts();
    const run = start({ APP_PORT: APP_PORT.port, BACKEND_PORT: BACKEND_PORT.port });
    t.after(() => run.child.kill());
    // Also stops when the process has exited, so a failed start shows its output below instead of
    // waiting for the time limit.
    while (!run.output.includes('is ready') && run.child.exitCode === null) await sleep(200);
    const address = run.output.match(/is ready: (\S+)/)?.[1];
    assert.ok(address, run.output);

    const browser = await launchBrowser();
    t.after(() => browser.close());
    const page = await browser.newPage();
    // The first visit has to wait for the app to be built; the limit is lowered again before the
    // gallery.
    page.setDefaultTimeout(200_000);
    // A file that is saved meanwhile would load the page anew.
    await page.routeWebSocket(/./, () => {});
    const crashes: string[] = [];
    page.on('pageerror', error => crashes.push(`${page.url()}: ${error.message}`));

    // Goes on as soon as the answer arrives, because the notice about the building would be gone
    // if the whole page were awaited.
    await page.goto(address, { waitUntil: 'commit' });
    await page.getByText('The app is being built').waitFor();
    await page.frameLocator('iframe').getByLabel('existing account').click();
    await page.locator('#email', { hasText: 'jordan@mail.test' }).waitFor();

    page.setDefaultTimeout(60_000);
    await page.goto(new URL('/?gallery', address).href);
    const topics = page.getByTestId('topics').getByRole('button');
    await topics.first().waitFor();
    // The names are read once, before the first press, so the loop doesn't depend on how the list
    // changes.
    for (const topic of await topics.allInnerTexts()) {
      await topics.getByText(topic, { exact: true }).click();
      await page.getByTestId(`topic ${topic}`).waitFor();
    }
    assert.deepEqual(crashes, []);

    run.child.kill();
    // The ports are tried only after the process has closed; if either still answered, something
    // it started would have outlived it.
    await run.ended;
    assert.deepEqual(
      [await isServed(APP_PORT.port), await isServed(BACKEND_PORT.port)],
      [false, false],
    );
  },
);
