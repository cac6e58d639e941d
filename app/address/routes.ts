/*
 * Maps the address route names to their screens and header presets. The two card address screens
 * are imported when their loader runs, and both are wrapped in closedToLinks.
 */
import { getBackButton } from '../navigation/backButtons';
import { type GetOptions, profileForm, whiteCard, withHeader } from '../navigation/presets';
import { closedToLinks, mainRoute, unbuilt } from '../navigation/route';

/**
 * The spread comes first, so the back button and the white card win over what withHeader sets.
 */
const billingAddress: GetOptions = props => ({
  ...withHeader(props),
  headerLeft: getBackButton(props.navigation),
  cardStyle: whiteCard,
});

export const addressRoutes = {
  addCardAddressSearch: closedToLinks(
    mainRoute(billingAddress, () =>
      import('./billing/BillingAddressSearchContainer').then(
        file => file.BillingAddressSearchContainer,
      ),
    ),
  ),
  addCardAddressManual: closedToLinks(
    mainRoute(billingAddress, () =>
      import('./billing/BillingAddressManualContainer').then(
        file => file.BillingAddressManualContainer,
      ),
    ),
  ),
  updateAddressV2: unbuilt(profileForm),
  addDeliveryAddressForm: unbuilt(profileForm),
  addDeliveryAddress: unbuilt(profileForm),
  updateDeliveryAddress: unbuilt(profileForm),
};
