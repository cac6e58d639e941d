/*
 * Sets which receipt sections an order gets and in what sequence. The channel picks the first
 * group: amount and location for MONEY, otherwise items, address and tracking. Store contact
 * follows for both. The order and divider are passed to each section, and sections such as the
 * address return null when they have nothing to show.
 */
import { getIsOrderPpaEnabled } from '#/core/featureFlags/selectors';
import { useAppSelector } from '#/core/state/hooks';
import { OrderChannel } from '../../orderEnums';
import { OrderPurchaseAgreement } from '../documents/OrderPurchaseAgreement';
import { RenderDeliveryAddress } from './RenderDeliveryAddress';
import { RenderOrderItems } from './RenderOrderItems';
import { RenderShipmentTracking } from './RenderShipmentTracking';
import { RenderStoreContact } from './RenderStoreContact';
import type { SectionProps } from './Section';
import { RenderLocation, RenderRetroOriginalAmount } from './selvoSections';

/** What the receipts of both generations hold. Every section opens with the divider. */
export const ReceiptSections = ({
  hasIcons,
  ...section
}: SectionProps & { hasIcons?: boolean }) => {
  // Governs the documents alone, whatever the channel, so a MONEY order can have them too.
  const hasDocuments = useAppSelector(getIsOrderPpaEnabled);
  return (
    <>
      {section.order.channel === OrderChannel.MONEY ? (
        <>
          <RenderRetroOriginalAmount {...section} />
          <RenderLocation {...section} />
        </>
      ) : (
        <>
          <RenderOrderItems {...section} />
          <RenderDeliveryAddress {...section} />
          <RenderShipmentTracking {...section} />
        </>
      )}
      <RenderStoreContact {...section} hasIcons={hasIcons} />
      {hasDocuments ? (
        <OrderPurchaseAgreement orderId={section.order.id} divider={section.divider} />
      ) : null}
    </>
  );
};
