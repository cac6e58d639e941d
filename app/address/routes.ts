import { getBackButton } from '../navigation/backButtons';
import { type GetOptions, profileForm, whiteCard, withHeader } from '../navigation/presets';
import { unbuilt } from '../navigation/route';

const billingAddress: GetOptions = props => ({
  ...withHeader(props),
  headerLeft: getBackButton(props.navigation),
  cardStyle: whiteCard,
});

export const addressRoutes = {
  addCardAddressSearch: unbuilt(billingAddress),
  addCardAddressManual: unbuilt(billingAddress),
  updateAddressV2: unbuilt(profileForm),
  addDeliveryAddressForm: unbuilt(profileForm),
  addDeliveryAddress: unbuilt(profileForm),
  updateDeliveryAddress: unbuilt(profileForm),
};
