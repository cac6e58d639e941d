/*
 * Lists the loyalty program's routes, pairing most names with a presentation preset, and built
 * ones with a loader for their screen. The loaders are functions around a dynamic `import()`, so a
 * screen's module isn't fetched until its loader is called. Entries marked `unbuilt` have a preset
 * but no screen behind them.
 */
import { sheet, slide } from '../navigation/presets';
import { mainRoute, route, unbuilt } from '../navigation/route';

/**
 * Each loader picks a named export out of its module, since these screens aren't taken as default
 * exports. Rename a screen and its loader must change with it.
 */
export const loyaltyRoutes = {
  loyaltyAvailableOffers: unbuilt(slide),
  loyaltyActiveOffers: unbuilt(slide),
  loyaltyGiftCards: unbuilt(slide),
  loyaltyBenefitDetail: unbuilt(slide),
  loyaltyHubTutorialScreen: unbuilt(slide),
  loyaltyInfoBottomSheet: mainRoute(sheet, () =>
    import('./hub/LoyaltyInfoBottomSheet').then(file => file.LoyaltyInfoBottomSheet),
  ),
  loyaltyOptInBottomSheet: mainRoute(sheet, () =>
    import('./joining/LoyaltyOptInBottomSheet').then(file => file.LoyaltyOptInBottomSheet),
  ),
  loyaltyOrderDetailInfoBottomSheet: mainRoute(sheet, () =>
    import('./orderInfo/LoyaltyOrderDetailInfoBottomSheet').then(
      file => file.LoyaltyOrderDetailInfoBottomSheet,
    ),
  ),
  loyaltyOfferBottomSheet: unbuilt(sheet),
  loyaltyWelcomeOfferBottomSheet: unbuilt(sheet),
  loyaltyInAppBrowserBottomSheetV2: unbuilt(sheet),
  loyaltyInAppBrowserOfferBottomSheetV2: unbuilt(sheet),
  loyaltyTierUnlockedBottomSheet: unbuilt(sheet),
  loyaltyJoinGPCScreen: unbuilt(slide),
  loyaltyGPCScreen: unbuilt(slide),
  loyaltyGPCSuccessScreen: unbuilt(slide),
  loyaltyGPCLatePaymentBottomSheet: unbuilt(slide),
  firstSixtyDaysQuestScreen: mainRoute(slide, () =>
    import('./quest/FirstSixtyDaysQuestScreen').then(file => file.FirstSixtyDaysQuestScreen),
  ),
  questSuccessScreen: mainRoute(slide, () =>
    import('./quest/QuestSuccessScreen').then(file => file.QuestSuccessScreen),
  ),

  // The content of the rewards tab
  loyalty: route(() => import('./hub/LoyaltyScreen').then(file => file.LoyaltyScreen)),
};
