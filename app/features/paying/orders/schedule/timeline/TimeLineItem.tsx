import { Pressable, View } from 'react-native';

import { I18n } from '#/core/i18n/I18n';
import { formatMoney } from '#/core/i18n/money';
import { ChevronIconThin } from '#/core/icons/ChevronIconThin';
import { NavigationService } from '#/core/navigation/NavigationService';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';
import { AnimatedView } from '#/platform/views/animatedView';
import type { Entering } from '#/platform/views/animatedView.types';
import { PaymentType } from '../../orderEnums';
import type { PaymentScheduleRecord } from '../../types';
import { listedAmountOf, placeInPlan } from '../figures';
import { Rail } from './Rail';
import { useTimeLineHelper } from './useTimeLineHelper';

interface Props {
  schedule?: PaymentScheduleRecord;
  paymentType: PaymentType;
  hasDownPayment: boolean;
  enterAnimation?: Entering;
  disableAnimation?: boolean;
}

const CHEVRON_SIZE = 13;
/** Kept where there is no chevron, so that the amounts line up. */
const chevronPlace = { width: CHEVRON_SIZE };

export const TimeLineItem = ({
  schedule,
  paymentType,
  hasDownPayment,
  enterAnimation = 'fadeInDownwards',
  disableAnimation = false,
}: Props) => {
  const { labels, isFinalPayment, getStatus, getDateLabel, getTextColor, getIcon } =
    useTimeLineHelper(I18n);
  if (!schedule) return null;

  const { isPaid, hasHistory, summary } = schedule;
  const isFinal = isFinalPayment(schedule);
  const status = getStatus(schedule);
  const date = getDateLabel(schedule);
  const colour = { color: getTextColor(schedule) };
  const sign = schedule.isRefunded && !schedule.isPending ? '+' : '';

  const getPlace = () => {
    if (isFinal) return labels.finalPayment;
    const { number, count } = placeInPlan(schedule, hasDownPayment);
    return number === 0 ? labels.downPayment : labels.XOFY(number, count);
  };
  const enhanceLabel = (label: string) => (status ? `${label} • ${status}` : label);

  const openSheet = () =>
    paymentType === PaymentType.PBI
      ? NavigationService.navigate('PBIPaymentScheduleDetails', { schedule })
      : NavigationService.navigate('PCLPaymentScheduleDetails', { schedule, hasDownPayment });

  const testID = `instalment-${schedule.installmentOrder}`;
  const content = (
    <>
      <Rail icon={getIcon(schedule)} leadsOn={!isFinal} isPaid={isPaid} />
      <View style={[s.flx_i, s.mr2, !isFinal && s.pb3]}>
        {date ? <LMText style={[s.f5, s.b, colour]}>{date}</LMText> : null}
        <LMText style={[s.f6, colour]}>{enhanceLabel(getPlace())}</LMText>
        {schedule.isOrderFeeExisting && summary.orderFee ? (
          <LMText style={s.f6} testID="orderFeeText">
            {labels.INC_ORDER_FEE(summary.orderFee)}
          </LMText>
        ) : null}
      </View>
      <View style={[s.flx_row, s.aic, s.asfs]}>
        <LMText
          style={[s.f5, s.b, colour]}
          testID={`instalmentAmount-${schedule.installmentOrder}`}
        >
          {sign + formatMoney(listedAmountOf(schedule))}
        </LMText>
        <View style={[s.ml2, chevronPlace]}>
          {hasHistory ? (
            <ChevronIconThin direction="down" size={CHEVRON_SIZE} strokeWidth={3} />
          ) : null}
        </View>
      </View>
    </>
  );
  return (
    <AnimatedView {...(!disableAnimation && { entering: enterAnimation, layout: 'spring' })}>
      {hasHistory ? (
        <Pressable
          accessibilityRole="button"
          onPress={openSheet}
          style={({ pressed }) => [s.flx_row, pressed && s.o_50]}
          testID={testID}
        >
          {content}
        </Pressable>
      ) : (
        <View accessible style={s.flx_row} testID={testID}>
          {content}
        </View>
      )}
    </AnimatedView>
  );
};
