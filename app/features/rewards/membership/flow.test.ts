import AsyncStorage from '@react-native-async-storage/async-storage';

import { findVisit, membershipOf, takeFirstFee } from '#/backend/state/rewards/membership';
import { NavigationService } from '#/core/navigation/NavigationService';
import { showToast } from '#/core/sharedComponents/toast/actions';
import { getToasts } from '#/core/sharedComponents/toast/selectors';
import { getConsumerId } from '#/features/account/consumer/selectors';
import { quietFetch } from '#/features/inStore/lumoraCard/flows/getCard';
import { emitWorldEvent } from '#/platform/device/world.web';
import { recordedCalls } from '#/platform/measuring/calls.web';
import { EVERY_FAULT } from '#/test/fakeBackEnd';
import { toastsOf } from '#/test/serviceCard';
import { startApp } from '#/test/startApp';
import * as actions from './actions';
import { getActiveLumoraCardName, getShouldShowMemberActive } from './activeMemberSelectors';
import { getBillingCheckoutFormURL, getMembershipStatus } from './selectors';

// The browser's wallet on an Android phone holds the seeded cards from the start.
jest.mock('#/core/helpers/platform', () => ({
  ...jest.requireActual('#/core/helpers/platform'),
  isIOS: false,
  isAndroid: true,
}));

const open = async (name: string, options?: Parameters<typeof startApp>[1]) => {
  const app = await startApp(name, options);
  return {
    ...app,
    status: () => getMembershipStatus(app.getState()),
    toasts: () => toastsOf(app).map(({ content }) => content),
  };
};

const UNEXPECTED = 'An unexpected error occurred. Please try again later.';
const NOT_PROCESSED = "Sorry, we couldn't process your request";

describe('joining', () => {
  test('who may not join is told so, also by a link that starts the app', async () => {
    const app = await open('member-refused', { signedOut: true });
    emitWorldEvent('link', 'https://lumora.example/en-US/membership-signup');
    await app.logIn();
    expect(app.navigator.stack()).toEqual(['tabRoot', 'membershipIneligibleScreen']);
  });

  test.each([
    ['1234', 'membershipConfirmPurchase', undefined],
    ['', 'idvTryAgain', 'tryAgain'],
    ['0000', 'idvTryAgain', 'tryAgain'],
    ['0429', 'idvError', 'maxAttempts'],
    ['0010', 'membershipFrozenCredit', 'frozenCredit'],
    ['0020', 'idvError', 'creditCheckFailed'],
  ])('the digits "%s" lead to %s', async (last4Ssn, route, errorCode) => {
    const app = await open('jordan');
    await app.send(actions.createMembershipRequest({ last4Ssn }));
    expect(app.navigator.screens).toEqual(['idvResult', route]);
    expect(app.find(actions.CREATE_MEMBERSHIP_FAILURE)?.errorCode).toBe(errorCode);
    expect(Boolean(app.find(actions.CREATE_MEMBERSHIP_SUCCESS))).toBe(!errorCode);
  });

  test.each(['identity_verification/verify', 'credit_check/verify'])(
    'a failure of %s can be tried again',
    async path => {
      const app = await open('jordan');
      app.backEnd.fail(path, '500');
      await app.send(actions.createMembershipRequest({ last4Ssn: '1234' }));
      expect(app.find(actions.CREATE_MEMBERSHIP_FAILURE)?.errorCode).toBe('generic');
      expect(app.navigator.current()).toBe('idvTryAgain');
      expect(app.navigator.params()).toMatchObject({
        idvContext: 'MEMBERSHIP',
        errorMessage: { title: "Let's try that again" },
      });
    },
  );

  test('each check gets what it needs, and nobody else hears of it', async () => {
    const app = await open('jordan');
    await app.send(actions.createMembershipRequest({ last4Ssn: '7305' }));
    const applicant = {
      name: { givenName: 'Jordan', surname: 'Lee' },
      dob: '04/12/1990',
      mobilePhone: '14155550132',
      countryCode: 'US',
    };
    const [identity, credit] = app.backEnd.callsOf('*/verify').map(({ body }) => body);
    expect(identity).toMatchObject({ ...applicant, last4Ssn: '7305' });
    expect(credit).toMatchObject(applicant);
    expect(credit).not.toHaveProperty('last4Ssn');
    expect(JSON.stringify(recordedCalls())).not.toMatch(/7305|04\/12\/1990|1990-04-12/);
  });
});

test('a first fee whose outcome isn’t known yet is asked after when the app starts again', async () => {
  const id = getConsumerId((await startApp('jordan')).getState());
  const app = await startApp('jordan', { signedOut: true });
  const mark = `@Lumora:membershipPaymentUnderWay${id}`;
  await AsyncStorage.setItem(mark, 'a-payment');
  await app.logIn();
  expect(app.navigator.current()).toBe('membershipBillingStatus');
  expect(app.navigator.params()).toEqual({ referenceId: 'a-payment' });

  await app.send(actions.getMembershipBillingStatus('a-payment'));
  expect(await AsyncStorage.getItem(mark)).toBeNull();
});

test('a link that opens something over the checks leaves it there, with the next step beneath', async () => {
  const app = await open('jordan');
  const release = app.backEnd.hold('credit_check/verify');
  await app.send(actions.createMembershipRequest({ last4Ssn: '1234' }));
  NavigationService.navigate('inboxNotifications');
  release();
  await app.settle();
  expect(app.navigator.stack()).toEqual([
    'tabRoot',
    'membershipConfirmPurchase',
    'inboxNotifications',
  ]);
});

describe('the first fee', () => {
  const pay = async (payment: 'paid' | 'declined' | 'slow') => {
    const app = await open('jordan');
    await app.send(actions.getMembershipCheckoutBillingUrl());
    const referenceId = getBillingCheckoutFormURL(app.getState())!.split('/').at(-1)!;
    NavigationService.navigate('membershipBillingStatus', { referenceId });
    takeFirstFee(findVisit(referenceId), payment);
    return { ...app, ask: actions.getMembershipBillingStatus(referenceId) };
  };
  const STATUS = 'GET billing-status';
  const NOTICE = 'POST membership-signup-billing-timeout';

  test.each([
    ['paid', 3, 'membershipConfirmation'],
    ['declined', 1, 'membershipBillingError'],
    ['slow', 15, 'membershipBillingTimeout'],
  ] as const)('%s is known after %i questions', async (payment, questions, route) => {
    const app = await pay(payment);
    await app.send(app.ask, app.ask);
    await app.pass(31_000);
    expect(app.backEnd.callsOf(STATUS)).toHaveLength(questions);
    expect(app.backEnd.callsOf(NOTICE)).toHaveLength(payment === 'slow' ? 1 : 0);
    expect(app.navigator.current()).toBe(route);
  });

  test.each([
    ['paid', /was approved/],
    ['declined', /declined/],
  ] as const)('that is %s is told by toast to who has gone on', async (payment, text) => {
    const app = await pay(payment);
    const release = app.backEnd.hold(STATUS);
    await app.send(app.ask);
    NavigationService.navigate('inboxNotifications');
    release();
    await app.pass(31_000);
    expect(app.toasts()).toEqual([expect.stringMatching(text)]);
    expect(app.navigator.current()).toBe('inboxNotifications');
  });

  test.each(['no connection', '500', 'no answer', 'expired token'] as const)(
    'with %s it is never told as declined',
    async fault => {
      const app = await pay('paid');
      app.backEnd.fail(STATUS, fault);
      await app.send(app.ask);
      await app.waitOut();
      expect(app.navigator.current()).toBe('membershipConfirmation');
    },
  );

  test('is not asked after once the member has confirmed', async () => {
    const app = await pay('paid');
    app.backEnd.fail(STATUS, 'no connection');
    app.backEnd.fail(NOTICE, 'no connection');
    await app.send(app.ask);
    app.backEnd.mend();
    await app.send(actions.confirmMembership());
    expect((await AsyncStorage.getAllKeys()).join()).not.toMatch(/PaymentUnderWay/);
  });
});

const CHANGES = [
  {
    name: 'confirming',
    consumer: 'member-approved',
    action: actions.confirmMembership(),
    call: 'POST confirm-membership',
    done: ['active', 'lumoraCardAddToWallet'],
    undone: ['active_pending_confirmation', undefined],
    toast: UNEXPECTED,
    told: [],
  },
  {
    name: 'cancelling',
    consumer: 'member',
    action: actions.cancelMembership(),
    call: 'POST subscription/cancel',
    done: ['pending_cancellation', 'membershipCancelled'],
    undone: ['active', undefined],
    toast: UNEXPECTED,
    told: ['Membership has been cancelled'],
  },
  {
    name: 'resuming',
    consumer: 'member-leaving',
    action: actions.resumeMembership(),
    call: 'POST subscription/resume',
    done: ['active', 'lumoraCardInStore'],
    undone: ['pending_cancellation', undefined],
    toast: NOT_PROCESSED,
    told: [],
  },
  {
    name: 'refunding',
    consumer: 'member-nocard',
    action: actions.refundMembership(),
    call: 'POST subscription/refund',
    done: ['refunded', 'lumoraCardAddCardForMembershipError'],
    undone: ['active', 'lumoraCardAddCardForMembershipError'],
  },
];

describe.each(CHANGES)('$name', ({ consumer, action, call, done, undone, toast, told }) => {
  test('a double tap sends it once', async () => {
    const app = await open(consumer);
    await app.send(action, action);
    expect(app.backEnd.callsOf(call)).toHaveLength(1);
    expect([app.status(), app.navigator.current()]).toEqual(done);
    expect(app.toasts()).toEqual([]);
  });

  test.each(EVERY_FAULT)('%s', async fault => {
    const app = await open(consumer);
    app.backEnd.fail(call, fault);
    await app.send(action);
    await app.waitOut();
    const isDone = fault === 'lost after accepted';
    expect(app.backEnd.callsOf(call)).toHaveLength(1);
    expect([app.status(), app.navigator.screens.at(-1)]).toEqual(isDone ? done : undone);
    expect(app.toasts()).toEqual(isDone || !toast ? [] : [toast]);
    const { refunded }: { refunded?: boolean } = app.navigator.params() ?? {};
    expect(refunded).toBe(toast ? undefined : isDone);
  });

  test('opens nothing over what was opened meanwhile, but where money is to come back', async () => {
    const app = await open(consumer);
    const release = app.backEnd.hold(call);
    await app.send(action);
    NavigationService.navigate('inboxNotifications');
    release();
    await app.settle();
    expect(app.status()).toBe(done[0]);
    expect(app.navigator.current()).toBe(told ? 'inboxNotifications' : done[1]);
    expect(app.toasts()).toEqual(told ?? []);
  });

  test('with an old answer under way it is told as it now is', async () => {
    const app = await open(consumer);
    const arrive = app.backEnd.delay('GET membership-status');
    await app.send(actions.getMembershipStatus());
    app.backEnd.fail(call, 'lost after accepted');
    await app.send(action);
    arrive();
    await app.settle();
    expect([app.status(), app.navigator.screens.at(-1)]).toEqual(done);
    expect(app.toasts()).toEqual([]);
  });
});

test.each([
  ['jordan', actions.getMembershipCheckoutBillingUrl(), 'GET billing-checkout-url'],
  ['member-approved', actions.confirmMembership(), 'POST confirm-membership'],
  ['member', actions.cancelMembership(), 'POST subscription/cancel'],
])(
  '%s: the next try takes away the notice of a failure, and no other',
  async (name, action, call) => {
    const app = await open(name);
    const shown = () => getToasts(app.getState()).map(({ content }) => content);
    await app.send(showToast({ content: 'Earned' }));
    app.backEnd.fail(call, '500');
    await app.send(action);
    expect(shown()).toEqual([UNEXPECTED, 'Earned']);
    app.backEnd.mend();
    await app.send(action);
    expect(shown()).toEqual(['Earned']);
  },
);

test('who cannot confirm the membership now is led to the shop by the notice', async () => {
  const app = await open('member-approved');
  NavigationService.navigate('membershipConfirmation');
  app.backEnd.fail('POST confirm-membership', '500');
  await app.send(actions.confirmMembership());
  toastsOf(app)[0].onCtaPress?.();
  expect(app.navigator.current()).toBe('stores');
});

test('who has the service card in the wallet sees it replaced', async () => {
  const app = await open('member-approved');
  await app.send(quietFetch());
  await app.send(actions.confirmMembership());
  expect(app.navigator.current()).toBe('membershipCardUpgrade');
});

describe('the payment pages', () => {
  test.each([
    [actions.fetchSubscriptionChangePaymentUrl(), 'card'],
    [actions.fetchPayInvoiceUrl(), 'overdue'],
  ])('$type opens its page, and reads the status once that is closed', async (action, page) => {
    const app = await open('member-late');
    await app.send(action);
    const browser = app.navigator.params() as { onBrowserClose: () => void };
    expect(app.navigator.current()).toBe('inAppBrowser');
    expect(browser).toMatchObject({
      url: expect.stringContaining(`/membership-billing/${page}/`),
      hideBrowserMenuAndControls: true,
    });
    membershipOf(app.consumer).status = 'active';
    browser.onBrowserClose();
    await app.settle();
    expect(app.status()).toBe('active');
  });

  test('an answer without an address is told', async () => {
    const app = await open('member');
    app.backEnd.answers['subscription/pay_invoice_url'] = {};
    await app.send(actions.fetchPayInvoiceUrl());
    expect(app.toasts()).toEqual([NOT_PROCESSED]);
  });
});

test('the invoices open once they are there', async () => {
  const app = await open('member');
  app.backEnd.fail('subscription/invoices', '500');
  await app.send(actions.fetchInvoices());
  expect([app.navigator.screens, app.toasts()]).toEqual([[], [NOT_PROCESSED]]);
  app.backEnd.mend();
  await app.send(actions.fetchInvoices());
  expect(app.navigator.current()).toBe('membershipInvoices');
  expect(app.getState().membership.invoices).toHaveLength(5);
});

test.each(['APPROVED', 'DECLINED'])(
  'a message about a payment that was %s tells nothing where there is no membership',
  async outcome => {
    const app = await open('margot');
    await app.send({ type: `MEMBERSHIP_SIGNUP_PAYMENT_${outcome}` });
    expect(toastsOf(app)).toEqual([]);
  },
);

test('a message about the payment leads on', async () => {
  const app = await open('jordan');
  await app.send({ type: 'MEMBERSHIP_SIGNUP_PAYMENT_DECLINED' });
  const [toast] = toastsOf(app);
  expect(toast).toMatchObject({ ctaText: 'Retry', type: 'FAILURE' });
  toast.onCtaPress?.();
  expect(app.navigator.current()).toBe('membershipConfirmPurchase');
  expect(app.backEnd.callsOf('GET membership-status')).toHaveLength(1);
});

test.each([
  ['jordan', 'newest', 'inactive', 'Lumora'],
  ['jordan', 'older', null, 'Lumora'],
  ['member-invited', 'older', 'inactive', 'Lumora'],
  ['member-au', 'older', 'active', 'Lumora Crest'],
  ['member-late', 'newest', 'payment_overdue', 'Lumora Crest'],
  ['emma', 'newest', null, 'Varnel'],
] as const)(
  '%s, with the %s flags, is %s after the log-in',
  async (name, flagSet, status, card) => {
    const app = await open(name, { flagSet });
    expect(app.status()).toBe(status);
    expect(getActiveLumoraCardName(app.getState())).toBe(card);
    expect(getShouldShowMemberActive(app.getState())).toBe(card.endsWith('Crest'));
  },
);
