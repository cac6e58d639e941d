import type { Page } from 'playwright-core';

const SLOWER = 4;

/**
 * In the page: resolves once the frame that shows the element is painted. The next frame would tell too, but it
 * may wait for the browser: a second after a page has opened, the one before it is cleared away.
 */
const WATCH = `globalThis.drawn = selector => new Promise(resolve => {
  const { port1, port2 } = new MessageChannel();
  port1.onmessage = () => resolve(performance.now());
  const isOnShow = element => !element.closest('[aria-hidden=true]');
  const look = () => [...document.querySelectorAll(selector)].some(isOnShow)
    ? port2.postMessage(null)
    : requestAnimationFrame(look);
  requestAnimationFrame(look);
  setTimeout(() => resolve(Infinity), 60000);
});`;

/** From the next start of the app on, the page can tell when something is drawn. */
export const watchDrawing = (page: Page) => page.addInitScript(WATCH);

export const slowDown = async (page: Page) => {
  const session = await page.context().newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: SLOWER });
};

const orFail = (milliseconds: number, selector: string) => {
  if (milliseconds === Infinity) throw new Error(`${selector} was never drawn`);
  return milliseconds;
};

/** Milliseconds from the start of the page's load until the element is drawn. */
export const timeToFirst = async (page: Page, address: string, selector: string) => {
  await page.goto(address, { waitUntil: 'commit' });
  return orFail(await page.evaluate<number>(`drawn(${JSON.stringify(selector)})`), selector);
};

/** Milliseconds from the touch of a control until what it leads to is drawn. */
export const timeFromTouch = async (page: Page, control: string, selector: string) => {
  const time = page.evaluate<number>(`new Promise(resolve => {
    const touched = ({ timeStamp }) => drawn(${JSON.stringify(selector)}).then(at => resolve(at - timeStamp));
    document.addEventListener('pointerdown', touched, { once: true, capture: true });
  })`);
  await page.locator(control).click();
  return orFail(await time, selector);
};
