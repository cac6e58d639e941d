import { howItWorksOptions } from '../lumoraCard/howItWorks/howItWorksOptions';
import {
  cardWithoutWayBack,
  type GetOptions,
  lockedModal,
  noGesture,
  profileForm,
  sheet,
  slide,
  untitledCard,
} from '../navigation/presets';
import { unbuilt } from '../navigation/route';
import { slideUpTransition } from '../navigation/transitions';

const lockedSlideUp = { ...lockedModal, ...slideUpTransition };

const lastStep: GetOptions = props => ({ ...cardWithoutWayBack(props), ...noGesture, title: '' });

export const cashbackRoutes = {
  cashbackWallet: unbuilt(slide),
  cashbackRedeemBottomSheet: unbuilt(sheet),
  cashbackHowItWorks: unbuilt(howItWorksOptions),
  cashbackOffersListScreen: unbuilt(untitledCard),
  cashbackOfferDetailScreen: unbuilt(lockedSlideUp),
  cashbackLocationsBottomSheet: unbuilt(sheet),
  cashbackOptInModal: unbuilt(lockedSlideUp),
  cashbackOptOutBottomSheet: unbuilt(sheet),
  cashbackOptOutConfirmed: unbuilt(lastStep),
  inStoreSettingsScreen: unbuilt(profileForm),
};
