import { sheet, slide } from '../navigation/presets';
import { unbuilt } from '../navigation/route';

export const loyaltyRoutes = {
  loyaltyAvailableOffers: unbuilt(slide),
  loyaltyActiveOffers: unbuilt(slide),
  loyaltyGiftCards: unbuilt(slide),
  loyaltyBenefitDetail: unbuilt(slide),
  loyaltyHubTutorialScreen: unbuilt(slide),
  loyaltyInfoBottomSheet: unbuilt(sheet),
  loyaltyOptInBottomSheet: unbuilt(sheet),
  loyaltyOrderDetailInfoBottomSheet: unbuilt(sheet),
  loyaltyOfferBottomSheet: unbuilt(sheet),
  loyaltyWelcomeOfferBottomSheet: unbuilt(sheet),
  loyaltyInAppBrowserBottomSheetV2: unbuilt(sheet),
  loyaltyInAppBrowserOfferBottomSheetV2: unbuilt(sheet),
  loyaltyTierUnlockedBottomSheet: unbuilt(sheet),
  loyaltyJoinGPCScreen: unbuilt(slide),
  loyaltyGPCScreen: unbuilt(slide),
  loyaltyGPCSuccessScreen: unbuilt(slide),
  loyaltyGPCLatePaymentBottomSheet: unbuilt(slide),
  firstSixtyDaysQuestScreen: unbuilt(slide),
  questSuccessScreen: unbuilt(slide),

  // The content of the rewards tab
  loyalty: unbuilt(),
};
