/*
 * Shows the gift card row on the shop tab to eligible consumers who aren't locked, and loads its
 * code only when it is needed.
 */
import { lazy } from 'react';
import { View } from 'react-native';

import { LMSuspense } from '#/core/sharedComponents/containers/LMSuspense';
import { useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { getIsEligibleForGiftCard, getIsLocked, getLoyaltyV2GiftsCardsEnabled } from '../selectors';

/**
 * `lazy` wants a default export, so the named one is wrapped as such.
 */
const LoyaltyGiftCardSection = lazy(async () => ({
  default: (await import('./LoyaltyGiftCardSection')).LoyaltyGiftCardSection,
}));

/** The program's gift cards on the shop tab. */
export const LoyaltyGiftCardShopSection = () => {
  const isEligible = useAppSelector(getIsEligibleForGiftCard);
  const isOn = useAppSelector(getLoyaltyV2GiftsCardsEnabled);
  const isLocked = useAppSelector(getIsLocked);
  // Checked outside the lazy component, so its code isn't fetched for those who would see nothing.
  if (!isEligible || !isOn || isLocked) return null;
  return (
    <View style={s.mt3}>
      <LMSuspense>
        <LoyaltyGiftCardSection hideSubTitle screenContext="Shop Tab" />
      </LMSuspense>
    </View>
  );
};
