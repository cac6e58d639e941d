import { navigateToShop } from '#/core/navigation/actions';
import { closeButton } from '#/core/navigation/closeButton';
import { NavigationService } from '#/core/navigation/NavigationService';
import {
  cardWithoutWayBack,
  fadeModal,
  type GetOptions,
  modal,
  noGesture,
  sheet,
  slide,
  untitledCard,
  whiteCard,
} from '#/core/navigation/presets';
import { closedToLinks, mainRoute, route } from '#/core/navigation/route';
import { howItWorksOptions } from '#/features/service/helpCentre/howItWorks/howItWorksOptions';
import { loadCategoryScreen } from '#/features/shopping/stores/routes';

const closesToShop: GetOptions = props => ({
  ...cardWithoutWayBack(props),
  ...noGesture,
  title: '',
  headerRight: closeButton(() => NavigationService.dispatch(navigateToShop())),
});

const addToWallet: GetOptions = ({ route: { params } }) => {
  const { fromCardScreen } = (params ?? {}) as { fromCardScreen?: boolean };
  // A swipe would lead back to the card tab, which opens this screen again. Its arrow tells the tab.
  return { ...fadeModal, ...(fromCardScreen && noGesture) };
};

export const lumoraCardRoutes = {
  lumoraCardTutorial: mainRoute({ ...slide, ...noGesture, cardStyle: whiteCard }, () =>
    import('./tutorial/LumoraCardTutorialContainer').then(file => file.LumoraCardTutorialContainer),
  ),
  lumoraCardHowItWorks: mainRoute(howItWorksOptions, () =>
    import('./howItWorks/LumoraCardHowItWorks').then(file => file.LumoraCardHowItWorks),
  ),
  lumoraCardAddToWallet: closedToLinks(
    mainRoute(addToWallet, () =>
      import('./setUp/LumoraCardAddToWallet').then(file => file.LumoraCardAddToWallet),
    ),
  ),
  lumoraCardSMSVerification: closedToLinks(
    mainRoute(fadeModal, () =>
      import('./setUp/LumoraCardSMSVerification').then(file => file.LumoraCardSMSVerification),
    ),
  ),
  cardProvisionScanFailure: closedToLinks(
    mainRoute(fadeModal, () =>
      import('./setUp/CardProvisionScanFailure').then(file => file.CardProvisionScanFailure),
    ),
  ),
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
  lumoraCardPinNativeContainer: closedToLinks(
    mainRoute(fadeModal, () =>
      import('./pin/LumoraCardPinNativeContainer').then(file => file.LumoraCardPinNativeContainer),
    ),
  ),
  lumoraCardPinWebViewContainer: mainRoute(fadeModal, () =>
    import('./pin/LumoraCardPinWebViewContainer').then(file => file.LumoraCardPinWebViewContainer),
  ),
  lumoraCardAddCardSuccessModal: closedToLinks(
    mainRoute({ ...fadeModal, ...noGesture }, () =>
      import('./setUp/LumoraCardAddCardSuccessModal').then(
        file => file.LumoraCardAddCardSuccessModal,
      ),
    ),
  ),
  lumoraCardCVV: closedToLinks(
    mainRoute(sheet, () => import('./setUp/LumoraCardCVV').then(file => file.LumoraCardCVV)),
  ),
  lumoraCardRemoveCardModal: mainRoute(fadeModal, () =>
    import('./setUp/LumoraCardRemoveCardModal').then(file => file.LumoraCardRemoveCardModal),
  ),
  lumoraCardAddCardForMembershipError: closedToLinks(
    mainRoute(closesToShop, () =>
      import('#/features/rewards/membership/billing/LumoraCardAddCardForMembershipError').then(
        file => file.LumoraCardAddCardForMembershipError,
      ),
    ),
  ),
  lumoraCardServicesBottomSheet: closedToLinks(
    mainRoute(sheet, () =>
      import('./setUp/LumoraCardServicesBottomSheet').then(
        file => file.LumoraCardServicesBottomSheet,
      ),
    ),
  ),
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
  lumoraCardIncompatible: route(() =>
    import('./setUp/LumoraCardIncompatible').then(file => file.LumoraCardIncompatible),
  ),
  lumoraCardTryAgainError: route(() =>
    import('./setUp/LumoraCardTryAgainError').then(file => file.LumoraCardTryAgainError),
  ),
};
