import { t } from '#/core/i18n/I18n';
import { getEarnPointsTitle } from '../offers/offerTexts';

/** "Earn 50 more points to unlock", "Gold gift cards". */
export const getTierTitle = (pointsToTier: number | null, nextTier: string) => [
  getEarnPointsTitle(pointsToTier),
  t('loyaltyV2.giftCards.tierGiftCards', { nextTier }),
];
