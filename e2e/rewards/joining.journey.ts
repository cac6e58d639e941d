import assert from 'node:assert/strict';

import { linksFor } from '#/backend/phonePage/links';
import { findByEmail } from '#/backend/state/consumers';
import { loyaltyOf } from '#/backend/state/rewards/loyalty';
import { journey } from '../support/journey';
import { passPrompts, PROMPT_CLOSERS } from '../support/logIn';
import type { Phone } from '../support/phone';
import { waitForRoute } from '../support/routes';
import { completeProfile, createAccount } from '../support/signUp';

const JOIN = /\/change-enrollment/;

const openRewards = ({ page }: Phone) => page.getByRole('tab', { name: 'Rewards' }).click();

const press = ({ page }: Phone, name: string) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true }).last().click();

const isMember = (email: string) => {
  const consumer = findByEmail(email);
  assert.ok(consumer);
  return loyaltyOf(consumer).isEnrolled;
};

journey('the tutorial leads to the hub, where a second try joins the program', async world => {
  const email = 'rewards@mail.test';
  const phone = await world.openPhone({}, { signedInAs: email, hasRewardsTutorial: true });
  const { page } = phone;
  await openRewards(phone);
  await phone.see('Explore Nuvra Rewards');
  await phone.settle();
  for (const title of ['Claim offers', 'Unlock benefits']) {
    await press(phone, 'Next');
    // The pages beside the one on show are hidden from roles alone.
    await page.getByRole('heading', { name: title }).waitFor();
    await phone.picture(`rewards-tutorial-${title}`);
  }
  await press(phone, 'Done');
  await waitForRoute(phone, 'loyalty');
  await phone.settle();
  await phone.picture('rewards-not-joined');

  await page.route(JOIN, route => route.fulfill({ status: 500, json: {} }), { times: 1 });
  await press(phone, 'Join Nuvra Rewards');
  await phone.see('Something went wrong. Please try again.');
  await phone.picture('rewards-join-failed');
  assert.equal(isMember(email), false);
  await page.getByRole('button', { name: 'Try again' }).first().click();
  await press(phone, 'Join Nuvra Rewards');
  await page.getByRole('button', { name: 'Join Nuvra Rewards' }).waitFor({ state: 'detached' });
  assert.equal(isMember(email), true);

  await page.getByText('More ways to earn points').scrollIntoViewIfNeeded();
  await phone.see('Mint benefits');
  await phone.see(/extra points earned/);
  await phone.picture('rewards-joined');
  await page.getByTestId('loyaltyStatus').scrollIntoViewIfNeeded();
  await press(phone, 'How Nuvra Rewards works');
  await phone.see('Earning points');
  await press(phone, 'Tiers');
  await phone.see('Diamond');
  await phone.picture('rewards-tiers');
  await phone.escape();
  await waitForRoute(phone, 'loyalty');
});

journey('a link brings the benefits to the top', async world => {
  const email = 'jordan@mail.test';
  const phone = await world.openPhone({}, { signedInAs: email });
  const { page } = phone;
  await phone.settle();
  await phone.send('link', linksFor(findByEmail(email)!)["The rewards' benefits"]);
  await page.getByTestId('loyaltyBenefits').waitFor();
  await assert.doesNotReject(
    page.waitForFunction(() => {
      const [hub, benefits] = ['loyaltyHub', 'loyaltyBenefits'].map(id =>
        document.querySelector(`[data-testid=${id}]`)!.getBoundingClientRect(),
      );
      return Math.abs(benefits.top - hub.top - 16) < 4;
    }),
  );
  await phone.picture('rewards-benefits');
});

journey('a stranger joins on the last step of the sign-up', async world => {
  const phone = await world.openPhone({ country: 'US' });
  const { page } = phone;
  const { email } = await createAccount(phone);
  await completeProfile(phone, 'US');
  const optIn = page.getByTestId('onboardingOptIn');
  await passPrompts(phone, [...PROMPT_CLOSERS, 'skipFirstCard'], optIn);
  await page.getByText('Learn More').click();
  // Found by its role once the sheet has risen; before that it doesn't close.
  await page.getByRole('heading', { name: /Earn points, get rewards/ }).waitFor();
  await phone.picture('sign-up-rewards');
  await phone.escape();
  await page.getByTestId('startShopping').click();
  await openRewards(phone);
  await phone.see('5 points');
  await phone.settle();
  assert.equal(await page.getByRole('button', { name: 'Join Nuvra Rewards' }).count(), 0);
  assert.equal(isMember(email), true);
});
