import type { CountryCode } from '#/core/constants/regions';
import { apiEndpoints } from '#/core/requests/apiEndpoints';
import type { LoyaltyStatusAnswer } from '#/features/rewards/loyalty/types';
import { logIn, runBackEnd } from '../runForTests';
import { findByEmail, resetConsumers } from '../state/consumers';
import { earnPoints } from '../state/rewards/loyalty';

runBackEnd();
beforeEach(resetConsumers);

const signIn = async (name: string) => {
  const { countryCode, accessToken, region } = await logIn(`${name}@mail.test`);
  const outer = [countryCode as CountryCode, accessToken, region] as const;
  return {
    consumer: findByEmail(`${name}@mail.test`)!,
    status: async (): Promise<LoyaltyStatusAnswer> =>
      apiEndpoints.doLoyaltyStatusRequest(...outer)(),
    offers: async () => apiEndpoints.doGetLoyaltyOffersRequest(...outer)(),
    claim: async (...ids: number[]) => apiEndpoints.doActivateLoyaltyOffersRequest(...outer)(ids),
  };
};

test.each([
  ['jordan', 'points', '10', 160],
  ['ontime', 'offer', '10', 300],
  ['rewards-tier', 'tier', '10', 200],
  ['rewards', 'points', '10', 0],
  ['late', 'default', '0', 60],
])('a payment of %s tells of %s', async (name, toastType, pointsEarned, currentPoints) => {
  const { consumer, status } = await signIn(name);
  expect(earnPoints(consumer, 10)).toMatchObject({ toastType, pointsEarned });
  expect(await status()).toMatchObject({ cycleProgress: { currentPoints } });
});

test('claiming an offer takes one of those that the points have brought, unless it is free', async () => {
  const { claim, offers } = await signIn('ontime');
  const { offers: listed, availableOffersCount } = await offers();
  const idsOf = (isFree: boolean) =>
    listed!
      .filter(
        ({ status, isFreeToActivate }) => status === 'AVAILABLE' && isFreeToActivate === isFree,
      )
      .map(({ offerId }) => offerId as number);
  expect(availableOffersCount).toBe(1);
  const [paid, next] = idsOf(false);
  expect(await claim(idsOf(true)[0])).toMatchObject({ availableOffersCount: 1 });
  expect(await claim(paid)).toMatchObject({ availableOffersCount: 0 });
  await expect(claim(next)).rejects.toMatchObject({
    json: { errorCode: 'INSUFFICIENT_OFFER_ACTIVATIONS' },
  });
});

test('an offer of who sells only in shops leads to where they are', async () => {
  const { offers } = await signIn('jordan');
  const only = (await offers()).offers!.filter(({ channels }) => String(channels) === 'IN_STORE');
  expect(only.map(({ merchantShopUrl }) => merchantShopUrl)).toEqual([
    'https://lumora.example/en-US/lumora-card-in-store/20020',
  ]);
});

test('the program does not know whom it leaves out', async () => {
  const { status } = await signIn('rewards-none');
  await expect(status()).rejects.toMatchObject({ json: { errorCode: 'NOT_FOUND' } });
});
