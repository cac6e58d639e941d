import {
  animatedSheet,
  type GetOptions,
  noGesture,
  slideWithHeader,
} from '#/core/navigation/presets';
import { closedToLinks, mainRoute } from '#/core/navigation/route';

const creditCheck = { ...animatedSheet, ...noGesture };

const disclaimer: GetOptions = props => ({ ...slideWithHeader(props), headerBackTitle: '' });

export const creditLimitRoutes = {
  availableToSpendModal: mainRoute(animatedSheet, () =>
    import('./availableToSpend/AvailableToSpendModal').then(file => file.AvailableToSpendModal),
  ),
  creditLimitDisclaimer: closedToLinks(
    mainRoute(disclaimer, () =>
      import('./disclaimer/CreditLimitDisclaimer').then(file => file.CreditLimitDisclaimer),
    ),
  ),
  paymentCalculatorScreen: closedToLinks(
    mainRoute(slideWithHeader, () =>
      import('./calculator/PaymentCalculatorScreen').then(file => file.PaymentCalculatorScreen),
    ),
  ),
  creditCheckBottomSheet: closedToLinks(
    mainRoute(creditCheck, () =>
      import('./consent/CreditCheckBottomSheet').then(file => file.CreditCheckBottomSheet),
    ),
  ),
  creditCheckShopTileBottomSheet: closedToLinks(
    mainRoute(creditCheck, () =>
      import('./consent/CreditCheckShopTileBottomSheet').then(
        file => file.CreditCheckShopTileBottomSheet,
      ),
    ),
  ),
};
