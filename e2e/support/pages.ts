import type { EventEmitter } from 'node:events';
import type { Browser, Disposable, Page } from 'playwright-core';

import { launchBrowser } from './browser';
import { APP_SERVER } from './developmentApp';

export interface Pages {
  /** One that has stored nothing. A clock can't be put into a page that was used before. */
  take(hasClock?: boolean): Promise<Page>;
  /** `added` is what to take out of the page for the next phone; without it the page is closed. */
  giveBack(page: Page, added?: Disposable): Promise<void>;
}

const openPage = async (browser: Browser) => {
  const context = await browser.newContext({
    deviceScaleFactor: 3,
    hasTouch: true,
    isMobile: true,
  });
  return context.newPage();
};

const closePage = async (page: Page) => {
  await page
    .context()
    .unrouteAll({ behavior: 'ignoreErrors' })
    .catch(() => {});
  await page.context().close();
};

export const newPages = (browser: Browser): Pages => ({
  take: () => openPage(browser),
  giveBack: page => closePage(page),
});

/** All but the scripts that it has loaded. */
const STORED = 'cookies,local_storage,indexeddb,cache_storage,service_workers,file_systems';

/** The driver's own stay: without them nothing notices that page or context have closed. */
const removeListeners = (emitter: unknown) => {
  const target = emitter as EventEmitter;
  for (const name of target.eventNames())
    if (name !== 'close' && name !== 'crash') target.removeAllListeners(name);
};

const forget = async (page: Page, added: Disposable) => {
  const context = page.context();
  await added.dispose();
  removeListeners(page);
  removeListeners(context);
  await page.unrouteAll({ behavior: 'ignoreErrors' });
  await context.unrouteAll({ behavior: 'ignoreErrors' });
  for (const other of context.pages()) if (other !== page) await other.close();
  await page.goto('about:blank');
  await context.setOffline(false);
  await context.clearPermissions();
  const session = await context.newCDPSession(page);
  await session.send('Storage.clearDataForOrigin', { origin: '*', storageTypes: STORED });
  await session.detach();
};

/** But for one with a frame: Chrome presses through what lies over it unpainted. Not by a style element: there is none yet. */
const leaveUnpainted = (page: Page) =>
  page.context().addInitScript(() => {
    const style = new CSSStyleSheet();
    style.replaceSync('html:not(:has(iframe)) { opacity: 0 }');
    document.adoptedStyleSheets = [style];
  });

const keepPages = (browser: Browser): Pages => {
  const spare: Page[] = [];
  return {
    take: async hasClock => {
      const kept = hasClock ? undefined : spare.pop();
      if (kept) return kept;
      const page = await openPage(browser);
      await leaveUnpainted(page);
      return page;
    },
    giveBack: async (page, added) => {
      if (added && !APP_SERVER) {
        await forget(page, added);
        spare.push(page);
      } else {
        await closePage(page);
      }
    },
  };
};

const BROWSER_ARGS = [
  // A phone lives for seconds: optimising its scripts costs more than it saves.
  '--js-flags=--max-opt=1',
  // Scripts that are read as they arrive are compiled again, though the page still has them.
  '--disable-features=ScriptStreaming',
];

let opening: Promise<Pages> | undefined;

/**
 * For journeys, at half the work. All of a process use one browser, and a page serves one phone after the other, as its
 * scripts are loaded and compiled. Its screens are laid out, but painted for pictures only.
 */
export const openJourneyPages = () => (opening ??= launchBrowser(BROWSER_ARGS).then(keepPages));
