import { setLocale } from '#/core/i18n/locale';
import type { LoyaltyTier } from '../types';
import { getMarkers, getSpan } from './progressMarkers';

const tiers = Object.entries({ Mint: 0, Gold: 200, Platinum: 400, Diamond: 700 }).map(
  ([tierName, eligiblePoints]) => ({ tierName, eligiblePoints }) as LoyaltyTier,
);

beforeAll(() => setLocale('en-US'));

const mark = (currentPoints: number, pointsPerOffer = 100, isLastTierHidden = false) =>
  getMarkers({ currentPoints, tiers, pointsPerOffer }, isLastTierHidden)
    .toSorted((one, other) => one.points - other.points)
    .map(({ points, label, achieved }) => `${points} ${label}${achieved ? ' ✓' : ''}`);

test('a tier takes the place of an offer at the same points', () => {
  expect(getSpan({ currentPoints: 150, tiers, pointsPerOffer: 100 })).toBe(1033);
  expect(mark(300)).toEqual([
    '100 Offer ✓',
    '200 Gold & Offer ✓',
    '300 Offer ✓',
    '400 Platinum & Offer',
    '500 Offer',
    '600 Offer',
    '700 Diamond & Offer',
    '800 Offer',
    '900 Offer',
    '1000 Offer',
  ]);
});

test('only the first offer to come is called the next one', () => {
  expect(mark(200)).toContain('200 Gold & Offer ✓');
  expect(mark(200).filter(text => text.includes('Next'))).toEqual(['300 Next offer']);
});

test('where the last tier is hidden, its offer comes back', () => {
  expect(mark(650, 100, true)).toContain('700 Next offer');
});

test('without offers there are the tiers alone', () => {
  expect(getSpan({ currentPoints: 900, tiers, pointsPerOffer: 0 })).toBe(900);
  expect(mark(0, 0)).toEqual(['200 Gold', '400 Platinum', '700 Diamond']);
});
