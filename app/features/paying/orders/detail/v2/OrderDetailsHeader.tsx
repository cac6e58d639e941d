import { View } from 'react-native';

import { t } from '#/core/i18n/I18n';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';
import { Amount } from '../header/Amount';
import { MerchantHeading } from '../header/MerchantHeading';
import type { HeaderProps } from '../header/types';
import { PaymentProgressBar } from './PaymentProgressBar';

interface Props extends HeaderProps {
  amountPaid?: string;
  paymentsNotFullPaidCount: number;
}

export const OrderDetailsHeader = (props: Props) => (
  <View style={[s.mh3, s.mb4]}>
    <MerchantHeading {...props}>
      {props.orderAmount ? <LMText style={[s.f5, s.b]}>{props.orderAmount}</LMText> : null}
    </MerchantHeading>
    <View style={[s.mt4, s.mb3]}>
      <PaymentProgressBar
        paymentsMade={props.paymentsMadeCount}
        requiredPayments={props.requiredPayments}
        orderPaid={props.orderPaid}
        progressUnderlayColor={palette.accessory3}
      />
    </View>
    <View style={[s.flx_row, s.jcsb]}>
      <View style={s.mr2}>
        <LMText I18nId="orders.orderDetails.paid" style={s.f6} />
        <Amount text={props.amountPaid} testID="orderAmountPaid" />
      </View>
      <View>
        <LMText style={[s.f6, s.tr]}>
          {props.paymentsNotFullPaidCount} {t('orders.orderDetails.remaining')}
        </LMText>
        <Amount text={props.orderSummaryOwed} style={s.tr} testID="orderAmountOwed" />
      </View>
    </View>
    {props.amountWithExchangeRate ? (
      <LMText style={[s.f5, s.b]}>{props.amountWithExchangeRate}</LMText>
    ) : null}
  </View>
);
