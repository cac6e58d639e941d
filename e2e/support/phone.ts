import { mkdirSync } from 'node:fs';
import { join } from 'node:path';
import type { BrowserContext, Page } from 'playwright-core';

import {
  HAS_SHOWN_CARD_CTA_PROMPT,
  HAS_SHOWN_FAVORITES_INTRO_TOOLTIP,
  HAS_SHOWN_IN_STORE_SERVICES_BOTTOM_SHEET,
  HAS_SHOWN_INSTORE_TOOL_TIP,
  HAS_SHOWN_LOCATION_PERMISSIONS_PROMPT,
} from '#/core/constants/storageKeys';
import { HAS_SHOWN_LOYALTY_HUB_TUTORIAL } from '#/features/rewards/loyalty/constants';
import {
  getScreenSize,
  PHONE_CHOICE_KEY,
  type PhoneChoice,
} from '#/platform/device/phoneChoice.web';
import type { WorldEvents } from '#/platform/device/world.web';
import type { RecordedCall } from '#/platform/measuring/calls.web';
import { installClock } from './clock';
import { APP_SERVER, calmDevelopmentPage } from './developmentApp';
import type { Pages } from './pages';
import { type Traffic, watchTraffic } from './traffic';

type ShellWindow = Window & { recordedCalls?: (service?: string) => readonly RecordedCall[] };

/** The development server builds a screen while it is waited for. */
const PATIENCE = APP_SERVER ? 45_000 : 20_000;

export interface PhoneOptions {
  /** What the flag service switches for this phone, on top of the chosen set. */
  flags?: Record<string, boolean | object>;
  /** Calls whose method and path match, as in `GET /europe/v1/orders`, are answered with a 500. */
  failing?: RegExp;
  /** Lets the journey move the phone's time. */
  hasClock?: boolean;
  /** Shows the tip that a new phone gets over the shop's search bar and chips. */
  hasShopTip?: boolean;
  /** Shows what tells a new phone of the card: the tips over the feed and at the pay button, and the services' sheet. */
  hasCardTips?: boolean;
  /** Shows the tutorial that comes with a new phone's first look at the rewards. */
  hasRewardsTutorial?: boolean;
  /** Fills the shop's feed to its end, which takes a third of a log-in's time. So it is for who looks at the shop. */
  hasWholeFeed?: boolean;
  /** Who has logged in on this phone before. It spares a journey that isn't about the log-in all of its screens. */
  signedInAs?: string;
  /** False leaves the app closed, for who has to prepare the page. */
  open?: boolean;
}

export interface Phone extends Traffic {
  page: Page;
  context: BrowserContext;
  /** Errors that nothing in the app caught. */
  crashes: string[];
  /** Waits until the text is on show; screens below keep theirs, unseen. */
  see(text: string | RegExp): Promise<void>;
  /** Presses Escape once the sheet has opened: its texts are in the page before it has begun to rise. */
  escape(): Promise<void>;
  /** Android's back button, once the screen stands: its route, or the text of the one it replaces, shows before that. */
  pressBack(): Promise<void>;
  /** What the phone stored stays. */
  closeApp(): Promise<void>;
  /** The phone is gone, with all that it stored. Its page serves no other phone after a failure: it may hang. */
  discard(hasFailed?: boolean): Promise<void>;
  /** Starts the app, again where it runs. */
  openApp(): Promise<void>;
  /** What the world does to a phone: a push message arrives or is tapped, a link is opened. */
  send<Kind extends keyof WorldEvents>(kind: Kind, detail: WorldEvents[Kind]): Promise<void>;
  /** What the app has told outside services since it started. */
  calls(service?: string): Promise<readonly RecordedCall[]>;
  /** Keeps a picture when PICTURES names a folder. */
  picture(name: string): Promise<void>;
}

/** A journey's screens are painted for their pictures only. */
export const takePicture = (page: Page, path: string, scale?: 'css') =>
  page.screenshot({ path, scale, style: 'html { opacity: 1 !important }' });

/** As the flag service answers. */
export const writeFlags = (flags: NonNullable<PhoneOptions['flags']>) =>
  Object.fromEntries(
    Object.entries(flags).map(([name, value]) => [
      name,
      typeof value === 'boolean' ? { enabled: value } : value,
    ]),
  );

const addFlags = (context: BrowserContext, flags: NonNullable<PhoneOptions['flags']>) => {
  const added = writeFlags(flags);
  return context.route('**/flags', async route => {
    const answer = await route.fetch();
    await route.fulfill({ response: answer, json: { ...(await answer.json()), ...added } });
  });
};

const failCalls = (context: BrowserContext, backEnd: string, calls: RegExp) =>
  context.route(`${backEnd}/**`, route => {
    const request = route.request();
    const call = `${request.method()} ${request.url().slice(backEnd.length)}`;
    if (request.resourceType() !== 'fetch' || !calls.test(call)) return route.fallback();
    return route.fulfill({
      status: 500,
      headers: { 'access-control-allow-origin': '*' },
      json: { errorCode: 'internal_error', message: 'Made to fail', httpStatusCode: 500 },
    });
  });

export interface Addresses {
  app: string;
  backEnd: string;
}

const CARD_TIPS = [
  HAS_SHOWN_CARD_CTA_PROMPT,
  HAS_SHOWN_INSTORE_TOOL_TIP,
  HAS_SHOWN_IN_STORE_SERVICES_BOTTOM_SHEET,
];

export const openPhone = async (
  pages: Pages,
  addresses: Addresses,
  choice: Partial<PhoneChoice> = {},
  options: PhoneOptions = {},
): Promise<Phone> => {
  const { flags, failing, hasClock, hasShopTip, hasCardTips, hasRewardsTutorial } = options;
  const page = await pages.take(hasClock);
  const context = page.context();
  await page.setViewportSize(getScreenSize(choice));
  const shown = [
    ...(hasShopTip ? [] : [HAS_SHOWN_FAVORITES_INTRO_TOOLTIP]),
    ...(hasCardTips ? [] : CARD_TIPS),
    ...(hasRewardsTutorial ? [] : [HAS_SHOWN_LOYALTY_HUB_TUTORIAL]),
    ...(choice.location === 'ask' ? [] : [HAS_SHOWN_LOCATION_PERMISSIONS_PROMPT]),
  ];
  const stored = {
    [PHONE_CHOICE_KEY]: JSON.stringify({ location: 'allowed', ...choice }),
    ...Object.fromEntries(shown.map(mark => [mark, 'true'])),
  };
  // In a frame, the page around it chooses.
  const storing = await context.addInitScript(
    values => window === top && Object.assign(localStorage, values),
    stored,
  );
  if (APP_SERVER) await calmDevelopmentPage(context);
  if (flags) await addFlags(context, flags);
  if (failing) await failCalls(context, addresses.backEnd, failing);
  if (hasClock) await installClock(context);

  page.setDefaultTimeout(PATIENCE);
  const crashes: string[] = [];
  page.on('pageerror', error => crashes.push(error.stack || error.message));
  const traffic = watchTraffic(page, PATIENCE);
  const send: Phone['send'] = (kind, detail) =>
    page.evaluate(message => window.postMessage(message, window.location.origin), { kind, detail });

  return {
    page,
    context,
    crashes,
    ...traffic,
    escape: async () => {
      await traffic.settle();
      await page.keyboard.press('Escape');
    },
    pressBack: async () => {
      await traffic.settle();
      await send('back', undefined);
    },
    see: text => page.getByText(text).filter({ visible: true }).first().waitFor(),
    openApp: async () => {
      await page.goto(addresses.app);
    },
    closeApp: async () => {
      // Nothing is there, but the page can still move its clock.
      await page.goto(`${addresses.backEnd}/closed`);
    },
    // An installed clock stays in its page.
    discard: hasFailed => pages.giveBack(page, hasClock || hasFailed ? undefined : storing),
    send,
    calls: service =>
      page.evaluate(name => (window as ShellWindow).recordedCalls?.(name) ?? [], service),
    picture: async name => {
      const folder = process.env.PICTURES;
      if (!folder) return;
      mkdirSync(folder, { recursive: true });
      // Screens slide in.
      await page.waitForTimeout(500);
      await takePicture(page, join(folder, `${name}.png`));
    },
  };
};
