import { useRef } from 'react';

import type { SheetHandle } from '#/core/sharedComponents/sheets/sheetHandle';
import { useSheetRoute } from '#/core/sharedComponents/sheets/useSheetRoute';
import { useAppSelector } from '#/core/state/hooks';
import { getOffers } from '../offers/selectors';
import { LoyaltyLearnMoreBottomSheet } from '../offerSheets/LoyaltyLearnMoreBottomSheet';
import type { LoyaltyOffer } from '../types';
import { BrowserHeroSheet } from './BrowserHeroSheet';
import { LoyaltyInAppBrowserOffer } from './LoyaltyInAppBrowserOffer';

/** One of a shop's offers, over the browser. */
export const LoyaltyInAppBrowserOfferBottomSheetV2 = (props: { offer: LoyaltyOffer }) => {
  const { offerId, isAffiliateOffer } = props.offer;
  // What was opened doesn't know of a claim since then. A partner's code may have the id of an offer of the program.
  const claimable = useAppSelector(getOffers).offers.find(own => own.offerId === offerId);
  const offer = isAffiliateOffer ? props.offer : (claimable ?? props.offer);
  const { sheetRef, handleClose } = useSheetRoute(undefined);
  const learnMore = useRef<SheetHandle>(null);
  return (
    <>
      <BrowserHeroSheet ref={sheetRef} offer={offer} startsOpen onClose={handleClose}>
        <LoyaltyInAppBrowserOffer
          offer={offer}
          onLearnMorePressed={() => learnMore.current?.expand()}
          onOfferActivated={() => sheetRef.current?.close()}
        />
      </BrowserHeroSheet>
      <LoyaltyLearnMoreBottomSheet ref={learnMore} />
    </>
  );
};
