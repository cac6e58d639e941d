import type { Page } from 'playwright-core';

/**
 * In the page: resolves once the frame that shows the element is painted. The next frame would tell too, but it
 * may wait for the browser: a second after a page has opened, the one before it is cleared away.
 */
const WATCH = `globalThis.drawn = selector => new Promise((resolve, reject) => {
  const { port1, port2 } = new MessageChannel();
  port1.onmessage = () => resolve();
  const isOnShow = element => !element.closest('[aria-hidden=true]');
  const look = () => [...document.querySelectorAll(selector)].some(isOnShow)
    ? port2.postMessage(null)
    : requestAnimationFrame(look);
  requestAnimationFrame(look);
  setTimeout(() => reject(new Error(selector + ' was never drawn')), 60000);
});`;

/** From the next start of the app on, the page can tell when something is drawn. */
export const watchDrawing = (page: Page) => page.addInitScript(WATCH);

const waitUntilDrawn = (page: Page, selector: string) =>
  page.evaluate(`drawn(${JSON.stringify(selector)})`);

/**
 * Milliseconds for which the page's main thread runs on a processor while this is done. Those in which it waits for
 * one, or for an answer, don't count.
 */
export const measureWork = async (page: Page, act: () => Promise<unknown>) => {
  const session = await page.context().newCDPSession(page);
  await session.send('Performance.enable', { timeDomain: 'threadTicks' });
  await act();
  const { metrics } = await session.send('Performance.getMetrics');
  await session.detach();
  return 1000 * metrics.find(({ name }) => name === 'TaskDuration')!.value;
};

/** The work from the start of the page's load until the element is drawn. */
export const measureStart = (page: Page, address: string, selector: string) =>
  measureWork(page, async () => {
    await page.goto(address, { waitUntil: 'commit' });
    await waitUntilDrawn(page, selector);
  });

/** The work from the touch of a control until what it leads to is drawn. */
export const measureTouch = (page: Page, control: string, selector: string) =>
  measureWork(page, () =>
    Promise.all([waitUntilDrawn(page, selector), page.locator(control).click()]),
  );
