import { View } from 'react-native';

import { dateFormatter } from '#/core/i18n/dateFormatter';
import { t } from '#/core/i18n/I18n';
import { formatMoney } from '#/core/i18n/money';
import { LMCheckbox } from '#/core/sharedComponents/pickers/LMCheckbox';
import { LMErrorText } from '#/core/sharedComponents/text/LMErrorText';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';
import { OrderChannel } from '../../orderEnums';
import type { OrderRecord, PaymentScheduleRecord } from '../../types';
import { ChoiceHeading, type ChoiceHeadingProps } from '../components/ChoiceHeading';
import { OptionBox } from '../components/OptionBox';
import { lateFeeText } from './chosenTotal';

interface Props extends ChoiceHeadingProps {
  order: OrderRecord;
  countryCode: string;
  unpaidPaymentSchedules: PaymentScheduleRecord[];
  /** One for each instalment. */
  ticks: boolean[];
  onToggle: (position: number) => void;
  hasInstallmentError: boolean;
}

const overdueText = (instalment: PaymentScheduleRecord) => {
  const amount = lateFeeText(instalment);
  return amount
    ? t('orders.paymentSchedule.overdueIncFee', { amount })
    : t('orders.paymentSchedule.overdue');
};

const InstalmentWords = ({
  label,
  instalment,
}: {
  label: string;
  instalment: PaymentScheduleRecord;
}) => {
  const small = [s.f7, s.mt1, instalment.overdue ? s.accessory5 : s.gray40];
  return (
    <View style={s.pl2}>
      <View style={[s.flx_row, s.jcsb]}>
        <LMText semibold style={[s.flx_i, s.f5, s.mr2]}>
          {label}
        </LMText>
        <LMText semibold style={s.f5}>
          {formatMoney(instalment.summary.payable)}
        </LMText>
      </View>
      <View style={[s.flx_row, s.jcsb]}>
        <LMText style={[small, s.mr2]}>{dateFormatter.formatAsDate(instalment.dueDate)}</LMText>
        {instalment.overdue ? (
          <LMText style={[small, s.flx_i, s.tr]}>{overdueText(instalment)}</LMText>
        ) : null}
      </View>
    </View>
  );
};

/** The instalments, each with a box to tick. */
export const InstallmentPaymentV1 = ({
  order,
  countryCode,
  unpaidPaymentSchedules,
  ticks,
  onToggle,
  hasInstallmentError,
  ...heading
}: Props) => {
  const hasDownPayment = countryCode === 'US' && order.channel === OrderChannel.IN_STORE_CARD;
  const labelOf = ({ installmentOrder }: PaymentScheduleRecord) =>
    hasDownPayment && installmentOrder === 1
      ? t('orders.installmentPayment.downPayment')
      : dateFormatter.installmentDateTitleText(installmentOrder, false, false);

  return (
    <>
      <ChoiceHeading {...heading} />
      <OptionBox>
        {unpaidPaymentSchedules.map((instalment, position) => (
          <LMCheckbox
            key={instalment.id}
            selected={ticks[position]}
            onPress={() => onToggle(position)}
            checkboxBorderWidth={1}
            checkboxBorderColor={palette.gray40}
            checkboxSelectedBorderColor={palette.black}
            checkboxSelectedColor={palette.black}
            containerStyle={s.pa3}
          >
            <InstalmentWords label={labelOf(instalment)} instalment={instalment} />
          </LMCheckbox>
        ))}
      </OptionBox>
      {hasInstallmentError ? (
        <LMErrorText style={[s.f6, s.mt3]}>
          {t('orders.installmentPayment.invalidInstallmentSelection')}
        </LMErrorText>
      ) : null}
    </>
  );
};
