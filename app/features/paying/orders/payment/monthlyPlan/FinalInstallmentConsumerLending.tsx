import { t } from '#/core/i18n/I18n';
import { LMMessage } from '#/core/sharedComponents/panels/LMMessage';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { LMTitleText } from '#/core/sharedComponents/text/LMTitleText';
import { s } from '#/core/styles/tachyons';
import type { OrderRecord } from '../../types';
import { PaymentOptions } from './PaymentOptions';

interface Props {
  order: OrderRecord | undefined;
  moneyAmountInString: (option: PaymentOptions) => string;
}

/** With one instalment left, there is only the balance to pay. */
export const FinalInstallmentConsumerLending = ({ order, moneyAmountInString }: Props) => (
  <>
    <LMTitleText I18nId="orders.consumerLending.payments.makeAPayment" />
    <LMText
      I18nId="orders.consumerLending.payments.finalPaymentDescription"
      interpolationValues={{
        money: moneyAmountInString(PaymentOptions.remainingBalance),
        merchantName: order?.merchantInfo.name ?? '',
      }}
      style={[s.f5, s.mt3]}
    />
    <LMMessage
      icon
      message={t('orders.consumerLending.payments.finalPaymentNotice')}
      style={s.mt4}
    />
  </>
);
