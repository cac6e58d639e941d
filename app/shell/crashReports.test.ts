import { login } from '#/features/comingIn/auth/actions';
import { loadCashbackInStore } from '#/features/rewards/cashback/actions';
import { getShopFeed } from '#/features/shopping/feed/actions';
import { preloadStores } from '#/features/shopping/stores/actions';
import { recordedCalls } from '#/platform/measuring/calls.web';
import { initCrashReporting } from '#/platform/measuring/crashReporting';
import { startApp } from '#/test/startApp';
import { dropExpectedFailures } from './expectedFailures';

const reports = () =>
  recordedCalls('crashReporting')
    .filter(({ operation }) => operation === 'captureException')
    .map(({ details: [report] }) => (report as Error).message);

beforeEach(() =>
  initCrashReporting({
    dsn: '',
    environment: 'testing',
    tracesSampleRate: 1,
    enableAutoSessionTracking: false,
    enableOutOfMemoryTracking: false,
    enableAutoPerformanceTracking: false,
    beforeSend: dropExpectedFailures,
  }),
);

test.each([
  ['the shop', 'GET v1/categories', preloadStores(), 'LIST CATEGORIES STORES FAILURE: '],
  ['the feed', 'GET feed/personalized', getShopFeed(), 'Fetch Feed Saga Error'],
  ['cashback', 'POST card-linked-offers/opt-in', loadCashbackInStore(), '"error":500'],
  ['a log-in', 'POST v2/login/basic', login('jordan@mail.test', '', 'x'), 'LOGIN ERROR: '],
])(
  'a fault of %s is reported with what is known, a lost connection is not',
  async (_, route, action, told) => {
    const app = await startApp('cashback', { flagSet: 'older' });
    app.backEnd.fail(route, 'no connection');
    await app.send(action);
    expect(reports()).toEqual([]);

    app.backEnd.fail(route, '500');
    await app.send(action);
    expect(reports()).toEqual([expect.stringContaining(told)]);
  },
);
