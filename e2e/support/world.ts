import type { FastifyInstance } from 'fastify';
import { join, resolve } from 'node:path';

import { buildServer } from '#/backend/server';
import type { PhoneChoice } from '#/platform/device/phoneChoice.web';
import { launchBrowser } from './browser';
import { cutFeed } from './cutFeed';
import { APP_SERVER, buildDevelopmentApp } from './developmentApp';
import { passPrompts } from './logIn';
import { newPages, openJourneyPages } from './pages';
import { openPhone, type Phone, type PhoneOptions } from './phone';
import { signIn } from './signIn';

/** APP_FOLDER names another export than that of `npm test`. */
const APP_FOLDER = process.env.APP_FOLDER ?? join(__dirname, '..', '..', 'dist', 'web');

export interface World {
  /** Of the back-end, which also serves an exported app. */
  address: string;
  /** The app's own, with the query that it needs. */
  appAddress: string;
  /** Those that are open. */
  phones: Phone[];
  /** Why scripts of the development server were old or missing. */
  buildErrors: ReadonlySet<string>;
  openPhone(choice?: Partial<PhoneChoice>, options?: PhoneOptions): Promise<Phone>;
  closePhones(haveFailed?: boolean): Promise<void>;
  /** Says that the development server's scripts have worked, so that later runs can fall back on them. */
  keepScripts(): void;
  close(): Promise<void>;
}

interface WorldOptions {
  appFolder?: string;
  /** Spares what nobody looks at or measures, and leaves its browser open for the next. */
  isJourney?: boolean;
}

/** A back-end and a browser of its own, with as many phones as are needed. */
export const openWorld = async ({
  appFolder = APP_FOLDER,
  isJourney = false,
}: WorldOptions = {}): Promise<World> => {
  const closers: (() => Promise<unknown>)[] = [];
  const closeAll = async () => {
    for (const close of closers.splice(0).toReversed()) await close().catch(console.error);
  };
  const listen = (server: FastifyInstance) => {
    closers.push(async () => {
      // Some calls are never answered.
      server.server.closeAllConnections();
      await server.close();
    });
    return server.listen({ port: 0, host: '127.0.0.1' });
  };

  try {
    const development = APP_SERVER ? buildDevelopmentApp() : undefined;
    await development?.waitForServer();
    const server = buildServer(development ? {} : { appFolder: resolve(appFolder) });
    const feed = cutFeed(server);
    const backEnd = await listen(server);
    const app = development ? `${await listen(development.server)}/?backEnd=${backEnd}/` : backEnd;
    const openPages = async () => {
      const browser = await launchBrowser();
      closers.push(() => browser.close());
      return newPages(browser);
    };
    const pages = await (isJourney ? openJourneyPages() : openPages());
    const phones: Phone[] = [];
    const closePhones = async (haveFailed?: boolean) => {
      for (const phone of phones.splice(0)) await phone.discard(haveFailed);
    };

    return {
      address: backEnd,
      appAddress: app,
      phones,
      buildErrors: development?.buildErrors ?? new Set(),
      openPhone: async (choice, options) => {
        feed.isWhole = options?.hasWholeFeed ?? !isJourney;
        const phone = await openPhone(pages, { app, backEnd }, choice, options);
        phones.push(phone);
        const { signedInAs, open = true } = options ?? {};
        if (signedInAs) await signIn(phone, app, choice, signedInAs);
        if (open) await phone.openApp();
        if (open && signedInAs) {
          await passPrompts(phone);
          // What the start loads decides where some buttons lead.
          await phone.settle();
        }
        return phone;
      },
      closePhones,
      keepScripts: () => development?.keepScripts(),
      close: () => closePhones().finally(closeAll),
    };
  } catch (error) {
    await closeAll();
    throw error;
  }
};
