import { journey } from '../support/journey';
import { openRoute } from '../support/routes';

journey('a billing address is found after a failed search, then changed by hand', async world => {
  const phone = await world.openPhone(
    { country: 'CA', small: true },
    { signedInAs: 'margot@mail.test' },
  );
  const { page } = phone;
  await openRoute(phone, 'addCard');
  await page.getByText('75 Rue du Parc').click();

  await page.getByTestId('addressSearch').fill('fail');
  await phone.see(/veuillez réessayer/i);
  await phone.picture('address-1-failed');
  await page.getByTestId('addressSearch').fill('18 rue');
  await phone.see('18 Rue des Tisserands');
  await phone.picture('address-2-found');
  await page.getByTestId('address:1').click();
  await page.getByTestId('confirmAddress').waitFor();
  await phone.picture('address-3-picked');
  await page.getByTestId('confirmAddress').click();
  await page.getByText('18 Rue des Tisserands, Québec, QC, G1K 3A9').click();

  await page.getByRole('link', { name: /moi-même/ }).click();
  await page.getByTestId('city').fill('');
  await page.getByTestId('statePicker').click();
  await phone.picture('address-4-provinces');
  const ontario = page.getByRole('radio', { name: 'Ontario', includeHidden: true });
  await ontario.click();
  // The list holds the focus until it has faded.
  await ontario.waitFor({ state: 'detached' });
  await page.getByTestId('updateBtn').click();
  await page.getByRole('alert').filter({ hasText: /ville/i }).first().waitFor();
  await phone.picture('address-5-incomplete');
  await page.getByTestId('city').fill('Ottawa');
  await page.getByTestId('postcode').press('Enter');
  await phone.see('18 Rue des Tisserands, Ottawa, ON');
});
