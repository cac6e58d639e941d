import type { Request } from 'playwright-core';

import { logIn } from '#/e2e/support/logIn';
import type { World } from '#/e2e/support/world';
import { lowerQuartile, median } from './figures';
import { FIRST_CONTROL, LOGIN_FORM, ONE_TEXT, SHOP_FEED, TAB_CONTENTS } from './marks';
import { measureStart, measureTouch, watchDrawing } from './work';

const ROUNDS = 10;

/** Milliseconds of work, but for the last two. */
interface Round {
  oneText: number;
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

export const startOneText = async (world: World) => {
  const { page } = await openPhone(world);
  const oneText = await measureStart(page, world.address, ONE_TEXT);
  await world.closePhones();
  return oneText;
};

/** A new phone's start, the login form, a signed-in start, and two visits of each tab. */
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

  let tabs = 0;
  const visits = [1, 2].flatMap(() => Object.entries(TAB_CONTENTS));
  for (const [label, content] of visits) {
    await phone.settle();
    tabs += await measureTouch(page, `[role=tab][aria-label="${label}"]`, content);
  }
  await world.closePhones();
  return { first, form, signedIn, requests, repeated, tab: tabs / visits.length };
};

/** The two pages take turns, so that whatever slows the machine slows both. */
export const measureStarts = async (app: World, oneTextPage: World) => {
  const rounds: Round[] = [];
  for (let round = 0; round < ROUNDS; round += 1) {
    rounds.push({ oneText: await startOneText(oneTextPage), ...(await walkThroughApp(app)) });
  }
  const all = (figure: keyof Round) => rounds.map(round => round[figure]);
  return {
    oneText: lowerQuartile(all('oneText')),
    first: lowerQuartile(all('first')),
    form: lowerQuartile(all('form')),
    signedIn: lowerQuartile(all('signedIn')),
    tab: lowerQuartile(all('tab')),
    requests: median(all('requests')),
    repeated: median(all('repeated')),
  };
};
