import { Line, Section, type SectionProps } from './Section';

export const RenderDeliveryAddress = ({ order: { shippingAddress }, divider }: SectionProps) => {
  if (!shippingAddress) return null;
  const { line1, suburb, state, postcode } = shippingAddress;
  return (
    <Section divider={divider} titleId="orders.orderDetails.deliveryAddress">
      <Line>{line1}</Line>
      <Line>{[suburb, state, postcode].map(part => (part ? `${part} ` : '')).join('')}</Line>
    </Section>
  );
};
