/*
 * Wraps a shop's single offer in a sheet whose title depends on membership and on whether the
 * offer is active. The parent expands it through the ref, and a claimed offer closes it through
 * the same function that the ref exposes.
 */
import { type Ref, useImperativeHandle, useRef } from 'react';

import { t } from '#/core/i18n/I18n';
import type { SheetHandle } from '#/core/sharedComponents/sheets/sheetHandle';
import { useAppSelector } from '#/core/state/hooks';
import { getIsAlreadyActive } from '../offers/offerRules';
import { getIsEnrolled, getIsLoyaltyEnabled } from '../selectors';
import { BrowserOffersSheet } from './BrowserOffersSheet';
import { canShowOffer } from './canShowOffer';
import type { GuestSheetHandle } from './GuestInAppBrowserBottomSheetV2';
import { LoyaltyInAppBrowserOffer } from './LoyaltyInAppBrowserOffer';
import { useOfferAppliedNotice } from './useOfferAppliedNotice';
import { useShopOffers } from './useShopOffers';

interface Props {
  shopId: number;
  ref?: Ref<GuestSheetHandle>;
}

/** The older browser's sheet, with the one offer of a shop. */
export const LoyaltyInAppBrowserOfferBottomSheet = ({ shopId, ref }: Props) => {
  const sheet = useRef<SheetHandle>(null);
  const close = () => sheet.current?.close();
  // The ref is filled even when nothing is drawn below; expand then finds no sheet and does
  // nothing.
  useImperativeHandle(ref, () => ({ expand: () => sheet.current?.expand(), close }));
  const isOn = useAppSelector(getIsLoyaltyEnabled);
  const isMember = useAppSelector(getIsEnrolled);
  const { shopOffer } = useShopOffers(shopId);
  // Stands above the early return because hooks must run in the same order on every render.
  useOfferAppliedNotice(shopOffer);
  if (!isOn || !canShowOffer(shopOffer)) return null;

  // Membership is tested first, so someone who hasn't joined gets the joining title whatever the
  // offer's state.
  const getTitle = () => {
    if (!isMember) return t('loyaltyV2.inAppBrowser.bottomSheet.notEnrolledTitle');
    return getIsAlreadyActive(shopOffer)
      ? t('loyaltyV2.inAppBrowser.bottomSheet.offerActivatedTitle')
      : t('loyaltyV2.inAppBrowser.bottomSheet.offerAvailableTitle');
  };
  return (
    <BrowserOffersSheet ref={sheet} header={getTitle()}>
      <LoyaltyInAppBrowserOffer offer={shopOffer} onOfferActivated={close} />
    </BrowserOffersSheet>
  );
};
