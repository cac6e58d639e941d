/*
 * Assigns the payment method routes their presentation: the list and the details open as profile
 * cards, the four bottom sheets as sheets, all wrapped in unbuilt.
 */
import { profileCard, profileCardNamed, sheet } from '../navigation/presets';
import { unbuilt } from '../navigation/route';

export const paymentMethodsRoutes = {
  paymentMethods: unbuilt(profileCardNamed('consumer.profileTab.payments')),
  paymentDetails: unbuilt(profileCard),
  preferredPaymentMethodBottomSheet: unbuilt(sheet),
  removePaymentMethodBottomSheet: unbuilt(sheet),
  removePaymentMethodFailureBottomSheet: unbuilt(sheet),
  removePaymentMethodFailureCardBottomSheet: unbuilt(sheet),
};
