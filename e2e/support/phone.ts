import { mkdirSync } from 'node:fs';
import { join, resolve } from 'node:path';

import type { Browser, Page } from 'playwright-core';

import { buildServer } from '../../backend/server';
import type { PhoneChoice } from '../../web/worldState';
import { launchBrowser } from './browser';

const APP_FOLDER = join(__dirname, '..', '..', 'dist', 'web');

export interface Phone {
  page: Page;
  /** Starts the app again, as after it was closed. What the phone stored is still there. */
  restart(): Promise<void>;
  /** Keeps a picture when PICTURES names a folder. */
  picture(name: string): Promise<void>;
}

/** One back-end of its own for each file of journeys, and as many phones as they need. */
export const openWorld = async (appFolder = APP_FOLDER) => {
  const server = buildServer({ appFolder: resolve(appFolder) });
  const address = await server.listen({ port: 0, host: '127.0.0.1' });
  const browser: Browser = await launchBrowser();

  const openPhone = async (
    choice: Partial<PhoneChoice> = {},
    { open = true } = {},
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
    const page = await context.newPage();
    page.setDefaultTimeout(20_000);
    const start = async () => {
      await page.goto(address);
    };
    if (open) await start();
    return {
      page,
      restart: start,
      picture: async name => {
        const folder = process.env.PICTURES;
        if (!folder) return;
        mkdirSync(folder, { recursive: true });
        await page.screenshot({ path: join(folder, `${name}.png`) });
      },
    };
  };

  const close = async () => {
    await browser.close();
    await server.close();
  };

  return { address, openPhone, close };
};
