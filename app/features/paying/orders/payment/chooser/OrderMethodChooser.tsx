import { useIsFocused } from '@react-navigation/native';

import { useAppSelector } from '#/core/state/hooks';
import { getOrdersState } from '../../selectors';
import type { OrderRecord } from '../../types';
import { PaymentFailureModal } from '../components/PaymentFailureModal';
import { getFailureText, getPaymentMethodAndIdByOrder } from '../paymentHelpers';
import { PaymentContainerNew } from './PaymentContainerNew';
import type { ChooserProps } from './types';

interface Props extends Pick<
  ChooserProps,
  | 'routeName'
  | 'navigateFrom'
  | 'confirmAction'
  | 'showApplePayPayNow'
  | 'buttonDisabledUntilSelectionChanges'
  | 'children'
> {
  order: OrderRecord | undefined;
}

/** The chooser for one order, with the alert that says why its payment or change failed. */
export const OrderMethodChooser = ({ order, ...rest }: Props) => {
  const isFocused = useIsFocused();
  const showFailureModal = useAppSelector(state => getOrdersState(state).showFailureModal);
  const failureText = useAppSelector(state => getFailureText(getOrdersState(state)));
  const { paymentMethod, paymentMethodId } = getPaymentMethodAndIdByOrder(order);
  return (
    <>
      <PaymentContainerNew
        // An open screen is reused for the next order.
        key={order?.id}
        {...rest}
        paymentMethod={paymentMethod ?? 'CREDIT_CARD'}
        paymentMethodId={paymentMethodId}
        orderPaymentType={order?.paymentType}
        supportedCardTypes={order?.supportedCardTypes}
        showFailureModal={showFailureModal}
      />
      {isFocused && failureText ? <PaymentFailureModal modalErrorText={failureText} /> : null}
    </>
  );
};
