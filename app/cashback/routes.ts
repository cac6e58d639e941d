import { fadeModal, profileForm, sheet, slide } from '../navigation/presets';
import { unbuilt } from '../navigation/route';

export const cashbackRoutes = {
  cashbackWallet: unbuilt(slide),
  cashbackRedeemBottomSheet: unbuilt(sheet),
  cashbackHowItWorks: unbuilt(fadeModal),
  cashbackOffersListScreen: unbuilt(fadeModal),
  cashbackOfferDetailScreen: unbuilt(fadeModal),
  cashbackLocationsBottomSheet: unbuilt(fadeModal),
  cashbackOptInModal: unbuilt(fadeModal),
  cashbackOptOutBottomSheet: unbuilt(fadeModal),
  cashbackOptOutConfirmed: unbuilt(fadeModal),
  inStoreSettingsScreen: unbuilt(profileForm),
};
