import { pageToEnd, scrollOrdersTo } from '#/e2e/support/ordersList';
import type { Phone } from '#/e2e/support/phone';
import { openRoute } from '#/e2e/support/routes';
import { beginVisit, type Visitor } from '#/e2e/support/visit';
import type { World } from '#/e2e/support/world';
import { percentile } from './figures';
import { slowDown } from './timing';

interface List extends Visitor {
  route: string;
  /** Of the element that scrolls. */
  testID: string;
  /** What brings the rows on show, once the route is open. */
  prepare?: (phone: Phone) => Promise<void>;
}

/** The lists that must scroll smoothly. */
export const LISTS: Record<string, List> = {
  'the shop feed': { consumer: 'jordan', route: 'tabRoot', testID: 'shopFeed' },
  '500 orders': {
    consumer: 'many',
    route: 'ordersManagement',
    testID: 'ordersList',
    prepare: async phone => {
      // A click would leave a mouse over the rows, which no phone has.
      await phone.page.getByRole('tab', { name: 'History' }).tap();
      await pageToEnd(phone, 'COMPLETED');
      await scrollOrdersTo(phone, 0);
    },
  },
  'the inbox': { consumer: 'jordan', route: 'inboxNotifications', testID: 'inboxList' },
};

/** Points a second: a brisk thumb. */
const SPEED = 2400;
const SECONDS = 6;
/** At its end for so many milliseconds, a list has no further page. */
const END_WAIT = 1000;

/** In the page: the length of each frame in which the list moved. */
const timeFrames = (testID: string) => `new Promise(resolve => {
  const list = [...document.querySelectorAll('[data-testid="${testID}"]')].at(-1);
  const frames = [];
  let startedAt, last, movedAt;
  const step = now => {
    startedAt ??= last = movedAt = now;
    if (movedAt === last && now > last) frames.push(now - last);
    const before = list.scrollTop;
    list.scrollTop += (${SPEED} * (now - last)) / 1000;
    if (list.scrollTop > before) movedAt = now;
    last = now;
    if (now - startedAt > ${SECONDS * 1000} || now - movedAt > ${END_WAIT}) resolve(frames);
    else requestAnimationFrame(step);
  };
  requestAnimationFrame(step);
})`;

/** Milliseconds that nineteen frames in twenty keep within, and those of the longest. */
export const measureScrolling = async (world: World, list: List) => {
  const phone = await beginVisit(world, list);
  await openRoute(phone, list.route);
  await phone.page.getByTestId(list.testID).last().waitFor();
  await phone.settle();
  await list.prepare?.(phone);
  await slowDown(phone.page);
  const frames = await phone.page.evaluate<number[]>(timeFrames(list.testID));
  await world.closePhones();
  if (frames.length < 5) throw new Error(`${list.testID} doesn't scroll`);
  return { most: percentile(frames, 0.95), longest: Math.max(...frames) };
};
