import type { Page } from 'playwright-core';

import { pageToEnd, scrollOrdersTo } from '#/e2e/support/ordersList';
import type { Phone } from '#/e2e/support/phone';
import { openRoute } from '#/e2e/support/routes';
import { beginVisit, type Visitor } from '#/e2e/support/visit';
import type { World } from '#/e2e/support/world';
import { lowerQuartile } from './figures';
import { PLAIN_TABS } from './marks';
import { measureWork } from './work';

interface List extends Visitor {
  route: string;
  /** Of the element that scrolls. */
  testID: string;
  /** How many times a plain list's work it may take. */
  bar: number;
  /** What brings the rows on show, once the route is open. */
  prepare?: (phone: Phone) => Promise<void>;
}

/** The lists that must scroll smoothly. */
export const LISTS: Record<string, List> = {
  'the shop feed': { consumer: 'jordan', route: 'tabRoot', testID: 'shopFeed', bar: 1.5 },
  '500 orders': {
    consumer: 'many',
    route: 'ordersManagement',
    testID: 'ordersList',
    bar: 2,
    prepare: async phone => {
      // A click would leave a mouse over the rows, which no phone has.
      await phone.page.getByRole('tab', { name: 'History' }).tap();
      await pageToEnd(phone, 'COMPLETED');
      await scrollOrdersTo(phone, 0);
    },
  },
  'the inbox': { consumer: 'jordan', route: 'inboxNotifications', testID: 'inboxList', bar: 1.5 },
};

const VISITS = 2;
const TURNS = 4;

/** In the page: scrolls down from the list's top as a brisk thumb does, in as many frames on any machine. */
const scroll = (testID: string) => `new Promise((resolve, reject) => {
  const list = [...document.querySelectorAll('[data-testid="${testID}"]')].at(-1);
  let frames = 0;
  const step = () => {
    frames += 1;
    list.scrollTop = 40 * frames;
    if (frames < 120) requestAnimationFrame(step);
    else if (list.scrollTop > 2400) resolve();
    else reject(new Error('${testID} is too short to scroll'));
  };
  step();
})`;

const measureScroll = (page: Page, testID: string) =>
  measureWork(page, () => page.evaluate(scroll(testID)));

const visitList = async (app: World, list: List) => {
  const phone = await beginVisit(app, list);
  await openRoute(phone, list.route);
  await phone.page.getByTestId(list.testID).last().waitFor();
  await phone.settle();
  await list.prepare?.(phone);
  return phone.page;
};

const visitPlainList = async (plainApp: World) => {
  const phone = await plainApp.openPhone();
  await phone.page.locator(PLAIN_TABS.one).first().waitFor();
  await phone.settle();
  return phone.page;
};

/** Milliseconds of work that scrolling the list takes, and those of scrolling a plain list in turn with it. */
export const measureScrolling = async (app: World, plainApp: World, list: List) => {
  const scrolling: number[] = [];
  const plain: number[] = [];
  for (let visit = 0; visit < VISITS; visit += 1) {
    const page = await visitList(app, list);
    const plainPage = await visitPlainList(plainApp);
    for (let turn = 0; turn < TURNS; turn += 1) {
      plain.push(await measureScroll(plainPage, 'one'));
      scrolling.push(await measureScroll(page, list.testID));
    }
    await Promise.all([app.closePhones(), plainApp.closePhones()]);
  }
  return { scrolling: lowerQuartile(scrolling), plain: lowerQuartile(plain) };
};
