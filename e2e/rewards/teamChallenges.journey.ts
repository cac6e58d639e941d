/*
 * Plays two stories of shared reward challenges as signed-in consumers. In the first, one phone
 * joins a team, copies the invitation link and hands it to a second phone, which joins the same
 * team. In the second, a completed challenge is opened twice, and then a link is followed whose
 * first load fails. The steps of a story build on one another: the spot counts awaited later come
 * from the joins made before them, so the order must stay.
 */
import assert from 'node:assert/strict';

import { linksFor } from '#/backend/phonePage/links';
import { findByEmail } from '#/backend/state/consumers';
import { journey } from '../support/journey';
import { waitForRoute } from '../support/routes';
import { scrollShopTo } from '../support/shop';

journey("a friend follows an invitation into the consumer's new team", async world => {
  const phone = await world.openPhone(
    { country: 'AU' },
    { signedInAs: 'olivia@mail.test', hasWholeFeed: true },
  );
  const { page } = phone;
  // The link is later read back with navigator.clipboard, which needs the browser's leave to read,
  // so it is granted before anything is copied.
  await phone.context.grantPermissions(['clipboard-read', 'clipboard-write']);
  await (await scrollShopTo(phone, page.getByText('Four friends, four finds'))).click();
  await page.getByRole('button', { name: 'Join team challenge' }).click();
  await phone.see('You joined the Nuvra rewards 250 points challenge');
  await phone.see('1 of 4 spots filled');

  await page.getByRole('button', { name: 'Invite friends (+25 bonus points)' }).click();
  await phone.picture('challenge-invitation');
  await page.getByRole('button', { name: 'Copy link' }).click();
  // Names match by substring unless exact is set, so without it the earlier label 'Invite friends
  // (+25 bonus points)' would do as well and the wait would not prove that the bonus has gone from
  // the button.
  await page.getByRole('button', { name: 'Invite friends', exact: true }).waitFor();
  const link = await page.evaluate(() => navigator.clipboard.readText());

  const friend = await world.openPhone(
    { country: 'AU' },
    { signedInAs: 'till-au@mail.test', hasWholeFeed: true },
  );
  await friend.send('link', link);
  // Only Olivia is in the team while the friend looks at the invitation, hence 1 of 4; the
  // friend's own join makes it 2 of 4.
  await friend.see('1 of 4 spots filled');
  await friend.picture('challenge-invited');
  await friend.page.getByRole('button', { name: 'Join team challenge' }).click();
  await friend.see('2 of 4 spots filled');
  await friend.see('Olivia');

  await friend.page.getByRole('button', { name: 'Back' }).click();
  const own = friend.page.getByTestId('challengeProgressCard');
  await scrollShopTo(friend, own.filter({ hasText: 'Four friends, four finds' }));
  // Joining the new team must leave the friend's 'High five' card in place. count() reads the page
  // at once without waiting, so it comes after the scroll to the new team's card.
  assert.equal(await own.filter({ hasText: 'High five' }).count(), 1);
});

journey('a win is celebrated once, and a team that fails to load is joined', async world => {
  const phone = await world.openPhone(
    { country: 'US' },
    { signedInAs: 'jordan@mail.test', hasWholeFeed: true },
  );
  const { page } = phone;
  // A locator is looked up anew at each use, so this one serves both in the shop and, narrowed to
  // loyaltyHub, after the way back.
  const won = page.getByTestId('challengeProgressCard').filter({ hasText: 'The shopping squad' });
  await (await scrollShopTo(phone, won)).click();
  await waitForRoute(phone, 'loyaltyGPCSuccessScreen');
  await phone.see('Your team completed the 100 point challenge');
  await phone.picture('challenge-won');
  await page.getByRole('button', { name: 'Close', exact: true }).click();
  await phone.see('All spots filled!');
  await phone.settle();
  await page.getByRole('button', { name: 'Back' }).click();
  await waitForRoute(phone, 'loyalty');

  await page.getByTestId('loyaltyHub').locator(won).click();
  // The second opening has to lead straight to the challenge; the success screen awaited after the
  // first click must not come again.
  await waitForRoute(phone, 'loyaltyGPCScreen');
  await phone.see('All spots filled!');
  await phone.pressBack();

  const links = linksFor(findByEmail('jordan@mail.test')!);
  await phone.send('link', links['A challenge team that loads at the second try']);
  // This click also proves that the first load failed, since 'Try again' has to be there before
  // the join can go on.
  await page.getByRole('button', { name: 'Try again' }).click();
  await page.getByRole('button', { name: 'Join team challenge' }).click();
  await phone.see('2 of 4 spots filled');
  await phone.see('Sam T');
});
