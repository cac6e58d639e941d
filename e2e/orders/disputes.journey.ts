/*
 * Reports, answers and closes disputes on seeded orders, across different countries, screen sizes
 * and flag sets. What is typed and attached on the phone is compared with the dispute that the
 * backend stored, down to the names and sizes of the files. The journeys cover a report that is
 * cancelled, a merchant's answer that is rejected and then followed by a refused second report,
 * and an answer that is accepted. Each works on its own consumer's order.
 */
import assert from 'node:assert/strict';

import { findByEmail } from '#/backend/state/consumers';
import { disputesOfOrder } from '#/backend/state/orders/disputes';
import { evidence } from '#/backend/state/orders/evidence';
import { type OrderKind, seededOrderId } from '#/backend/state/orders/seeds/kinds';
import {
  aPhoto,
  chooseFromMenu,
  choosePhotos,
  openDispute,
  openOrder,
  press,
} from '../support/disputes';
import { journey } from '../support/journey';
import type { Phone } from '../support/phone';
import { waitForRoute } from '../support/routes';

const MB = 1024 * 1024;

/**
 * The disputes come from a function, so each call gives the state at that moment and not the one
 * before the journey began.
 */
const seeded = (name: string, kind: OrderKind) => {
  const consumer = findByEmail(`${name}@mail.test`)!;
  const orderId = seededOrderId(consumer, kind);
  return { orderId, disputes: () => disputesOfOrder(consumer, orderId) };
};

/**
 * Looks up each key in the evidence store and gives name and size in the order of attachment. A
 * key with nothing stored behind it makes the journey fail here.
 */
const filesOf = ({ evidenceKeys }: { evidenceKeys: string[] }) =>
  evidenceKeys.map(key => [evidence.get(key)!.name, evidence.get(key)!.bytes.length]);

const write = (phone: Phone, text: string) =>
  phone.page.getByRole('textbox', { name: 'Describe the problem' }).fill(text);

/**
 * Matches only inside an element marked as not busy, so the press waits for work in progress to
 * end.
 */
const submit = (phone: Phone) =>
  phone.page.locator('[aria-busy=false]').getByText('Submit', { exact: true }).click();

journey('a problem is reported with photos, followed and cancelled', async world => {
  const phone = await world.openPhone({}, { signedInAs: 'jordan@mail.test' });
  const { page } = phone;
  const { orderId, disputes } = seeded('jordan', 'plain');

  await chooseFromMenu(phone, orderId, 'goodsNotReceived');
  await phone.picture('01-contact');
  await press(phone, 'Yes, continue to report');
  await phone.picture('02-reason');
  await press(phone, 'Order was cancelled');
  await phone.see('Dispute Amount $120.00 USD');
  await page.getByRole('checkbox').click();
  const amount = page.getByRole('textbox', { name: 'How much are you disputing?' });
  // The whole $120.00 is refused here, where an amount for part of the order is asked for.
  await amount.fill('120');
  await press(phone, 'Continue');
  await phone.see('The amount is invalid');
  await phone.picture('03-amount');
  // A comma and a single decimal are accepted: 45,5 is stored as 4550 cents.
  await amount.fill('45,5');
  await press(phone, 'Continue');

  await phone.picture('04-no-photos');
  // The limit itself is allowed: 5,242,880 bytes are attached and one byte more is not.
  await choosePhotos(phone, [aPhoto('huge.svg', 5 * MB + 1), aPhoto('receipt.svg', 5 * MB)]);
  await phone.see("Photos larger than 5 MB couldn't be attached.");
  await choosePhotos(phone, [aPhoto('wrong.svg', 900), aPhoto('chat.svg', 204_800, '#e9a23b')]);
  // Four photos were chosen but the largest was refused, so the three that remain fill the limit.
  await phone.see('3 photo limit reached');
  await phone.picture('05-photos');
  // The second image is wrong.svg; removing it leaves the receipt and the chat, in that order.
  await press(phone, 'Remove Receipt Image #2');
  await press(phone, 'Next');
  await write(phone, 'The shop cancelled one of my two jumpers.');
  await phone.picture('06-describe');
  await submit(phone);
  await phone.see('We received your report');
  await phone.picture('07-received');

  // Takes the first dispute of the order, the one just reported.
  const [{ reason, reasonDetail, cents, comments }] = disputes();
  assert.deepEqual([reason, reasonDetail, cents], ['PRODUCT_NOT_RECEIVED', 'ORDER_CANCELED', 4550]);
  assert.deepEqual(filesOf(comments[0]), [
    ['receipt.svg', 5 * MB],
    ['chat.svg', 204_800],
  ]);

  await press(phone, 'Done');
  await phone.see(/Status is Waiting for the merchant/);
  await phone.picture('08-banner');
  await openDispute(phone);
  await phone.picture('09-open');
  // The attachment opens in a page of its own, so the wait for it has to be in place before the
  // press.
  const opened = phone.context.waitForEvent('page');
  await page.getByRole('link', { name: /attachment 2/ }).click();
  const attachment = await opened;
  // Attachment 2 on the screen is the key at index 1, since the labels count from one.
  await attachment.waitForURL(new RegExp(comments[0].evidenceKeys[1]));
  await attachment.close();

  // Pressed twice in a row on purpose: the second press must not keep the journey from reaching
  // the thanks.
  await page.getByRole('button', { name: 'Cancel this dispute' }).dblclick();
  await phone.see('Thanks for letting us know!');
  await phone.picture('10-thanks');
  await press(phone, 'Okay');
  await phone.see(/Status is Cancelled/);
  await openDispute(phone);
  await phone.see('Dispute closed');
});

journey('a merchant’s answer is rejected, and a second report refused', async world => {
  const phone = await world.openPhone(
    { country: 'AU', flagSet: 'older', small: true },
    { signedInAs: 'olivia@mail.test' },
  );
  const { orderId, disputes } = seeded('olivia', 'twoOnOneDay');

  await openOrder(phone, orderId);
  await phone.picture('11-banner-older');
  await openDispute(phone);
  await phone.picture('12-waiting-small');
  await press(phone, 'Reject');
  await write(phone, 'My neighbour has nothing.');
  await choosePhotos(phone, [aPhoto('door.svg', 3000)]);
  await phone.see('Image #1');
  await phone.picture('13-reject-small');
  await submit(phone);
  await press(phone, 'Okay');
  await waitForRoute(phone, 'orderMain');
  await phone.see(/Status is Waiting for the merchant/);
  // The rejection is added to the existing dispute as its latest comment, with the photo attached
  // to it.
  const answer = disputes()[0].comments.at(-1)!;
  assert.equal(answer.content, 'My neighbour has nothing.');
  assert.deepEqual(filesOf(answer), [['door.svg', 3000]]);

  await chooseFromMenu(phone, orderId, 'goodsNotReceived');
  // The amount is left as offered, so this report only needs its reason before the photos.
  for (const name of ['Yes, continue to report', 'Other', 'Continue']) await press(phone, name);
  await choosePhotos(phone, [aPhoto('door.svg', 3000)]);
  await phone.picture('14-photos-small');
  await press(phone, 'Next');
  await write(phone, 'Still nothing.');
  await submit(phone);
  // The refusal comes when the report is sent, after the whole form could be filled in.
  await phone.see(/Only one active dispute is allowed/);
  await phone.picture('15-conflict-small');
  await press(phone, 'Back to order');
  await waitForRoute(phone, 'orderMain');
  // The refused report must leave no second dispute behind.
  assert.equal(disputes().length, 1);
});

journey('a merchant’s answer is accepted, in French', async world => {
  const phone = await world.openPhone(
    { country: 'FR', system: 'ios' },
    { signedInAs: 'camille@mail.test' },
  );
  const { orderId, disputes } = seeded('camille', 'twoOnOneDay');

  await openOrder(phone, orderId);
  await phone.see(/En attente de votre réponse/);
  await openDispute(phone);
  await phone.picture('16-waiting-fr');
  await press(phone, 'Accepter');
  // The result screen is reached before the state is read, so the acceptance has had time to
  // arrive.
  await waitForRoute(phone, 'disputeResult');
  await phone.pressBack();
  assert.equal(disputes()[0].state, 'resolved');
});
