import { getCustomPaymentRedesign } from '#/core/featureFlags/selectors';
import { headerConfig } from '#/core/navigation/headerConfig';
import {
  backLabel,
  cardWithHeader,
  type GetOptions,
  sheet,
  slideWithHeader,
  untitledCard,
} from '#/core/navigation/presets';
import { byFlag, closedToLinks, mainRoute } from '#/core/navigation/route';

const amountChoice: GetOptions = props => ({
  ...cardWithHeader(props),
  ...backLabel('orders.selectPaymentAmount'),
});

const customAmount: GetOptions = props => ({
  ...slideWithHeader(props),
  ...headerConfig({ ...props, dynamicBackTitle: true }),
});

export const orderPaymentRoutes = {
  orderInstallmentPayment: byFlag(getCustomPaymentRedesign, {
    on: closedToLinks(
      mainRoute(amountChoice, () =>
        import('./amountChoice/OrderInstallmentPaymentContainerV2').then(
          file => file.OrderInstallmentPaymentContainerV2,
        ),
      ),
    ),
    off: closedToLinks(
      mainRoute(amountChoice, () =>
        import('./amountChoice/OrderInstallmentPaymentContainer').then(
          file => file.OrderInstallmentPaymentContainer,
        ),
      ),
    ),
  }),
  orderInstallmentConsumerLendingPayment: closedToLinks(
    mainRoute(untitledCard, () =>
      import('./monthlyPlan/OrderInstallmentConsumerLendingContainer').then(
        file => file.OrderInstallmentConsumerLendingContainer,
      ),
    ),
  ),
  customPaymentBottomSheet: byFlag(getCustomPaymentRedesign, {
    on: closedToLinks(
      mainRoute(customAmount, () =>
        import('./customAmount/CustomPaymentsScreen').then(file => file.CustomPaymentsScreen),
      ),
    ),
    off: closedToLinks(
      mainRoute(sheet, () =>
        import('./customAmount/CustomPaymentsBottomSheet').then(
          file => file.CustomPaymentsBottomSheet,
        ),
      ),
    ),
  }),
  orderPaymentMain: closedToLinks(
    mainRoute(untitledCard, () =>
      import('./confirmation/OrderPaymentContainer').then(file => file.OrderPaymentContainer),
    ),
  ),
  orderConsumerLendingPayment: closedToLinks(
    mainRoute(untitledCard, () =>
      import('./confirmation/OrderPaymentConsumerLendingContainer').then(
        file => file.OrderPaymentConsumerLendingContainer,
      ),
    ),
  ),
  orderChangePaymentMethod: closedToLinks(
    mainRoute(untitledCard, () =>
      import('./changeMethod/OrderChangePaymentMethod').then(file => file.OrderChangePaymentMethod),
    ),
  ),
};
