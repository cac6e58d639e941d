import { View } from 'react-native';

import { LMText } from '#/core/sharedComponents/text/LMText';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';
import { Amount } from '../header/Amount';
import { MerchantHeading } from '../header/MerchantHeading';
import type { HeaderProps } from '../header/types';
import { PaymentProgressBar } from './PaymentProgressBar';

export const OrderDetailsHeader = (props: HeaderProps & { orderDate: string }) => (
  <View style={[s.mh3, s.mb2]}>
    <MerchantHeading {...props}>
      {props.orderDate ? <LMText style={[s.f6, s.gray40]}>{props.orderDate}</LMText> : null}
    </MerchantHeading>
    <View style={[s.flx_row, s.mt4]}>
      <View style={s.flx_i}>
        <Amount text={props.orderAmount} style={s.gray60} />
        <LMText I18nId="orders.orderDetails.amountToPay" style={[s.f5, s.b, s.gray60]} />
      </View>
      <View style={s.flx_i}>
        <Amount text={props.orderSummaryOwed} style={s.tr} testID="orderAmountOwed" />
        <LMText I18nId="orders.orderDetails.remaining" style={[s.f5, s.b, s.tr]} />
      </View>
    </View>
    {props.amountWithExchangeRate ? (
      <LMText style={[s.f5, s.b, s.gray60]}>{props.amountWithExchangeRate}</LMText>
    ) : null}
    <View style={s.mt3}>
      <PaymentProgressBar
        paymentsMade={props.paymentsMadeCount}
        requiredPayments={props.requiredPayments}
        orderPaid={props.orderPaid}
        progressUnderlayColor={palette.accessory3}
        progressBarColor={palette.secondary}
      />
    </View>
  </View>
);
