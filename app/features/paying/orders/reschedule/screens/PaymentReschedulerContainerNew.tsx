import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';

import { amplitudeClient } from '#/core/analytics/facade';
import { dateFormatter } from '#/core/i18n/dateFormatter';
import { NavigationService } from '#/core/navigation/NavigationService';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { useActOnce } from '#/core/sharedComponents/buttons/useActOnce';
import { StepPage } from '#/core/sharedComponents/containers/StepPage';
import { InlineLink } from '#/core/sharedComponents/text/InlineLink';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { doPaymentRescheduleRequest } from '../../actions';
import { getIsPosting } from '../../selectors';
import type { PaymentScheduleRecord } from '../../types';
import { CheckChangePaymentAvailability } from '../components/CheckChangePaymentAvailability';
import { DateField } from '../components/DateField';
import { LoyaltyChangePaymentDateSection } from '../components/LoyaltyChangePaymentDateSection';

interface Props {
  /** Earliest first, and never empty. */
  paymentDateOptions: Date[];
  nextPayment: PaymentScheduleRecord;
  backTitle?: string;
}

const openQuestions = () => NavigationService.navigate('paymentReschedulingHelpWebView');

const DateChoice = ({ paymentDateOptions, nextPayment, backTitle }: Props) => {
  const dispatch = useAppDispatch();
  const isPosting = useAppSelector(getIsPosting);
  const [currentDate, setCurrentDate] = useState(paymentDateOptions[0]);

  // Posting ends with the answer, but the screen stays until the order has been loaded again.
  const [hasSent, setHasSent] = useState(false);
  useFocusEffect(useCallback(() => setHasSent(false), []));
  const [confirm, isBusy] = useActOnce(() => {
    setHasSent(true);
    const day = dateFormatter.formatAs(currentDate, 'YYYY-MM-DD');
    dispatch(doPaymentRescheduleRequest(nextPayment.id, day));
  }, isPosting || hasSent);

  const choose = (date: Date) => {
    setCurrentDate(date);
    amplitudeClient.logEvent('Order - Select date - V2');
  };

  return (
    <StepPage
      titleId="orders.paymentRescheduleContainer.changeNext"
      button={
        <LMButton
          semiRounded
          buttonV2
          I18nId={
            isBusy
              ? 'orders.paymentRescheduleContainer.pleaseWait'
              : 'orders.paymentRescheduleContainer.confirmDate'
          }
          disabled={isBusy}
          onPress={confirm}
        />
      }
    >
      <LMText I18nId="orders.paymentRescheduleContainer.moreTime" style={s.f5}>
        <InlineLink
          I18nId="orders.paymentRescheduleContainer.seeFaqs"
          onPress={isBusy ? undefined : openQuestions}
        />
        .
      </LMText>
      <LoyaltyChangePaymentDateSection position="enrolled" />
      <DateField dates={paymentDateOptions} chosen={currentDate} onChoose={choose} />
      <LoyaltyChangePaymentDateSection position="non-enrolled" />
      <CheckChangePaymentAvailability nextPayment={nextPayment} backTitle={backTitle} />
    </StepPage>
  );
};

/** The open screen is reused for another instalment, which must not inherit the chosen date. */
export const PaymentReschedulerContainerNew = (props: Props) => (
  <DateChoice key={props.nextPayment.id} {...props} />
);
