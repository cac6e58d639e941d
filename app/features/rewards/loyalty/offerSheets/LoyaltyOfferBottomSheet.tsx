import { useState } from 'react';

import { useAppSelector } from '#/core/state/hooks';
import { getOffersRedesignEnabled } from '../selectors';
import { useDealSharingScreenshotListener } from '../sharing/useDealSharingScreenshotListener';
import { LoyaltyOfferBottomSheetV2 } from './LoyaltyOfferBottomSheetV2';
import { OfferSheetFirstDesign } from './OfferSheetFirstDesign';
import { useOfferOrLeave } from './useOfferOrLeave';

interface Props {
  /** A text where a link gives it. */
  offerId: number | string;
  availableOffersCurrentCycle?: number;
  /** Names the opener; "in-store" leads to the checkout in place of the shop. */
  screenContext: string;
  isAlreadyActive?: boolean;
}

/** Claims an offer, and leads to its shop. */
export const LoyaltyOfferBottomSheet = ({ offerId, isAlreadyActive = false, ...rest }: Props) => {
  const offer = useOfferOrLeave(offerId);
  const isRedesigned = useAppSelector(getOffersRedesignEnabled);
  // A flag that changes meanwhile must not start the sheet anew.
  const [Sheet] = useState(() =>
    isRedesigned ? LoyaltyOfferBottomSheetV2 : OfferSheetFirstDesign,
  );
  useDealSharingScreenshotListener(offer);
  return offer ? <Sheet {...rest} offer={offer} isAlreadyActive={isAlreadyActive} /> : null;
};
