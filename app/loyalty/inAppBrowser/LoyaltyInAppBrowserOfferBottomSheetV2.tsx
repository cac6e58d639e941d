import { useRef } from 'react';

import type { SheetHandle } from '../../sharedComponents/sheets/sheetHandle';
import { useSheetRoute } from '../../sharedComponents/sheets/useSheetRoute';
import { useAppSelector } from '../../state/hooks';
import { getOfferById } from '../offers/selectors';
import { LoyaltyLearnMoreBottomSheet } from '../offerSheets/LoyaltyLearnMoreBottomSheet';
import type { LoyaltyOffer } from '../types';
import { BrowserHeroSheet } from './BrowserHeroSheet';
import { LoyaltyInAppBrowserOffer } from './LoyaltyInAppBrowserOffer';

/** One of a shop's offers, over the browser. */
export const LoyaltyInAppBrowserOfferBottomSheetV2 = (props: { offer: LoyaltyOffer }) => {
  // What was opened doesn't know of a claim since then.
  const offer = useAppSelector(getOfferById(props.offer.offerId)) ?? props.offer;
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
