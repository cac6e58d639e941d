/*
 * Shows the store's contact lines above the return button; the title and divider appear even when
 * no contact detail is known.
 */
import { ContactLines } from './ContactLines';
import { ReturnButton } from './ReturnButton';
import { Section, type SectionProps } from './Section';

export const RenderStoreContact = ({
  order,
  divider,
  hasIcons,
}: SectionProps & { hasIcons?: boolean }) => (
  <Section divider={divider} titleId="orders.orderDetails.storeContactDetails">
    <ContactLines {...order.merchantInfo} hasIcons={hasIcons} />
    <ReturnButton order={order} />
  </Section>
);
