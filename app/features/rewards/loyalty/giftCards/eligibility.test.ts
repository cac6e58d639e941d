/*
 * Checks that a merchant matches only in its own countries, and that missing points are a plain
 * difference.
 */
import { getPointsToTier, isLoyaltyGiftCardMerchant } from './eligibility';

test.each([
  [86841, 'NZ', true],
  [86841, 'US', false],
  [400127140, 'GB', true],
  [400127140, 'FR', false],
] as const)('merchant %p sells the gift cards of %s: %p', (merchantId, country, isSeller) => {
  expect(isLoyaltyGiftCardMerchant(merchantId, country)).toBe(isSeller);
});

test('the points to a tier are told once both sides are known', () => {
  // Gold starts at 200, so 150 points leave 50. Unknown points, or a tier that isn't listed, give
  // null.
  const gold = { tierId: '2', tierName: 'Gold', eligiblePoints: 200, benefits: [] };
  expect(getPointsToTier('Gold', [gold], 150)).toBe(50);
  expect(getPointsToTier('Gold', [gold], null)).toBeNull();
  expect(getPointsToTier('Mint', [gold], 150)).toBeNull();
});
