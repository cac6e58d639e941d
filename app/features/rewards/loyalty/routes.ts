import { fullCard, sheet, slide } from '#/core/navigation/presets';
import { closedToLinks, mainRoute, route } from '#/core/navigation/route';

const page = { ...slide, cardStyle: fullCard };

export const loyaltyRoutes = {
  loyaltyAvailableOffers: mainRoute(page, () =>
    import('./activeOffers/LoyaltyAvailableOffersScreen').then(
      file => file.LoyaltyAvailableOffersScreen,
    ),
  ),
  loyaltyActiveOffers: mainRoute(page, () =>
    import('./activeOffers/LoyaltyActiveOffersScreen').then(file => file.LoyaltyActiveOffersScreen),
  ),
  loyaltyGiftCards: mainRoute(page, () =>
    import('./giftCards/LoyaltyGiftCardScreen').then(file => file.LoyaltyGiftCardScreen),
  ),
  loyaltyBenefitDetail: mainRoute(page, () =>
    import('./benefits/LoyaltyBenefitDetailScreen').then(file => file.LoyaltyBenefitDetailScreen),
  ),
  loyaltyHubTutorialScreen: mainRoute(page, () =>
    import('./tutorial/LoyaltyHubTutorialScreen').then(file => file.LoyaltyHubTutorialScreen),
  ),
  loyaltyInfoBottomSheet: mainRoute(sheet, () =>
    import('./hub/LoyaltyInfoBottomSheet').then(file => file.LoyaltyInfoBottomSheet),
  ),
  loyaltyOptInBottomSheet: mainRoute(sheet, () =>
    import('./joining/LoyaltyOptInBottomSheet').then(file => file.LoyaltyOptInBottomSheet),
  ),
  loyaltyOrderDetailInfoBottomSheet: closedToLinks(
    mainRoute(sheet, () =>
      import('./orderInfo/LoyaltyOrderDetailInfoBottomSheet').then(
        file => file.LoyaltyOrderDetailInfoBottomSheet,
      ),
    ),
  ),
  loyaltyOfferBottomSheet: mainRoute(sheet, () =>
    import('./offerSheets/LoyaltyOfferBottomSheet').then(file => file.LoyaltyOfferBottomSheet),
  ),
  loyaltyWelcomeOfferBottomSheet: mainRoute(sheet, () =>
    import('./offerSheets/LoyaltyWelcomeOfferBottomSheet').then(
      file => file.LoyaltyWelcomeOfferBottomSheet,
    ),
  ),
  loyaltyInAppBrowserBottomSheetV2: closedToLinks(
    mainRoute(sheet, () =>
      import('./inAppBrowser/LoyaltySheetRoute').then(file => file.LoyaltySheetRoute),
    ),
  ),
  loyaltyInAppBrowserOfferBottomSheetV2: closedToLinks(
    mainRoute(sheet, () =>
      import('./inAppBrowser/LoyaltyInAppBrowserOfferBottomSheetV2').then(
        file => file.LoyaltyInAppBrowserOfferBottomSheetV2,
      ),
    ),
  ),
  loyaltyTierUnlockedBottomSheet: mainRoute(sheet, () =>
    import('./offerSheets/LoyaltyTierUnlockedBottomSheet').then(
      file => file.LoyaltyTierUnlockedBottomSheet,
    ),
  ),
  loyaltyJoinGPCScreen: mainRoute(page, () =>
    import('./challenges/screens/LoyaltyJoinGPCScreen').then(file => file.LoyaltyJoinGPCScreen),
  ),
  loyaltyGPCScreen: mainRoute(page, () =>
    import('./challenges/screens/LoyaltyGPCScreen').then(file => file.LoyaltyGPCScreen),
  ),
  loyaltyGPCSuccessScreen: closedToLinks(
    mainRoute(page, () =>
      import('./challenges/screens/LoyaltyGPCSuccessScreen').then(
        file => file.LoyaltyGPCSuccessScreen,
      ),
    ),
  ),
  loyaltyGPCLatePaymentBottomSheet: mainRoute(sheet, () =>
    import('./challenges/screens/LoyaltyGPCLatePaymentBottomSheet').then(
      file => file.LatePaymentRoute,
    ),
  ),
  firstSixtyDaysQuestScreen: mainRoute(page, () =>
    import('./quest/FirstSixtyDaysQuestScreen').then(file => file.FirstSixtyDaysQuestScreen),
  ),
  questSuccessScreen: mainRoute(page, () =>
    import('./quest/QuestSuccessScreen').then(file => file.QuestSuccessScreen),
  ),

  // The content of the rewards tab
  loyalty: route(() => import('./hub/LoyaltyScreen').then(file => file.LoyaltyScreen)),
};
