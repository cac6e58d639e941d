import type { Request } from 'playwright-core';

import { logIn } from '#/e2e/support/logIn';
import type { World } from '#/e2e/support/world';
import { median, percentile } from './figures';
import { FIRST_CONTROL, LOGIN_FORM, ONE_TEXT, SHOP_FEED, TAB_CONTENTS } from './marks';
import { slowDown, timeFromTouch, timeToFirst, watchDrawing } from './timing';

const ROUNDS = 10;

interface Round {
  oneText: number;
  first: number;
  form: number;
  signedIn: number;
  /** Sent before the feed is drawn. What follows grows with the feed, and with each ad that is seen. */
  requests: number;
  /** Sent once more by the same start. */
  repeated: number;
  tabs: number[];
}

const openSlowPhone = async (world: World) => {
  const phone = await world.openPhone({}, { open: false });
  await watchDrawing(phone.page);
  await slowDown(phone.page);
  return phone;
};

const startOneText = async (world: World) => {
  const { page } = await openSlowPhone(world);
  const oneText = await timeToFirst(page, world.address, ONE_TEXT);
  await world.closePhones();
  return oneText;
};

/** A new phone's start, the login form, a signed-in start, and two visits of each tab. */
const walkThroughApp = async (world: World) => {
  const phone = await openSlowPhone(world);
  const { page } = phone;
  const first = await timeToFirst(page, world.address, FIRST_CONTROL);
  const form = await timeFromTouch(page, FIRST_CONTROL, LOGIN_FORM);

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
  const signedIn = await timeToFirst(page, world.address, SHOP_FEED);
  const requests = sent.length;
  await phone.settle();
  page.off('request', note);
  const repeated = sent.length - new Set(sent).size;

  const tabs: number[] = [];
  for (const [label, content] of [1, 2].flatMap(() => Object.entries(TAB_CONTENTS))) {
    await phone.settle();
    tabs.push(await timeFromTouch(page, `[role=tab][aria-label="${label}"]`, content));
  }
  await world.closePhones();
  return { first, form, signedIn, requests, repeated, tabs };
};

/** The two pages take turns, so that whatever else the machine does slows both. */
export const measureStarts = async (app: World, oneTextPage: World) => {
  const rounds: Round[] = [];
  for (let round = 0; round < ROUNDS; round += 1) {
    rounds.push({ oneText: await startOneText(oneTextPage), ...(await walkThroughApp(app)) });
  }
  const against = (start: 'first' | 'signedIn') => ({
    time: median(rounds.map(round => round[start])),
    ratio: median(rounds.map(round => round[start] / round.oneText)),
  });
  return {
    oneText: median(rounds.map(({ oneText }) => oneText)),
    first: against('first'),
    signedIn: against('signedIn'),
    requests: median(rounds.map(round => round.requests)),
    repeated: median(rounds.map(round => round.repeated)),
    form: percentile(
      rounds.map(({ form }) => form),
      0.9,
    ),
    // First visits are more than a tenth of these, so that they count.
    tab: percentile(
      rounds.flatMap(({ tabs }) => tabs),
      0.9,
    ),
  };
};
