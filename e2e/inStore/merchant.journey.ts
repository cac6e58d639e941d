import assert from 'node:assert/strict';

import { journey } from '../support/journey';
import { logIn } from '../support/logIn';
import { goHome, markHome, waitForRoute } from '../support/routes';

journey("a merchant's page has its hours and other locations, and leads on", async world => {
  const phone = await world.openPhone();
  const { page } = phone;
  const open = async (storeId: number, name: string) => {
    await phone.send('link', `https://lumora.example/en-US/lumora-card-in-store/${storeId}`);
    await page.getByRole('heading', { name }).waitFor();
    await phone.see('Opening times');
    await phone.settle();
  };
  await logIn(phone, 'ontime@mail.test');
  await phone.settle();
  await markHome(phone);

  await open(20_001, 'Fern & Thread');
  const others = page.getByTestId('storeLocationList').getByRole('button', { name: /mi away/ });
  assert.equal(await others.count(), 5);
  const [listing] = await Promise.all([
    phone.context.waitForEvent('page'),
    page.getByText(/^(Open|Closed) • /).click(),
  ]);
  await listing.getByText(/San Francisco.*\(415\) 555-01/).waitFor();
  await listing.close();
  await page.getByTestId('offerTileCTA').click();
  await waitForRoute(phone, 'offerBottomSheet');
  await goHome(phone);

  await open(20_058, 'Lens Lark');
  await phone.picture('merchant-selected-locations');
  await page.getByTestId('closeSelectLocationsTooltip').click();
  await page.getByTestId('payInstoreBtn').click();
  await waitForRoute(phone, 'lumoraCardInStoreCheckout');
});
