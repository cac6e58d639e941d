import type { CountryCode } from '#/core/constants/regions';
import type { LoyaltyTier } from '../types';

/** The merchant whose gift cards the program unlocks. */
const GIFT_CARD_MERCHANT_BY_COUNTRY_CODE: Partial<Record<CountryCode, number>> = {
  AU: 86841,
  NZ: 86841,
  US: 100114786,
  GB: 400127140,
};

export const isLoyaltyGiftCardMerchant = (merchantId: number, countryCode: CountryCode) =>
  GIFT_CARD_MERCHANT_BY_COUNTRY_CODE[countryCode] === merchantId;

/** `tierNames` are those of the consumer's tier and the ones below it. */
export const isEligibleForThisGiftCard = (
  tierLevel: string | null | undefined,
  tierNames: readonly string[],
) => tierNames.some(name => name === tierLevel);

/** The points still missing for a tier; null where they can't be told. */
export const getPointsToTier = (
  tierName: string,
  tiers: readonly LoyaltyTier[],
  currentPoints?: number | null,
) => {
  const eligiblePoints = tiers.find(tier => tier.tierName === tierName)?.eligiblePoints;
  return typeof eligiblePoints === 'number' && typeof currentPoints === 'number'
    ? eligiblePoints - currentPoints
    : null;
};
