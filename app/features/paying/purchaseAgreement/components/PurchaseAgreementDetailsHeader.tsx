import { View } from 'react-native';

import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';
import { Amount } from '#/features/paying/orders/detail/header/Amount';
import { AgreementHeading } from './AgreementHeading';

interface Props {
  merchantId?: string | number;
  merchantName?: string;
  purchaseAgreementDate?: string;
  purchaseAgreementAmount?: string;
  orderSummaryOwed?: string;
}

export const PurchaseAgreementDetailsHeader = ({
  purchaseAgreementDate,
  purchaseAgreementAmount,
  orderSummaryOwed,
  ...merchant
}: Props) => (
  <View style={[s.mh3, s.mt2]}>
    <AgreementHeading {...merchant}>
      {purchaseAgreementDate ? (
        <LMText style={[s.f6, s.gray40]}>{purchaseAgreementDate}</LMText>
      ) : null}
    </AgreementHeading>
    <View style={[s.flx_row, s.mt4]}>
      <View style={s.flx_i}>
        <Amount text={purchaseAgreementAmount} style={s.gray60} />
        <LMText I18nId="orders.orderDetails.amountToPay" style={[s.f5, s.b, s.gray60]} />
      </View>
      <View style={s.flx_i}>
        <Amount text={orderSummaryOwed} style={s.tr} />
        <LMText I18nId="orders.orderDetails.remaining" style={[s.f5, s.b, s.tr]} />
      </View>
    </View>
  </View>
);
