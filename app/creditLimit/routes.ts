import { modal, type RouteOptions, slideWithHeader } from '../navigation/presets';
import { unbuilt } from '../navigation/route';

const creditCheck: RouteOptions = {
  headerShown: false,
  presentation: 'transparentModal',
  gestureEnabled: false,
};

export const creditLimitRoutes = {
  availableToSpendModal: unbuilt(modal),
  creditLimitDisclaimer: unbuilt(props => ({ ...slideWithHeader(props), headerBackTitle: '' })),
  paymentCalculatorScreen: unbuilt(slideWithHeader),
  creditCheckBottomSheet: unbuilt(creditCheck),
  creditCheckShopTileBottomSheet: unbuilt(creditCheck),
};
