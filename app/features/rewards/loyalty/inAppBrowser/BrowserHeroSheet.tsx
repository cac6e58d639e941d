import { type ReactNode, type Ref, useState } from 'react';

import type { SheetHandle } from '#/core/sharedComponents/sheets/sheetHandle';
import { getOfferBottomSheetChipText } from '../offers/offerTexts';
import { LoyaltyHeroBottomSheet } from '../offerSheets/LoyaltyHeroBottomSheet';
import { LoyaltyMerchantHeroLogo } from '../offerSheets/LoyaltyMerchantHeroLogo';
import type { LoyaltyOffer } from '../types';

interface Props {
  offer: LoyaltyOffer;
  children: ReactNode;
  startsOpen: boolean;
  onClose: () => void;
  ref?: Ref<SheetHandle>;
}

/** One offer under its merchant's picture, or under the program's where it holds in any shop. */
export const BrowserHeroSheet = ({ offer, children, startsOpen, onClose, ref }: Props) => {
  const [startIndex] = useState(startsOpen ? 0 : -1);
  return (
    <LoyaltyHeroBottomSheet
      ref={ref}
      index={startIndex}
      chipText={offer.offerId ? getOfferBottomSheetChipText(offer) : undefined}
      chipType={offer.isAffiliateOffer ? 'light' : 'dark'}
      isNuvraOffer={offer.merchantShopId === 0}
      heroImage={require('../assets/nuvraRewardsHero.png')}
      heroLogo={offer.merchantShopLogoUrl ? <LoyaltyMerchantHeroLogo offer={offer} /> : null}
      merchantImage={offer.merchantShopMainImageUrl}
      offerId={offer.offerId}
      onClosePress={onClose}
    >
      {children}
    </LoyaltyHeroBottomSheet>
  );
};
