import assert from 'node:assert/strict';

import { journey } from '../support/journey';

journey('the last thing to do in the first sixty days opens the sweepstakes', async world => {
  const phone = await world.openPhone({ country: 'US' }, { signedInAs: 'quest@mail.test' });
  const { page } = phone;

  await page.getByTestId('sixtyDaysCard').getByTestId('challengeProgressCard').click();
  await phone.see('4 / 5 achievements');
  assert.ok(await page.getByTestId('enterSweeps').isDisabled());
  await phone.picture('quest-open');

  await page.getByRole('button', { name: 'Explore Nuvra' }).click();
  await page.getByRole('button', { name: 'Join Nuvra Rewards' }).click();
  await page.getByText('Join Nuvra Rewards').waitFor({ state: 'hidden' });

  await page.getByRole('tab', { name: 'Shop' }).click();
  await phone.see("Whoohoo! You've completed all achievements and unlocked your entry");
  await phone.picture('quest-complete');
  await page.getByRole('button', { name: 'Enter now' }).click();
  await page.getByTestId('enterSweeps').click();
  await phone.see("You're in the running to win up to $5k!");
  await phone.see(/Winners will be notified by \w{3}, 22nd, \d{4}/);

  await page.getByRole('button', { name: 'Close', exact: true }).click();
  await page.getByTestId('questBadge').click();
  await phone.see("You're in the running to win up to $5k!");
  await page.getByRole('button', { name: 'Close', exact: true }).click();
  await page.getByRole('tab', { name: 'Shop' }).click();
  await page.getByTestId('sixtyDaysCard').waitFor({ state: 'detached' });
});
