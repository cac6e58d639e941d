import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';
import { MethodFrame, type MethodInfoProps } from '../method/MethodFrame';

export const OrderPaymentMethodInfo = (props: MethodInfoProps) => (
  <MethodFrame {...props}>
    {props.orderPaid ? null : <LMText I18nId="orders.orderDetails.change" style={[s.f6, s.b]} />}
  </MethodFrame>
);
