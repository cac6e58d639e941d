import { useRef } from 'react';

import { settings } from '#/core/config/settings';
import type { SheetHandle } from '#/core/sharedComponents/sheets/sheetHandle';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { useJoinPromptEvent } from '../joining/useJoinPromptEvent';
import { getOfferBottomSheetChipText } from '../offers/offerTexts';
import { getAffiliateOffersEnabled } from '../selectors';
import { AffiliateOfferContent } from './AffiliateOfferContent';
import { LoyaltyHeroBottomSheet } from './LoyaltyHeroBottomSheet';
import { LoyaltyLearnMoreBottomSheet } from './LoyaltyLearnMoreBottomSheet';
import { LoyaltyMerchantHeroLogo } from './LoyaltyMerchantHeroLogo';
import { LoyaltyPointsToEarnSection } from './LoyaltyPointsToEarnSection';
import { getOfferButtons } from './offerButtonRules';
import { OfferError } from './OfferError';
import { OfferHeading } from './OfferHeading';
import { OfferSheetButtons } from './OfferSheetButtons';
import { OfferSmallPrint } from './OfferSmallPrint';
import { type OfferSheetProps, useLoyaltyOfferSheet } from './useLoyaltyOfferSheet';
import { usePointsText } from './usePointsText';

export const LoyaltyOfferBottomSheetV2 = (props: OfferSheetProps) => {
  const { offer, screenContext } = props;
  const { isAffiliateOffer } = offer;
  const sheet = useLoyaltyOfferSheet(props, true);
  const { situation, isBusy, errorMessage, sheetRef } = sheet;
  const learnMore = useRef<SheetHandle>(null);
  const areDiscountsOn = useAppSelector(getAffiliateOffersEnabled);
  const pointsText = usePointsText(sheet.isFree);
  useJoinPromptEvent({
    triggerContext: 'Affiliate offer bottom sheet',
    context: 'Affiliate offer opt-in bottom sheet',
    currentScreen: 'hub',
  });
  return (
    <>
      <LoyaltyHeroBottomSheet
        ref={sheetRef}
        chipText={getOfferBottomSheetChipText(offer)}
        chipType={isAffiliateOffer ? 'light' : 'dark'}
        merchantImage={offer.merchantShopMainImageUrl}
        heroLogo={<LoyaltyMerchantHeroLogo offer={offer} />}
        offerId={offer.offerId}
        onClosePress={sheet.handleClose}
      >
        <OfferHeading offer={offer} />
        {areDiscountsOn && isAffiliateOffer ? (
          <AffiliateOfferContent offer={offer} screenContext={screenContext} />
        ) : (
          <LoyaltyPointsToEarnSection
            explanationText={pointsText}
            onLearnMorePressed={() => learnMore.current?.expand()}
          />
        )}
        <OfferError message={errorMessage} />
        <OfferSheetButtons
          buttons={getOfferButtons(true, situation)}
          offer={offer}
          isBusy={isBusy}
          actions={sheet.actions}
        />
        <OfferSmallPrint offer={offer} enableAnimation={false} />
        {isAffiliateOffer ? (
          <LMText
            I18nId="stores.commissionLabel"
            interpolationValues={{ appName: settings.appName }}
            style={[s.f8, s.gray50]}
          />
        ) : null}
      </LoyaltyHeroBottomSheet>
      <LoyaltyLearnMoreBottomSheet ref={learnMore} />
    </>
  );
};
