import type { BrowserContext } from 'playwright-core';

/** The installed clock catches what its timers throw and only logs it. As a text: the page has none of tsx's helpers. */
const REPORT_TIMER_ERRORS = `
  for (const name of ['setTimeout', 'setInterval', 'requestAnimationFrame', 'requestIdleCallback']) {
    const schedule = window[name];
    window[name] = (run, ...rest) => schedule((...args) => {
      try { run(...args); } catch (error) { reportError(error); }
    }, ...rest);
  }`;

/** A clock that the journey can move, and whose timers fail as real ones do. */
export const installClock = async (context: BrowserContext) => {
  await context.clock.install();
  await context.addInitScript(REPORT_TIMER_ERRORS);
};
