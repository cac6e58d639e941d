import { getBackButton } from '#/core/navigation/backButtons';
import { type GetOptions, profileForm, whiteCard, withHeader } from '#/core/navigation/presets';
import { closedToLinks, mainRoute } from '#/core/navigation/route';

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
  updateAddressV2: mainRoute(profileForm, () =>
    import('./profile/UpdateAddressContainer').then(file => file.UpdateAddressContainer),
  ),
  addDeliveryAddressForm: mainRoute(profileForm, () =>
    import('./delivery/AddDeliveryAddressManualForm').then(
      file => file.AddDeliveryAddressManualForm,
    ),
  ),
  addDeliveryAddress: mainRoute(profileForm, () =>
    import('./delivery/AddDeliveryAddressSearchContainer').then(
      file => file.AddDeliveryAddressSearchContainer,
    ),
  ),
  updateDeliveryAddress: mainRoute(profileForm, () =>
    import('./delivery/DeliveryAddressList').then(file => file.UpdateDeliveryAddressContainer),
  ),
};
