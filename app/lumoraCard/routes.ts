import { fadeModal, modal, sheet, untitledCard, whiteCard } from '../navigation/presets';
import { closedToLinks, mainRoute, unbuilt } from '../navigation/route';
import { loadCategoryScreen } from '../stores/routes';

export const lumoraCardRoutes = {
  lumoraCardTutorial: unbuilt(fadeModal),
  lumoraCardHowItWorks: unbuilt(fadeModal),
  lumoraCardAddToWallet: unbuilt(fadeModal),
  lumoraCardSMSVerification: unbuilt(fadeModal),
  cardProvisionScanFailure: unbuilt(fadeModal),
  lumoraCardSearchModal: unbuilt(fadeModal),
  lumoraCardInStoreMerchant: mainRoute(untitledCard, () =>
    import('./inStore/merchant/LumoraCardInStoreMerchant').then(
      file => file.LumoraCardInStoreMerchant,
    ),
  ),
  lumoraCardCategoryScreen: mainRoute(fadeModal, loadCategoryScreen),
  lumoraCardPPAContainer: unbuilt(fadeModal),
  lumoraCardPPAContainerWithHook: unbuilt(fadeModal),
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
  selectLocationsOnlyBottomSheet: unbuilt(sheet),

  // The content of the card tab, and the screens inside it
  walletTab: unbuilt(),
  lumoraCardInStore: unbuilt(),
  lumoraCardIncompatible: unbuilt(),
  lumoraCardTryAgainError: unbuilt(),
};
