import { messagesFor } from '#/backend/phonePage/messages';
import { findByEmail } from '#/backend/state/consumers';
import { NavigationService } from '#/core/navigation/NavigationService';
import { removeAllToasts } from '#/core/sharedComponents/toast/actions';
import { notificationActions } from '#/features/account/notices/pushTypes';
import { emitWorldEvent } from '#/platform/device/world.web';
import { forgetCalls, recordedCalls } from '#/platform/measuring/calls.web';
import * as pushMessaging from '#/platform/services/pushMessaging';
import { type RunningApp, startApp } from '#/test/startApp';

/** A screen, the first words of a toast, or what the support service shows. */
const ENDS: Record<string, string> = {
  ORDER_APPROVED: 'lumoraCardPaymentSuccessModal',
  ORDER_DECLINED: 'Your payment method has insufficient funds',
  ORDER_UPDATED: 'orderMain',
  REFUND_PENDING: 'refundsOrphanRefund',
  SINGLE_USE_CARD_CONSECUTIVE_AUTH_DECLINED: 'Your Volt Corner purchase for $134.95',
  SINGLE_USE_CARD_ZERO_AUTH_CONFIRM: 'Hello, Lumora sees a pending Volt Corner order',
  MEMBERSHIP_SIGNUP_PAYMENT_APPROVED: 'Your Lumora Crest Card payment was approved',
  MEMBERSHIP_SIGNUP_PAYMENT_DECLINED: 'Your Lumora Crest Card payment was declined',
  SHIPMENT_DISCOVERY: 'shipmentTrackingDetailScreen',
  SHIPMENT_UPDATE: 'shipmentTrackingDetailScreen',
  SHIPMENT_DELIVERY: 'shipmentTrackingDetailScreen',
  ZENDESK_SUPPORT_NOTIFICATION: 'showTicket',
  'deepLinking/OPEN_DEEP_LINK_NOTIFICATION': 'inboxNotifications',
};

const messages = Object.values(messagesFor(findByEmail('jordan@mail.test')!)).map(
  ({ type, payload }) => ({ type, ...(payload && { payload: JSON.stringify(payload) }) }),
);

const findEnd = (app: RunningApp) => {
  const screen = app.navigator.current();
  if (screen !== 'tabRoot') return screen;
  const [toast] = app.getState().toast.messages;
  if (toast) return toast.content;
  return recordedCalls('helpDesk').find(({ operation }) => operation === 'showTicket')?.operation;
};

it('has an example of every type but the one for an open shop', () => {
  const types = [...messages.map(({ type }) => type), notificationActions.GC_INSUFFICIENT_AMOUNT];
  expect(types.toSorted()).toEqual(Object.values(notificationActions).toSorted());
});

it.each([
  ...messages.map(data => ({ ...data, name: 'jordan', flagSet: 'newest' as const })),
  // Whether they have the membership isn't known yet when the message is handed on.
  ...messages
    .filter(({ type }) => type.startsWith('MEMBERSHIP'))
    .map(data => ({ ...data, name: 'member-invited', flagSet: 'older' as const })),
])(
  '$type starts the app of $name and leads where it should',
  async ({ name, flagSet, ...data }) => {
    jest.spyOn(pushMessaging, 'getLaunchPush').mockResolvedValueOnce({ data });
    const app = await startApp(name, { flagSet, signedOut: true });
    await app.logIn();
    expect(findEnd(app)).toContain(ENDS[data.type]);
  },
);

it.each([
  ['tapped', 'openedPush', /./],
  // A link that only arrives would tear the consumer away from what is on show.
  ['that arrives', 'push', /ORDER|REFUND|CARD|MEMBERSHIP/],
] as const)('each one %s while the app runs leads there too', async (_, way, opening) => {
  const app = await startApp('jordan');
  const ends: typeof ENDS = {};
  for (const data of messages) {
    emitWorldEvent(way, { data: { ...data } });
    await app.settle();
    ends[data.type] = findEnd(app) ?? 'nowhere';
    NavigationService.popToTop();
    forgetCalls();
    await app.send(removeAllToasts());
  }
  const expected = messages.map(({ type }) => {
    const end = opening.test(type) ? ENDS[type] : 'nowhere';
    return [type, expect.stringContaining(end)];
  });
  expect(ends).toEqual(Object.fromEntries(expected));
});
