import type { Request } from 'playwright-core';

import { logIn } from '#/e2e/support/logIn';
import type { Phone } from '#/e2e/support/phone';
import type { World } from '#/e2e/support/world';
import { lowerQuartile, median } from './figures';
import { FIRST_CONTROL, LOGIN_FORM, PLAIN_TABS, SHOP_FEED, TAB_CONTENTS } from './marks';
import { measureStart, measureTouch, watchDrawing } from './work';

const ROUNDS = 10;

/** Milliseconds of work, but for the last two. */
interface Round {
  plainStart: number;
  plainTab: number;
  first: number;
  form: number;
  signedIn: number;
  tab: number;
  /** Sent before the feed is drawn. What follows grows with the feed, and with each ad that is seen. */
  requests: number;
  /** Sent once more by the same start. */
  repeated: number;
}

const openPhone = async (world: World) => {
  const phone = await world.openPhone({}, { open: false });
  await watchDrawing(phone.page);
  return phone;
};

/** The work of a visit, on average: each tab is visited twice. */
const switchTabs = async (phone: Phone, contents: Record<string, string>) => {
  let work = 0;
  const visits = [1, 2].flatMap(() => Object.entries(contents));
  for (const [label, content] of visits) {
    await phone.settle();
    work += await measureTouch(phone.page, `[role=tab][aria-label="${label}"]`, content);
  }
  return work / visits.length;
};

const walkThroughPlainApp = async (world: World) => {
  const phone = await openPhone(world);
  const plainStart = await measureStart(phone.page, world.address, PLAIN_TABS.one);
  const plainTab = await switchTabs(phone, PLAIN_TABS);
  await world.closePhones();
  return { plainStart, plainTab };
};

/** A new phone's start, the login form, a signed-in start, and the tabs. */
const walkThroughApp = async (world: World) => {
  const phone = await openPhone(world);
  const { page } = phone;
  const first = await measureStart(page, world.address, FIRST_CONTROL);
  // What the first screen fetches ahead isn't the form's.
  await phone.settle();
  const form = await measureTouch(page, FIRST_CONTROL, LOGIN_FORM);

  await phone.openApp();
  await logIn(phone, 'jordan@mail.test');
  await phone.settle();
  await phone.closeApp();
  const sent: string[] = [];
  const note = (request: Request) => {
    if (request.resourceType() !== 'fetch') return;
    sent.push(`${request.method()} ${request.url()} ${request.postData()}`);
  };
  page.on('request', note);
  const signedIn = await measureStart(page, world.address, SHOP_FEED);
  const requests = sent.length;
  await phone.settle();
  page.off('request', note);
  const repeated = sent.length - new Set(sent).size;

  const tab = await switchTabs(phone, TAB_CONTENTS);
  await world.closePhones();
  return { first, form, signedIn, requests, repeated, tab };
};

/** The two apps take turns, so that whatever slows the machine slows both. */
export const measureStarts = async (app: World, plainApp: World) => {
  const rounds: Round[] = [];
  for (let round = 0; round < ROUNDS; round += 1) {
    rounds.push({ ...(await walkThroughPlainApp(plainApp)), ...(await walkThroughApp(app)) });
  }
  const all = (figure: keyof Round) => rounds.map(round => round[figure]);
  return {
    plainStart: lowerQuartile(all('plainStart')),
    plainTab: lowerQuartile(all('plainTab')),
    first: lowerQuartile(all('first')),
    form: lowerQuartile(all('form')),
    signedIn: lowerQuartile(all('signedIn')),
    tab: lowerQuartile(all('tab')),
    requests: median(all('requests')),
    repeated: median(all('repeated')),
  };
};
