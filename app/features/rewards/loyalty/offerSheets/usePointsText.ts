import { t } from '#/core/i18n/I18n';
import { useAppSelector } from '#/core/state/hooks';
import { getCountryCode } from '#/features/account/consumer/selectors';
import { FINAL_PAYMENT_POINTS } from '../constants';
import { getMeetsUnlockThreshold } from '../offers/offerRules';
import { getPurchaseAmountByCountry, renderPointsText } from '../offers/offerTexts';
import { getNextTier, getPointsToNextOffer, getPointsToNextTier } from '../selectors';

/** What a purchase with an offer earns. */
export const usePointsText = (isFree = false) => {
  const country = useAppSelector(getCountryCode);
  const unlocksOffer = getMeetsUnlockThreshold(
    useAppSelector(getPointsToNextOffer),
    FINAL_PAYMENT_POINTS,
  );
  const unlocksTier = getMeetsUnlockThreshold(
    useAppSelector(getPointsToNextTier),
    FINAL_PAYMENT_POINTS,
  );
  const tierName = useAppSelector(getNextTier)?.tierName ?? '';
  return isFree
    ? t('loyaltyV2.inAppBrowserV2.bottomSheet.doesntMeetPointsThreshold', {
        points: FINAL_PAYMENT_POINTS,
        purchaseAmount: getPurchaseAmountByCountry(country),
      })
    : renderPointsText(unlocksOffer, unlocksTier, FINAL_PAYMENT_POINTS, tierName);
};
