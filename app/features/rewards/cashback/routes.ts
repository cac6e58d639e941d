import {
  cardWithoutWayBack,
  type GetOptions,
  lockedModal,
  noGesture,
  profileForm,
  sheet,
  slide,
  untitledCard,
} from '#/core/navigation/presets';
import { closedToLinks, mainRoute } from '#/core/navigation/route';
import { slideUpTransition } from '#/core/navigation/transitions';
import { howItWorksOptions } from '#/features/service/helpCentre/howItWorks/howItWorksOptions';

const lockedSlideUp = { ...lockedModal, ...slideUpTransition };

const lastStep: GetOptions = props => ({ ...cardWithoutWayBack(props), ...noGesture, title: '' });

export const cashbackRoutes = {
  cashbackWallet: mainRoute(slide, () =>
    import('./screens/CashbackWalletScreen').then(file => file.CashbackWalletScreen),
  ),
  cashbackRedeemBottomSheet: closedToLinks(
    mainRoute(sheet, () =>
      import('./screens/CashbackRedeemPromotionBottomSheet').then(
        file => file.CashbackRedeemPromotionBottomSheet,
      ),
    ),
  ),
  cashbackHowItWorks: mainRoute(howItWorksOptions, () =>
    import('./screens/CashbackHowItWorks').then(file => file.CashbackHowItWorks),
  ),
  cashbackOffersListScreen: mainRoute(untitledCard, () =>
    import('./screens/CashbackOffersListScreen').then(file => file.CashbackOffersListScreen),
  ),
  cashbackOfferDetailScreen: mainRoute(lockedSlideUp, () =>
    import('./screens/OfferDetailScreen').then(file => file.OfferDetailScreen),
  ),
  cashbackLocationsBottomSheet: closedToLinks(
    mainRoute(sheet, () =>
      import('./screens/CashbackLocationsBottomSheet').then(
        file => file.CashbackLocationsBottomSheet,
      ),
    ),
  ),
  cashbackOptInModal: closedToLinks(
    mainRoute(lockedSlideUp, () =>
      import('./screens/CashbackOptInModal').then(file => file.CashbackOptInModal),
    ),
  ),
  cashbackOptOutBottomSheet: closedToLinks(
    mainRoute(sheet, () =>
      import('./screens/CashbackOptOutBottomSheet').then(file => file.CashbackOptOutBottomSheet),
    ),
  ),
  cashbackOptOutConfirmed: closedToLinks(
    mainRoute(lastStep, () =>
      import('./screens/CashbackOptOutConfirmed').then(file => file.CashbackOptOutConfirmed),
    ),
  ),
  inStoreSettingsScreen: mainRoute(profileForm, () =>
    import('./screens/CashbackOffersSettingsScreen').then(
      file => file.CashbackOffersSettingsScreen,
    ),
  ),
};
