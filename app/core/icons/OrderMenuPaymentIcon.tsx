/*
 * Puts the shape of `MoneyTimeIcon` into the fixed order menu drawing.
 */
import { MONEY_TIME_SHAPE } from './moneyTimeShape';
import { OrderMenuDrawing } from './OrderMenuDrawing';

export function OrderMenuPaymentIcon() {
  return <OrderMenuDrawing shape={MONEY_TIME_SHAPE} />;
}
