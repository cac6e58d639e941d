import { gzipSync } from 'node:zlib';
import type { Page } from 'playwright-core';

import { logIn } from '../../e2e/support/logIn';
import { openWorld } from '../../e2e/support/world';

const SLOWER = 4;
const STARTS = 11;
const FORMS = 7;
const SWITCHES = 20;
const FIRST_CONTROL = '[aria-label="existing account"]';

const median = (values: number[]) =>
  values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)];

const ninetiethPercentile = (values: number[]) =>
  values.toSorted((a, b) => a - b)[Math.ceil(values.length * 0.9) - 1];

/**
 * In the page: resolves once the frame that shows the element is painted. The next frame would tell too, but it
 * may wait for the browser: a second after a page has opened, the one before it is cleared away.
 */
const WATCH = `globalThis.drawn = selector => new Promise(resolve => {
  const { port1, port2 } = new MessageChannel();
  port1.onmessage = () => resolve(performance.now());
  const look = () => document.querySelector(selector)
    ? port2.postMessage(null)
    : requestAnimationFrame(look);
  requestAnimationFrame(look);
});`;

const prepare = async (page: Page) => {
  await page.addInitScript(WATCH);
  const session = await page.context().newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: SLOWER });
};

/** Milliseconds from the start of the page's load until the element is drawn. */
const timeToFirst = async (page: Page, address: string, selector: string) => {
  await page.goto(address, { waitUntil: 'commit' });
  return page.evaluate<number>(`drawn(${JSON.stringify(selector)})`);
};

/** Milliseconds from the touch of a control until what it leads to is drawn. */
const timeFromTouch = async (page: Page, control: string, selector: string) => {
  const time = page.evaluate<number>(`new Promise(resolve => {
    const touched = () => {
      const touchedAt = performance.now();
      drawn(${JSON.stringify(selector)}).then(at => resolve(at - touchedAt));
    };
    document.addEventListener('pointerdown', touched, { once: true, capture: true });
  })`);
  await page.locator(control).click();
  return time;
};

interface Starts {
  app: number;
  oneText: number;
  /** How many times longer the app takes. */
  ratio: number;
}

/** The two pages take turns, so that whatever else the machine does slows both. */
const measureStarts = async (appFolder: string, oneTextFolder: string): Promise<Starts> => {
  const pages = {
    oneText: { world: await openWorld(oneTextFolder), selector: '[dir=auto]' },
    app: { world: await openWorld(appFolder), selector: FIRST_CONTROL },
  };
  const start = async ({ world, selector }: (typeof pages)['app']) => {
    const { page } = await world.openPhone({}, { open: false });
    await prepare(page);
    const time = await timeToFirst(page, world.address, selector);
    await page.context().close();
    return time;
  };

  const rounds: Starts[] = [];
  for (let round = 0; round < STARTS; round += 1) {
    const oneText = await start(pages.oneText);
    const app = await start(pages.app);
    rounds.push({ app, oneText, ratio: app / oneText });
  }
  await pages.oneText.world.close();
  await pages.app.world.close();
  return {
    app: median(rounds.map(({ app }) => app)),
    oneText: median(rounds.map(({ oneText }) => oneText)),
    ratio: median(rounds.map(({ ratio }) => ratio)),
  };
};

/** Kilobytes of script, gzipped, that the first screen needs, and how much of it is the common file. */
const measureFirstLoad = async (appFolder: string) => {
  const world = await openWorld(appFolder);
  const { page } = await world.openPhone({}, { open: false });
  const sizes = new Map<string, number>();
  page.on('response', async response => {
    if (!response.url().endsWith('.js')) return;
    sizes.set(response.url(), gzipSync(await response.body(), { level: 9 }).length / 1024);
  });
  await page.goto(world.address, { waitUntil: 'networkidle' });
  await page.locator(FIRST_CONTROL).waitFor();
  await world.close();
  const common = [...sizes].find(([url]) => url.includes('common'))?.[1] ?? 0;
  return { total: [...sizes.values()].reduce((sum, size) => sum + size, 0), common };
};

const measureTouches = async (appFolder: string) => {
  const world = await openWorld(appFolder);
  const forms: number[] = [];
  for (let index = 0; index < FORMS; index += 1) {
    const { page } = await world.openPhone({}, { open: false });
    await prepare(page);
    await timeToFirst(page, world.address, FIRST_CONTROL);
    forms.push(await timeFromTouch(page, FIRST_CONTROL, 'input[type=password]'));
    await page.context().close();
  }

  const phone = await world.openPhone({}, { open: false });
  await prepare(phone.page);
  await phone.page.goto(world.address);
  await logIn(phone, 'jordan@mail.test');
  const tabs: number[] = [];
  for (let index = 0; index < SWITCHES; index += 1) {
    const tab = `[role=tab][aria-label="${index % 2 ? 'Shop' : 'My Lumora'}"]`;
    tabs.push(await timeFromTouch(phone.page, tab, `${tab}[aria-selected=true]`));
  }
  await world.close();
  return { form: ninetiethPercentile(forms), tab: ninetiethPercentile(tabs) };
};

export const measureInBrowser = async (appFolder: string, oneTextFolder: string) => ({
  firstLoad: await measureFirstLoad(appFolder),
  starts: await measureStarts(appFolder, oneTextFolder),
  touches: await measureTouches(appFolder),
});
