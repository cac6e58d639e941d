/*
 * Shows one instalment of a monthly plan as up to two totals, paid and refunded, inside the shared
 * frame. The amounts come from the schedule's summary; the events only supply the date and the
 * payment method shown with each total.
 */
import { View } from 'react-native';

import { I18n } from '#/core/i18n/I18n';
import { formatMoney } from '#/core/i18n/money';
import { LMAccordion } from '#/core/sharedComponents/cards/LMAccordion';
import { LMBottomSheetDynamicV2 } from '#/core/sharedComponents/sheets/LMBottomSheetDynamicV2';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { listFromPositions } from '#/core/state/positionMap';
import { s } from '#/core/styles/tachyons';
import {
  isInstalmentRefundEvent,
  isPaymentSchedulePaymentEventType,
} from '../../paymentScheduleEventTypes';
import type { PaymentScheduleEvent, PaymentScheduleRecord } from '../../types';
import { formatDay } from '../figures';
import { useTimeLineHelper } from '../timeline/useTimeLineHelper';
import { EventMethod } from './EventMethod';
import { InstalmentFrame } from './InstalmentFrame';

interface TotalProps {
  getTitle: (date: string) => string;
  amount: string;
  /** The first of those that make up the total. */
  event?: PaymentScheduleEvent;
}

/**
 * Stands in when a total has no matching event, or its event no method. It has no truncatedNumber,
 * so EventMethod prints the name.
 */
const UNKNOWN_CARD = { brand: 'VISA', name: '•••• ' };

/**
 * The date goes into the title through getTitle, which gives a text such as "Total paid: Mon, Mar
 * 02".
 */
const Total = ({ getTitle, amount, event }: TotalProps) => (
  <View accessible style={[s.pt2, s.pb3]}>
    <View style={s.flx_row}>
      <LMText style={[s.f6, s.b, s.flx_i, s.mr2]}>{getTitle(formatDay(event?.created))}</LMText>
      <LMText style={[s.f6, s.b]}>{amount}</LMText>
    </View>
    <EventMethod method={event?.paymentMethod ?? UNKNOWN_CARD} />
  </View>
);

interface Props {
  schedule: PaymentScheduleRecord;
  hasDownPayment?: boolean;
}

/**
 * When several events make up a total, the first one found stands for all. With 10 paid by Apple
 * Pay on March 2 and 15 by card on March 3, the sheet shows one total of $25.00 with the first
 * date and Apple Pay. A total of zero is left out, and the note on interest appears only together
 * with a refund.
 */
export const PCLPaymentScheduleDetails = ({ schedule, hasDownPayment }: Props) => {
  const { labels } = useTimeLineHelper(I18n, true);
  const { paid, refundedInstallment: refunded } = schedule.summary;
  // The events are turned into an array here because find needs one.
  const events = listFromPositions(schedule.events);
  return (
    <LMBottomSheetDynamicV2>
      <InstalmentFrame schedule={schedule} hasDownPayment={hasDownPayment}>
        {paid?.amount > 0 ? (
          <Total
            getTitle={labels.totalPaid}
            amount={formatMoney(paid)}
            event={events.find(({ type }) => isPaymentSchedulePaymentEventType(type))}
          />
        ) : null}
        {refunded && refunded.amount > 0 ? (
          <>
            <Total
              getTitle={labels.totalRefunded}
              amount={`+${formatMoney(refunded)}`}
              event={events.find(({ type }) => isInstalmentRefundEvent(type))}
            />
            <LMAccordion>
              <LMAccordion.Section
                title={labels.paidInterestWarning}
                titleStyle={[s.f7, s.gray40]}
                titleContainerStyle={[s.pv2, s.mt0]}
                separator={false}
              >
                <LMText style={[s.f7, s.gray40]}>{labels.interestDescription}</LMText>
              </LMAccordion.Section>
            </LMAccordion>
          </>
        ) : null}
      </InstalmentFrame>
    </LMBottomSheetDynamicV2>
  );
};
