import assert from 'node:assert/strict';

import { messagesFor } from '#/backend/phonePage/messages';
import { findByEmail } from '#/backend/state/consumers';
import { seededOrderId } from '#/backend/state/orders/seeds/kinds';
import { shipmentsOf } from '#/backend/state/orders/shipments';
import { journey } from '../support/journey';
import type { Phone } from '../support/phone';
import { openRoute, waitForRoute } from '../support/routes';

const consumerNamed = (name: string) => findByEmail(`${name}@mail.test`)!;

const button = ({ page }: Phone, name: string | RegExp) => page.getByRole('button', { name });

const closeIntro = async ({ page }: Phone) => {
  await page.getByTestId('shipmentIntroButton').click();
  await page.getByTestId('shipmentIntroButton').waitFor({ state: 'detached' });
};

const goBack = ({ page }: Phone) =>
  page
    .getByRole('button', { name: /^(Back|Retour)$/ })
    .last()
    .click();

journey('parcels are listed, filtered, followed on their map, muted and deleted', async world => {
  const phone = await world.openPhone({ system: 'ios' }, { signedInAs: 'jordan@mail.test' });
  const { page } = phone;
  const parcels = shipmentsOf(consumerNamed('jordan'));
  const parcel = parcels.find(({ merchantName }) => merchantName === 'Glow Counter')!;
  await page.getByRole('tab', { name: 'My Lumora' }).click();
  await page.getByTestId('profileSettings').click();
  await button(phone, 'Track packages').waitFor();
  await phone.picture('settings');
  await button(phone, 'Track packages').click();
  await phone.see('Starting today');
  await phone.picture('intro');
  await closeIntro(phone);
  await phone.picture('list');

  await page.getByRole('tab', { name: 'Out for Delivery' }).click();
  await button(phone, /Fern & Thread/).waitFor({ state: 'detached' });
  await button(phone, /Glow Counter/).click();
  await page.getByTestId('shipmentMarker').waitFor();
  await button(phone, 'Show more').waitFor();
  await phone.picture('detail');
  await button(phone, 'Show more').click();
  await button(phone, /Info Received/).click();

  await page.getByTestId('shipmentMenuButton').click();
  await page.getByRole('switch', { name: 'Toggle push notifications' }).click();
  await phone.settle();
  await phone.picture('menu');
  assert.equal(parcel.preferences.isPushNotificationsEnabled, false);
  await phone.page.getByTestId('bottomSheetCloseBtn').click();
  await button(phone, 'Delete shipment').waitFor({ state: 'detached' });

  await page.getByTestId('shipmentMenuButton').click();
  await button(phone, 'Delete shipment').click();
  await waitForRoute(phone, 'shipmentTrackingScreen');
  await button(phone, /Fern & Thread/).waitFor();
  assert.equal(await button(phone, /Glow Counter/).count(), 0);
  assert.ok(!parcels.includes(parcel));
});

journey('two parcels are added, with and without an order, and both are listed', async world => {
  const olivia = consumerNamed('olivia');
  const phone = await world.openPhone({ country: 'AU' }, { signedInAs: olivia.email });
  const { page } = phone;
  await openRoute(phone, 'shipmentTrackingScreen');
  await closeIntro(phone);

  await button(phone, 'Track new package').click();
  await page.getByRole('radio', { name: 'Yes' }).click();
  await page.getByRole('radio', { name: /Stride Yard/ }).waitFor();
  assert.equal(await page.getByRole('radio', { name: /Fern & Thread/ }).count(), 0);
  await page.getByRole('radio', { name: /Stride Yard/ }).click();
  await page.getByLabel('Enter your tracking number').fill('TW90817263');
  await phone.see('Two Wheels');
  await phone.picture('form-order');
  await button(phone, 'Done').click();
  await phone.see('No history available');
  await phone.picture('detail-new');
  await goBack(phone);
  await waitForRoute(phone, 'shipmentTrackingScreen');

  await button(phone, 'Track new package').click();
  await page.getByRole('radio', { name: 'No', exact: true }).click();
  await page.getByLabel('Enter merchant name').fill('Corner Records');
  await page.getByLabel('Enter your tracking number').fill('CR-2291');
  await page.getByTestId('courierPicker').click();
  await phone.picture('form-picker');
  await page.getByText('Harbour Post').click();
  await page.getByTestId('courierPicker').getByText('Harbour Post').waitFor();
  await button(phone, 'Done').click();
  await phone.see('HARBOUR-POST courier information');
  await goBack(phone);
  await button(phone, /Corner Records/).waitFor();
  await button(phone, /Stride Yard/).waitFor();
  assert.deepEqual(
    shipmentsOf(olivia)
      .slice(0, 2)
      .map(({ orderId, courier }) => [orderId, courier]),
    [
      [null, 'harbour-post'],
      [String(seededOrderId(olivia, 'deferred')), 'two-wheels'],
    ],
  );
});

journey('an order leads to its parcel, and a message to another one over it', async world => {
  const camille = consumerNamed('camille');
  const phone = await world.openPhone(
    { country: 'FR', small: true },
    { signedInAs: camille.email },
  );
  await openRoute(phone, 'orderMain', { orderId: seededOrderId(camille, 'plain') });
  await button(phone, /En transit/).scrollIntoViewIfNeeded();
  await phone.picture('fr-order');
  await button(phone, /En transit/).click();
  await phone.see('Suivez vos colis');
  await phone.picture('fr-intro');
  await closeIntro(phone);
  await phone.see('#SP4820917364');
  await phone.picture('fr-detail');

  const { type, payload } = messagesFor(camille)['Package delivered'];
  await phone.send('openedPush', { data: { type, payload: JSON.stringify(payload) } });
  await phone.see('#73920145568812');
  await button(phone, /Livré/).waitFor();
  // The next one tells where the parcel on show has gone.
  const parcel = shipmentsOf(camille).find(({ status }) => status === 'Delivered')!;
  parcel.checkpoints.unshift({ ...parcel.checkpoints[0], address: 'Lille, 59000' });
  parcel.place = { latitude: 50.6, longitude: 3.1 };
  await phone.send('openedPush', { data: { type, payload: JSON.stringify(payload) } });
  await button(phone, /Lille, 59000/).waitFor();
  await phone.page.getByTestId('shipmentMarker').click({ trial: true });
  await goBack(phone);
  await waitForRoute(phone, 'orderMain');
});
