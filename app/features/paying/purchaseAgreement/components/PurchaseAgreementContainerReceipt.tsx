import { View } from 'react-native';

import { t } from '#/core/i18n/I18n';
import { formatMoney } from '#/core/i18n/money';
import { LineSeparator } from '#/core/sharedComponents/rows/LineSeparator';
import { listFromPositions } from '#/core/state/positionMap';
import { s } from '#/core/styles/tachyons';
import { AddressLines } from '#/features/paying/orders/detail/receipt/AddressLines';
import { ContactLines } from '#/features/paying/orders/detail/receipt/ContactLines';
import {
  ItemRow,
  ItemsHeader,
  subtotalLabel,
} from '#/features/paying/orders/detail/receipt/ItemRow';
import { frameDivider, ReceiptFrame } from '#/features/paying/orders/detail/receipt/ReceiptFrame';
import { Section } from '#/features/paying/orders/detail/receipt/Section';
import type { PurchaseAgreementRecord } from '../types';

interface Props {
  purchaseAgreement: PurchaseAgreementRecord;
}

const Items = ({ purchaseAgreement: { details, amount, amountRemaining } }: Props) => {
  const items = listFromPositions(details?.items);
  return (
    <Section divider={frameDivider}>
      <ItemsHeader />
      {items.map(({ name, quantity, deposit }, position) => (
        <ItemRow
          key={position}
          label={deposit ? `${name} (${t('purchaseAgreement.depositItemLabel')})` : name}
          value={quantity}
        />
      ))}
      <View style={[s.mt2, s.mb3]}>
        <LineSeparator />
      </View>
      <ItemRow label={subtotalLabel(items)} value={amount && formatMoney(amount)} />
      <ItemRow
        label={t('orders.orderDetails.totalAmountPayable')}
        value={amountRemaining && formatMoney(amountRemaining)}
        style={s.b}
      />
    </Section>
  );
};

export const PurchaseAgreementContainerReceipt = ({ purchaseAgreement }: Props) => {
  const { details, merchant } = purchaseAgreement;
  return (
    <ReceiptFrame>
      {details?.items ? <Items purchaseAgreement={purchaseAgreement} /> : null}
      {details?.shippingAddress ? (
        <Section divider={frameDivider} titleId="orders.orderDetails.deliveryAddress">
          <AddressLines {...details.shippingAddress} />
        </Section>
      ) : null}
      <Section divider={frameDivider} titleId="orders.orderDetails.storeContactDetails">
        <ContactLines
          email={merchant?.contactEmail}
          contactNumber={merchant?.contactNumber}
          contactUrl={merchant?.detailsUrl}
        />
      </Section>
    </ReceiptFrame>
  );
};
