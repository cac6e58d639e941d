/*
 * Chooses one sheet for a shop from its offers, the feature flags and the membership, and passes
 * the parent's commands to it. The order of the choice is several combinable offers, a prioritized
 * offer, a partner's offer, then the program's general sheet. The variants share one ref and one
 * open state, so when the choice changes while a sheet is up, the next one mounts open. The
 * learn-more sheet is a sibling, so it stays mounted through such a change.
 */
import { type Ref, useImperativeHandle, useRef, useState } from 'react';

import { getIsLoyaltyClaimableOffersEnabled } from '#/core/featureFlags/selectors';
import { t } from '#/core/i18n/I18n';
import type { SheetHandle } from '#/core/sharedComponents/sheets/sheetHandle';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { useJoinPromptEvent } from '../joining/useJoinPromptEvent';
import { getCanActivateOffer, getIsAlreadyActive } from '../offers/offerRules';
import { getMissingPointsToActivateOfferRedesignCopy } from '../offers/offerTexts';
import { LoyaltyLearnMoreBottomSheet } from '../offerSheets/LoyaltyLearnMoreBottomSheet';
import {
  getAffiliateOffersEnabled,
  getCurrentPoints,
  getCurrentTierName,
  getIsEnrolled,
  getIsLoyaltyEnabled,
} from '../selectors';
import type { LoyaltyOffer } from '../types';
import { BrowserHeroSheet } from './BrowserHeroSheet';
import { BrowserOffersSheet } from './BrowserOffersSheet';
import type { GuestSheetHandle } from './GuestInAppBrowserBottomSheetV2';
import { LoyaltyInAppBrowserNoOffer } from './LoyaltyInAppBrowserNoOffer';
import { LoyaltyInAppBrowserOffer } from './LoyaltyInAppBrowserOffer';
import { LoyaltyInAppBrowserOffers } from './LoyaltyInAppBrowserOffers';
import { LoyaltyTierChip } from './LoyaltyTierChip';
import { PartnerOfferToJoin } from './PartnerOfferToJoin';
import { useOfferAppliedNotice } from './useOfferAppliedNotice';
import { useShopOffers } from './useShopOffers';

interface Props {
  shopId: number;
  startsOpen?: boolean;
  onClose?: () => void;
  ref?: Ref<GuestSheetHandle>;
}

const TierAndPoints = () => {
  const points = useAppSelector(getCurrentPoints);
  return (
    <>
      <LoyaltyTierChip tier={useAppSelector(getCurrentTierName)} />
      <LMText
        I18nId="loyaltyV2.inAppBrowserV2.bottomSheet.currentPoints"
        interpolationValues={{ points }}
        style={[s.f5, s.b, s.ml2]}
      />
    </>
  );
};

/**
 * An offer that is active or ready to be activated gets a fixed title. For the rest, the title is
 * made from the points earned so far and the total needed.
 */
const getOfferTitle = (offer: LoyaltyOffer) =>
  getCanActivateOffer(offer) || getIsAlreadyActive(offer)
    ? t('loyaltyV2.inAppBrowserV2.bottomSheet.nuvraOffer')
    : getMissingPointsToActivateOfferRedesignCopy(
        offer.pointsEarnedTowardNextOffer,
        offer.totalPointsForNextOffer,
      );

/** What the program has for a shop: several offers, one, or the points that a purchase earns. */
export const LoyaltyInAppBrowserBottomSheetV2 = ({
  shopId,
  startsOpen = false,
  onClose,
  ref,
}: Props) => {
  const isOn = useAppSelector(getIsLoyaltyEnabled);
  const isMember = useAppSelector(getIsEnrolled);
  const areFreeOffersOn = useAppSelector(getIsLoyaltyClaimableOffersEnabled);
  const areDiscountsOn = useAppSelector(getAffiliateOffersEnabled);
  const { shopOffer, prioritizedOffer, stackableOffers } = useShopOffers(shopId);
  useOfferAppliedNotice(shopOffer);
  useJoinPromptEvent({
    triggerContext: 'Affiliate offer bottom sheet',
    context: 'Affiliate offer in-app browser opt-in bottom sheet',
    currentScreen: 'In-app browser',
  });

  const sheet = useRef<SheetHandle>(null);
  const learnMore = useRef<SheetHandle>(null);
  // Joining may bring offers: the sheet that shows them takes the place of the one before.
  const [isOpen, setIsOpen] = useState(startsOpen);
  const close = () => sheet.current?.close();
  // Without a mounted sheet, expand returns before it touches isOpen. If it set the state first, a
  // sheet that appeared later, when offers arrive, would open by itself long after the press.
  useImperativeHandle(ref, () => ({
    expand: () => {
      if (!sheet.current) return;
      setIsOpen(true);
      sheet.current.expand();
    },
    close,
  }));
  const shared = {
    ref: sheet,
    startsOpen: isOpen,
    // The state has to follow the close, or the next variant to mount would open again after the
    // user had closed this one.
    onClose: () => {
      setIsOpen(false);
      onClose?.();
    },
  };

  const renderOffer = (offer: LoyaltyOffer) => (
    <LoyaltyInAppBrowserOffer
      offer={offer}
      onLearnMorePressed={() => learnMore.current?.expand()}
      onOfferActivated={close}
    />
  );
  // The keys differ so that a change of variant mounts a fresh sheet. The stacked and program
  // variants are the same component in the same place; with equal keys React would keep the old
  // instance, which reads startsOpen only at mount.
  const renderSheet = () => {
    // One stackable offer is no stack: with a length of 1 the choice falls through to the
    // single-offer sheets below, with 2 the header counts both.
    if (stackableOffers.length > 1) {
      return (
        <BrowserOffersSheet
          {...shared}
          key="stacked"
          header={t('loyaltyV2.stackableOffersSection.offerCount', {
            offerCount: stackableOffers.length,
          })}
        >
          <LoyaltyInAppBrowserOffers offers={stackableOffers} />
        </BrowserOffersSheet>
      );
    }
    if (prioritizedOffer && areFreeOffersOn) {
      return (
        <BrowserHeroSheet {...shared} key="claimable" offer={prioritizedOffer}>
          {renderOffer(prioritizedOffer)}
        </BrowserHeroSheet>
      );
    }
    // With the discounts flag off, a partner's offer falls through to the program's sheet, where
    // LoyaltyInAppBrowserOffer still handles it.
    if (shopOffer?.isAffiliateOffer && areDiscountsOn) {
      return (
        <BrowserHeroSheet {...shared} key="partner" offer={shopOffer}>
          <PartnerOfferToJoin
            offer={shopOffer}
            onLearnMorePressed={() => learnMore.current?.expand()}
          />
        </BrowserHeroSheet>
      );
    }
    // This check comes after the offers above, so those can show while the program itself is off.
    if (!isOn) return null;
    // A member's title is an element and a guest's is a text; BrowserOffersSheet lays out the two
    // kinds differently.
    const noOfferTitle = isMember ? (
      <TierAndPoints />
    ) : (
      t('loyaltyV2.inAppBrowser.bottomSheet.notEnrolledTitle')
    );
    return (
      <BrowserOffersSheet
        {...shared}
        key="program"
        header={shopOffer ? getOfferTitle(shopOffer) : noOfferTitle}
      >
        {shopOffer ? renderOffer(shopOffer) : <LoyaltyInAppBrowserNoOffer />}
      </BrowserOffersSheet>
    );
  };
  return (
    <>
      {renderSheet()}
      <LoyaltyLearnMoreBottomSheet ref={learnMore} />
    </>
  );
};
