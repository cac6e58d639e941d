/*
 * Runs the back-end and drives it through the app's own request functions, so that paying and
 * reporting a problem are tested from both ends. The payment tests share one helper, which starts
 * a payment and sends a card to the vault but leaves confirming to the test. Each test logs in as
 * a consumer of its own.
 */
import { apiEndpoints } from '#/core/requests/apiEndpoints';
import { logIn, runBackEnd, type Session } from '../../runForTests';
import type { Money } from '../../state/money';

runBackEnd();

interface Order {
  id: number;
  orderDate: string;
  paymentType: string;
  orderAmount: Money;
  orderSummary: { owed: Money };
}

interface Schedule {
  id: number;
  dueDate: string;
  originalAmount: Money;
  summary: { owed: Money; paid: Money };
}

/**
 * Meant to be spread into a request maker. `as const` keeps it a pair, as TypeScript will not
 * spread an array of unknown length into fixed parameters. The maker returns the function that
 * sends the request, hence the second pair of brackets in the calls.
 */
const outer = ({ accessToken, region }: Session) => [accessToken, region] as const;

const listOrders = async (session: Session) =>
  (await apiEndpoints.doListOrdersRequest(...outer(session))()) as Order[];

const schedulesOf = async (session: Session, { id }: Order) => {
  const answer = await apiEndpoints.doFetchOrderPaymentSchedules(...outer(session))(id);
  return (answer as { paymentSchedules: Schedule[] }).paymentSchedules;
};

const NEW_CARD = { cardExpiryMonth: '04', cardExpiryYear: '31', cardSecurityCode: '123' };

/** Opens a payment of the next instalment and hands a card to the vault. */
const startPayment = async (session: Session, cardNumber: string) => {
  const [order] = await listOrders(session);
  // Amounts are text, and '0.00' would count as true, so they are turned into numbers first. The
  // consumer of the test must still owe something on the first order listed, or nothing is found
  // here.
  const next = (await schedulesOf(session, order)).find(
    ({ summary }) => Number(summary.owed.amount) > 0,
  )!;
  const { url, traceId } = await apiEndpoints.doInitOrderCardPaymentRequest(...outer(session))(
    next.id,
  );
  const card = { ...NEW_CARD, cardNumber };
  const tokenised = await apiEndpoints.doTokenizeCardRequest(url, traceId, card);
  // Kept as a function so that a test can confirm a second time, or again after a scan, with the
  // same trace.
  const confirm = () =>
    apiEndpoints.doFinalizeOrderCardPaymentRequest(...outer(session))(null, traceId, false);
  // Fetches the schedules anew on each call, since `next` still shows the instalment as it was
  // before paying.
  const current = async () =>
    (await schedulesOf(session, order)).find(({ id }) => id === next.id)!.summary;
  return { order, next, traceId, tokenised, confirm, current };
};

const code = (errorCode: string) => ({ json: { errorCode } });

test('a payment settles its instalment once', async () => {
  const session = await logIn('emma@mail.test');
  const { order, next, tokenised, confirm, current } = await startPayment(
    session,
    '4242424242424242',
  );
  expect(tokenised).toMatchObject({ resultCode: 0 });
  await expect(confirm()).resolves.toMatchObject({ nuvra: { pointsEarned: '10' } });

  await expect(current()).resolves.toMatchObject({
    owed: { amount: '0.00' },
    paid: next.originalAmount,
  });
  const [paid] = await listOrders(session);
  // The order as a whole must owe less by exactly this instalment. The comparison is a close one
  // because subtracting decimals can leave a tiny remainder. It relies on the paid order still
  // being first in the list.
  expect(Number(paid.orderSummary.owed.amount)).toBeCloseTo(
    Number(order.orderSummary.owed.amount) - Number(next.originalAmount.amount),
  );
  // The trace has been used up, so confirming again must not pay another time.
  await expect(confirm()).rejects.toMatchObject(code('precondition_failed'));
});

test('a refused card pays nothing', async () => {
  const session = await logIn('camille@mail.test');
  // The ending 0002 makes the vault answer 61 and put no card on the trace, so there is nothing to
  // confirm with.
  const { next, tokenised, confirm, current } = await startPayment(session, '4000000000000002');
  expect(tokenised).not.toMatchObject({ resultCode: 0 });
  await expect(confirm()).rejects.toMatchObject(code('precondition_failed'));
  await expect(current()).resolves.toMatchObject({ owed: next.originalAmount });
});

test('a card that has to be scanned pays after the scan', async () => {
  const session = await logIn('giulia@mail.test');
  const { traceId, confirm } = await startPayment(session, '4000000000000010');
  // The vault accepts the ending 0010 but marks the card as needing a scan. This failure must
  // leave the trace usable, as the same one pays below.
  await expect(confirm()).rejects.toMatchObject(code('card_scan_required'));
  await apiEndpoints.doCardScanCheckRequest(...outer(session))({
    traceId,
    physicalCard: { verified: true, maskedPan: '************0010' },
  });
  await expect(confirm()).resolves.toHaveProperty('nuvra');
});

test('a report keeps its photo', async () => {
  const session = await logIn('olivia@mail.test');
  const [{ id }] = await listOrders(session);
  const form = new FormData();
  form.append('reason', 'PRODUCT_NOT_RECEIVED');
  form.append('reasonDetail', 'OTHER');
  // Becomes 1000 cents, which must not be more than the total of the order.
  form.append('amount', '10');
  form.append('subject', 'Nothing came');
  form.append('files', new File(['photo'], 'parcel.png', { type: 'image/png' }));
  await apiEndpoints.doReportProblemRequest(...outer(session))(id, form);

  const answer = await apiEndpoints.doFetchOrderDisputeDetails(...outer(session))(id);
  const [{ subject, attachments = [] }] = answer.disputeEntities ?? [];
  expect(subject).toBe('Nothing came');
  // Following the link shows that the bytes and the type outlast the upload, which the link alone
  // would not.
  const file = await fetch(attachments[0].evidenceLink);
  expect([file.headers.get('content-type'), await file.text()]).toEqual(['image/png', 'photo']);
});
