import assert from 'node:assert/strict';
import { mkdirSync } from 'node:fs';
import { join, resolve } from 'node:path';
import type { BrowserContext, Page } from 'playwright-core';

import { buildServer } from '../../backend/server';
import type { RecordedCall } from '../../platform/calls.web';
import type { WorldEvents } from '../../platform/world.web';
import type { PhoneChoice } from '../../web/worldState';
import { launchBrowser } from './browser';

/** APP_FOLDER names another export than that of `npm test`. */
const APP_FOLDER = process.env.APP_FOLDER ?? join(__dirname, '..', '..', 'dist', 'web');

type ShellWindow = Window & { recordedCalls?: (service?: string) => readonly RecordedCall[] };

interface PhoneOptions {
  /** What the flag service switches for this phone, beside what it switches for everybody. */
  flags?: Record<string, object>;
  /** Lets the journey move the phone's time. */
  hasClock?: boolean;
  /** False leaves the app closed, for who has to prepare the page. */
  open?: boolean;
}

export interface SentRequest {
  method: string;
  path: string;
  /** The access token that it carried. */
  token?: string;
}

export interface Phone {
  page: Page;
  context: BrowserContext;
  /** Every call to the back-end so far. */
  requests: SentRequest[];
  /** Waits until the text is on show; screens below keep theirs, unseen. */
  see(text: string | RegExp): Promise<void>;
  /** What the phone stored stays. */
  closeApp(): Promise<void>;
  /** Starts the app, again where it runs. */
  openApp(): Promise<void>;
  /** What the world does to a phone: a push message arrives or is tapped, a link is opened. */
  send<Kind extends keyof WorldEvents>(kind: Kind, detail: WorldEvents[Kind]): Promise<void>;
  /** What the app has told outside services since it started. */
  calls(service?: string): Promise<readonly RecordedCall[]>;
  /** Keeps a picture when PICTURES names a folder. */
  picture(name: string): Promise<void>;
}

const addFlags = (context: BrowserContext, flags: Record<string, object>) =>
  context.route('**/flags', async route => {
    const answer = await route.fetch();
    await route.fulfill({ response: answer, json: { ...(await answer.json()), ...flags } });
  });

const recordRequests = (page: Page) => {
  const requests: SentRequest[] = [];
  page.on('request', request => {
    if (request.resourceType() !== 'fetch') return;
    requests.push({
      method: request.method(),
      path: new URL(request.url()).pathname,
      token: request.headers().authorization?.replace('Bearer ', ''),
    });
  });
  return requests;
};

/** One back-end of its own for each file of journeys, and as many phones as they need. */
export const openWorld = async (appFolder = APP_FOLDER) => {
  const server = buildServer({ appFolder: resolve(appFolder) });
  const address = await server.listen({ port: 0, host: '127.0.0.1' });
  const browser = await launchBrowser();
  const crashes: string[] = [];

  const openPhone = async (
    choice: Partial<PhoneChoice> = {},
    { flags, hasClock = false, open = true }: PhoneOptions = {},
  ): Promise<Phone> => {
    const context = await browser.newContext({
      viewport: { width: 390, height: 844 },
      deviceScaleFactor: 3,
      hasTouch: true,
      isMobile: true,
    });
    await context.addInitScript(
      stored => localStorage.setItem('webShell:phone', stored),
      JSON.stringify(choice),
    );
    if (flags) await addFlags(context, flags);
    if (hasClock) await context.clock.install();
    const page = await context.newPage();
    page.setDefaultTimeout(20_000);
    page.on('pageerror', error => crashes.push(error.stack ?? error.message));
    const requests = recordRequests(page);
    const openApp = async () => {
      await page.goto(address);
    };
    if (open) await openApp();
    return {
      page,
      context,
      requests,
      see: text => page.getByText(text).filter({ visible: true }).first().waitFor(),
      openApp,
      closeApp: async () => {
        // Nothing is there, but the page can still move its clock.
        await page.goto(`${address}/closed`);
      },
      send: (kind, detail) =>
        page.evaluate(message => window.postMessage(message, window.location.origin), {
          kind,
          detail,
        }),
      calls: service =>
        page.evaluate(name => (window as ShellWindow).recordedCalls?.(name) ?? [], service),
      picture: async name => {
        const folder = process.env.PICTURES;
        if (!folder) return;
        mkdirSync(folder, { recursive: true });
        // Screens slide in.
        await page.waitForTimeout(500);
        await page.screenshot({ path: join(folder, `${name}.png`) });
      },
    };
  };

  const close = async () => {
    await browser.close();
    await server.close();
    assert.deepEqual(crashes, [], 'errors that nothing in the app caught');
  };

  return { address, openPhone, close };
};
