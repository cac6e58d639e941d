/*
 * Maps the names of the card's screens to their presentation and to the code that draws them.
 * Built screens are given as loaders with a dynamic import, so a screen's module is fetched when
 * its loader is called and not when this map is read. Names whose screen has no loader yet are
 * marked with unbuilt, which keeps them known to the navigation.
 */
import { fadeModal, modal, sheet, slide, untitledCard, whiteCard } from '../navigation/presets';
import { closedToLinks, mainRoute, route, unbuilt } from '../navigation/route';
import { loadCategoryScreen } from '../stores/routes';
import { howItWorksOptions } from './howItWorks/howItWorksOptions';

/**
 * The keys are the names used in NavigationService.navigate, for example
 * "lumoraCardCategoryScreen" in useNavigateToCategory, so renaming one means changing its callers.
 * Each `then` picks a named export, which must keep its name. In the entries that spread a preset,
 * cardStyle comes after the spread to win over the preset's. The merchant page isn't wrapped in
 * closedToLinks and therefore checks its params itself.
 */
export const lumoraCardRoutes = {
  lumoraCardTutorial: unbuilt(fadeModal),
  lumoraCardHowItWorks: mainRoute(howItWorksOptions, () =>
    import('./howItWorks/LumoraCardHowItWorks').then(file => file.LumoraCardHowItWorks),
  ),
  lumoraCardAddToWallet: unbuilt(fadeModal),
  lumoraCardSMSVerification: unbuilt(fadeModal),
  cardProvisionScanFailure: unbuilt(fadeModal),
  lumoraCardSearchModal: mainRoute(fadeModal, () =>
    import('./home/search/LumoraCardSearch').then(file => file.LumoraCardSearch),
  ),
  lumoraCardInStoreMerchant: mainRoute(untitledCard, () =>
    import('./inStore/merchant/LumoraCardInStoreMerchant').then(
      file => file.LumoraCardInStoreMerchant,
    ),
  ),
  lumoraCardCategoryScreen: mainRoute(
    { ...slide, presentation: 'card', cardStyle: whiteCard },
    loadCategoryScreen,
  ),
  lumoraCardPPAContainer: closedToLinks(
    mainRoute(fadeModal, () =>
      import('./agreement/LumoraCardPPAContainer').then(file => file.LumoraCardPPAContainer),
    ),
  ),
  lumoraCardPPAContainerWithHook: closedToLinks(
    mainRoute(fadeModal, () =>
      import('./agreement/LumoraCardPPAContainerWithHook').then(
        file => file.LumoraCardPPAContainerWithHook,
      ),
    ),
  ),
  lumoraCardPinNativeContainer: unbuilt(fadeModal),
  lumoraCardPinWebViewContainer: unbuilt(fadeModal),
  lumoraCardAddCardSuccessModal: unbuilt(fadeModal),
  lumoraCardCVV: unbuilt(fadeModal),
  lumoraCardRemoveCardModal: unbuilt(fadeModal),
  lumoraCardAddCardForMembershipError: unbuilt(fadeModal),
  lumoraCardServicesBottomSheet: unbuilt(fadeModal),
  lumoraCardReturnOrderModal: closedToLinks(
    mainRoute({ ...modal, cardStyle: whiteCard }, () =>
      import('./returns/LumoraCardReturnOrderContainer').then(
        file => file.LumoraCardReturnOrderContainer,
      ),
    ),
  ),
  selectLocationsOnlyBottomSheet: closedToLinks(
    mainRoute(sheet, () =>
      import('./inStore/merchant/SelectLocationsOnlyBottomSheet').then(
        file => file.SelectLocationsOnlyBottomSheet,
      ),
    ),
  ),

  // Inside the card tab, which has their presentation: navigators/tabs
  lumoraCardInStore: route(() =>
    import('./home/LumoraCardInStore').then(file => file.LumoraCardInStore),
  ),
  lumoraCardIncompatible: unbuilt(),
  lumoraCardTryAgainError: unbuilt(),
};
