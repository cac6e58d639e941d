import { gzipSync } from 'node:zlib';

import type { Page } from 'playwright-core';

import { logIn } from '../../e2e/support/logIn';
import { openWorld, type Phone } from '../../e2e/support/phone';

const SLOWER = 4;
const STARTS = 7;
const SWITCHES = 20;

const median = (values: number[]) =>
  values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)];

const ninetiethPercentile = (values: number[]) =>
  values.toSorted((a, b) => a - b)[Math.ceil(values.length * 0.9) - 1];

const slowDown = async (page: Page) => {
  const session = await page.context().newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: SLOWER });
};

/** Milliseconds from the start of the page's load until the text is drawn. */
const timeToText = async (page: Page, address: string, text: string) => {
  // The script runner marks functions with a helper that the page lacks.
  await page.addInitScript('globalThis.__name ??= value => value');
  await page.goto(address, { waitUntil: 'commit' });
  return page.evaluate(
    wanted =>
      new Promise<number>(resolve => {
        const look = () => {
          if (document.body?.innerText.includes(wanted)) resolve(performance.now());
          else requestAnimationFrame(look);
        };
        look();
      }),
    text,
  );
};

const measureStarts = async (appFolder: string, text: string) => {
  const world = await openWorld(appFolder);
  const times: number[] = [];
  for (let start = 0; start < STARTS; start += 1) {
    const { page } = await world.openPhone({}, { open: false });
    await slowDown(page);
    times.push(await timeToText(page, world.address, text));
    await page.context().close();
  }
  await world.close();
  return median(times);
};

/** Kilobytes of script, gzipped, that the first screen needs, and how much of it is the common file. */
const measureFirstLoad = async () => {
  const world = await openWorld();
  const { page } = await world.openPhone({}, { open: false });
  const scripts = new Map<string, number>();
  page.on('response', async response => {
    if (!response.url().endsWith('.js')) return;
    const body = await response.body();
    scripts.set(response.url(), gzipSync(body, { level: 9 }).length / 1024);
  });
  await timeToText(page, world.address, 'Log In');
  await page.waitForLoadState('networkidle');
  await world.close();
  const common = [...scripts].find(([url]) => /__common/.test(url))?.[1] ?? 0;
  return { total: [...scripts.values()].reduce((sum, size) => sum + size, 0), common };
};

/** Milliseconds from the touch until the text that it leads to is drawn. */
const timeFromTouch = async ({ page }: Phone, control: string, text: string) => {
  const drawn = page.evaluate(
    wanted =>
      new Promise<number>(resolve => {
        document.addEventListener(
          'pointerdown',
          () => {
            const touchedAt = performance.now();
            const look = () => {
              const { innerText } = document.body;
              if (innerText.includes(wanted)) resolve(performance.now() - touchedAt);
              else requestAnimationFrame(look);
            };
            requestAnimationFrame(look);
          },
          { once: true, capture: true },
        );
      }),
    text,
  );
  await page.locator(control).first().click();
  return drawn;
};

const measureTouches = async () => {
  const world = await openWorld();
  const phone = await world.openPhone();
  await slowDown(phone.page);

  const forms: number[] = [];
  for (let index = 0; index < 5; index += 1) {
    forms.push(await timeFromTouch(phone, '[aria-label="existing account"]', 'Password'));
    await phone.restart();
    await phone.page.locator('[aria-label="existing account"]').waitFor();
  }

  await logIn(phone, 'jordan@mail.test');
  const tabs: number[] = [];
  for (let index = 0; index < SWITCHES; index += 1) {
    const tab = index % 2 ? 'Shop' : 'Orders';
    tabs.push(await timeFromTouch(phone, `[role="tab"]:has-text("${tab}")`, tab));
  }
  await world.close();
  return { form: ninetiethPercentile(forms), tab: ninetiethPercentile(tabs) };
};

export const measureInBrowser = async (oneTextFolder: string) => {
  const firstLoad = await measureFirstLoad();
  const oneText = await measureStarts(oneTextFolder, 'One text');
  const app = await measureStarts('dist/web', 'Log In');
  return { firstLoad, oneText, app, touches: await measureTouches() };
};
