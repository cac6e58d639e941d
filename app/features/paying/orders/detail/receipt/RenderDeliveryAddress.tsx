/*
 * Shows the delivery address, or nothing at all, divider included, for an order without one.
 */
import { AddressLines } from './AddressLines';
import { Section, type SectionProps } from './Section';

export const RenderDeliveryAddress = ({ order: { shippingAddress }, divider }: SectionProps) => {
  if (!shippingAddress) return null;
  return (
    <Section divider={divider} titleId="orders.orderDetails.deliveryAddress">
      <AddressLines {...shippingAddress} />
    </Section>
  );
};
