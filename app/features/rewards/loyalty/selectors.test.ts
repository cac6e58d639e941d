import type { AppAction } from '#/core/state/actions';
import type { RootState } from '#/core/state/types';
import { rootReducer } from '#/shell/rootReducer';
import * as selectors from './selectors';
import type { LoyaltyState, LoyaltyTier, LoyaltyToastInfo } from './types';

const start = rootReducer(undefined, {} as AppAction);

const stateWith = (
  loyalty: Partial<LoyaltyState>,
  flags: Record<string, object | boolean> = {},
  isAuthenticated = true,
): RootState => {
  const records = Object.entries(flags).map(([name, value]) => [
    name,
    { enabled: !!value, ...Object(value) },
  ]);
  return {
    ...start,
    auth: { ...start.auth, isAuthenticated },
    loyalty: { ...start.loyalty, ...loyalty },
    featureFlags: {
      ...start.featureFlags,
      flags: { ...start.featureFlags.flags, ...Object.fromEntries(records) },
    },
  };
};

test.each([
  ['a consumer who is held out', { isHeldOut: true }, true, false],
  ['a consumer who is not', { isHeldOut: false }, true, true],
  ['a guest', { isHeldOut: true }, false, true],
])('the program is for %s: %p', (_, loyalty, isAuthenticated, isOn) => {
  const flags = { 'loyalty-program-v2': true, 'browse-for-guest': true };
  expect(selectors.getIsLoyaltyEnabled(stateWith(loyalty, flags, isAuthenticated))).toBe(isOn);
  expect(selectors.getIsLoyaltyEnabled(stateWith(loyalty, {}, isAuthenticated))).toBe(false);
});

describe('of three tiers', () => {
  const tiers = ['Mint', 'Gold', 'Diamond'].map((tierName, index) => ({
    tierId: String(index + 1),
    tierName,
    eligiblePoints: index * 100,
    benefits: [{ title: `${tierName} Days` }] as LoyaltyTier['benefits'],
  }));
  const inTier = (currentTier: string) =>
    stateWith({ tiers, status: { ...start.loyalty.status, currentTier } });

  test('the second gives its own benefits, then those below it', () => {
    const state = inTier('2');
    const titles = selectors.getCurrentBenefits(state).map(({ title }) => title);
    expect(titles).toEqual(['Gold Days', 'Mint Days']);
    expect(selectors.getBenefitByTitle(state)('GOLDdays')).toBe(tiers[1].benefits[0]);
    expect(selectors.getBenefitByTitle(state)('Gold days')).toBeUndefined();
    expect(selectors.getPreviousAndCurrentTierNames(state)).toEqual(['Mint', 'Gold']);
    expect(selectors.getNextTiers(state)).toEqual([tiers[2]]);
    expect(selectors.getIsUserInLastTier(state)).toBe(false);
  });

  test('all are ahead of who is in none of them', () => {
    const state = inTier('0');
    expect(selectors.getCurrentBenefits(state)).toEqual([]);
    expect(selectors.getCurrentTierName(state)).toBe('');
    expect(selectors.getNextTiers(state)).toEqual(tiers);
  });
});

test('team challenges are a way to earn points for who may join them', () => {
  const bonusPoints = [
    { title: 'Set up the card', points: 10, acquired: false },
    { title: 'A team', points: 50, acquired: false, isGroupChallenge: true },
  ];
  const count = (isHeldOut: boolean, isOn: boolean) => {
    const { status, cycleProgress } = start.loyalty;
    const state = stateWith(
      {
        cycleProgress: { ...cycleProgress, bonusPoints },
        status: { ...status, isHeldoutFromGroupPointChallenges: isHeldOut },
      },
      { 'group-point-challenges': isOn },
    );
    return selectors.getGPCFilteredBonusPoints()(state).length;
  };
  expect([count(false, true), count(true, true), count(false, false)]).toEqual([2, 1, 1]);
});

test.each<[LoyaltyToastInfo | undefined, boolean]>([
  [undefined, true],
  [{ toastType: 'points', pointsEarned: '10' }, true],
  [{ toastType: 'points', pointsEarned: '0' }, false],
  [{ toastType: 'default' }, false],
])('a payment that earned %p gets a toast of the program: %p', (info, isShown) => {
  const state = stateWith({ isHeldOut: false }, { 'loyalty-program-v2': true });
  expect(selectors.showLoyaltyToastOnOrderPayment(info)(state)).toBe(isShown);
});

test("a category's banner invites who isn't a member, whether or not its flag is on", () => {
  const banner = { enabled: false, categories: ['7'], url: 'https://join.test', imageUrl: 'a.png' };
  const flags = { 'loyalty-program-v2': true, 'loyalty-in-promo-banner': banner };
  const eventOf = (isEnrolled: boolean, category: string) =>
    selectors.getLoyaltyEventByCategory(
      stateWith({ isHeldOut: false, status: { ...start.loyalty.status, isEnrolled } }, flags),
    )(category);
  expect(eventOf(false, '7')).toEqual({
    id: '-1',
    type: 'loyalty',
    url: 'https://join.test',
    imageUrl: 'a.png',
  });
  expect(eventOf(false, '8')).toBeNull();
  expect(eventOf(true, '7')).toBeNull();
});
