import { dateFormatter } from '#/core/i18n/dateFormatter';
import { t } from '#/core/i18n/I18n';
import { s } from '#/core/styles/tachyons';
import type { OrderRecord } from '../../types';
import { ChoiceHeading } from '../components/ChoiceHeading';
import { OptionBox } from '../components/OptionBox';
import { OptionRow } from '../components/OptionRow';
import { PaymentOptions } from './PaymentOptions';
import { useConsumerLendingHelpers } from './useConsumerLendingHelpers';

interface Props {
  title: string;
  description?: string;
  order: OrderRecord | undefined;
  checkedInstallment: PaymentOptions;
  setCheckedInstallment: (option: PaymentOptions) => void;
  moneyAmountInString: (option: PaymentOptions) => string;
}

/** The next instalment, or the whole balance. */
export const InstallmentConsumerLending = ({
  title,
  description,
  order,
  checkedInstallment,
  setCheckedInstallment,
  moneyAmountInString,
}: Props) => {
  const { dueDate, overdue } = useConsumerLendingHelpers(order).nextDueInstalment ?? {};
  const choice = (option: PaymentOptions) => ({
    amount: moneyAmountInString(option),
    selected: option === checkedInstallment,
    onPress: () => setCheckedInstallment(option),
    testID: option,
  });

  return (
    <>
      <ChoiceHeading title={title} description={description} />
      <OptionBox accessibilityRole="radiogroup">
        <OptionRow
          {...choice(PaymentOptions.nextPayment)}
          label={
            overdue
              ? t('orders.consumerLending.payments.overdueInstallment')
              : t('orders.consumerLending.payments.nextInstallment')
          }
          detail={
            dueDate
              ? t('orders.consumerLending.payments.due', {
                  date: dateFormatter.formatAsDate(dueDate),
                })
              : ''
          }
          alertStyle={overdue && s.accessoryFire}
          amountNote={overdue ? t('orders.paymentSchedule.overdue') : undefined}
        />
        <OptionRow
          {...choice(PaymentOptions.remainingBalance)}
          label={t('orders.consumerLending.payments.remainingBalance')}
          detail={t('orders.consumerLending.payments.saveOnInterest')}
        />
      </OptionBox>
    </>
  );
};
