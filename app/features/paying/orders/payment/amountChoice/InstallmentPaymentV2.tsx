import { dateFormatter } from '#/core/i18n/dateFormatter';
import { t } from '#/core/i18n/I18n';
import { formatMoney } from '#/core/i18n/money';
import { s } from '#/core/styles/tachyons';
import type { PaymentScheduleRecord } from '../../types';
import { ChoiceHeading, type ChoiceHeadingProps } from '../components/ChoiceHeading';
import { OptionBox } from '../components/OptionBox';
import { OptionRow } from '../components/OptionRow';
import { lateFeeText, totalOf } from './chosenTotal';
import { isDueToday } from './dueDay';

export type AmountOption = 'nextPayment' | 'totalLeft' | 'customAmount';

interface Props extends ChoiceHeadingProps {
  unpaidPaymentSchedules: PaymentScheduleRecord[];
  option: AmountOption;
  onOptionChosen: (option: AmountOption) => void;
}

const whenDue = (instalment: PaymentScheduleRecord) => {
  if (instalment.overdue) return t('orders.installmentPayment.overdue');
  if (isDueToday(instalment)) return t('orders.installmentPayment.dueToday');
  return dateFormatter.formatWithI18n(
    instalment.dueDate,
    dateFormatter.FORMAT_TYPE.DAY_OF_WEEK_AND_SHORT,
  );
};

/** "2 of 4 • Due today" */
const countAndDate = (instalment: PaymentScheduleRecord) => {
  const { installmentOrder: current, installmentsCount: total } = instalment;
  const count = t('orders.installmentPayment.paymentCount', { current, total });
  return [count, whenDue(instalment)].filter(Boolean).join(' • ');
};

const describeNext = (next: PaymentScheduleRecord, isOnlyOne: boolean) => {
  const fee = lateFeeText(next);
  return {
    label: isOnlyOne
      ? t('orders.installmentPayment.totalLeft')
      : t('orders.installmentPayment.nextPayment'),
    detail:
      isOnlyOne && !next.overdue && !isDueToday(next)
        ? t('orders.installmentPayment.payOff')
        : countAndDate(next),
    note: fee && t('orders.installmentPayment.includeFee', { amount: fee }),
    amount: formatMoney(next.summary.payable),
    alertStyle: next.overdue && s.accessory5,
  };
};

/** The next instalment, all that is left, or an amount of one's own. */
export const InstallmentPaymentV2 = ({
  unpaidPaymentSchedules: instalments,
  option,
  onOptionChosen,
  ...heading
}: Props) => {
  const [first] = instalments;
  const choice = (offered: AmountOption) => ({
    selected: offered === option,
    onPress: () => onOptionChosen(offered),
    testID: offered,
  });

  return (
    <>
      <ChoiceHeading {...heading} />
      <OptionBox accessibilityRole="radiogroup">
        {first ? (
          <OptionRow
            {...choice('nextPayment')}
            {...describeNext(first, instalments.length === 1)}
          />
        ) : null}
        {instalments.length > 1 ? (
          <OptionRow
            {...choice('totalLeft')}
            label={t('orders.installmentPayment.totalLeft')}
            detail={t('orders.installmentPayment.payOff')}
            amount={formatMoney({ ...first.summary.payable, amount: totalOf(instalments) })}
          />
        ) : null}
        <OptionRow
          {...choice('customAmount')}
          label={t('orders.installmentPayment.customAmount')}
          detail={t('orders.installmentPayment.enterDifferentAmount')}
        />
      </OptionBox>
    </>
  );
};
