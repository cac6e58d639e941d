import { useState } from 'react';
import { View } from 'react-native';

import { useViewEvent } from '#/core/analytics/useViewEvent';
import { t } from '#/core/i18n/I18n';
import { StepButton } from '#/core/sharedComponents/buttons/StepButton';
import { StepPage } from '#/core/sharedComponents/containers/StepPage';
import { LMValidatedDateInput } from '#/core/sharedComponents/dates/LMValidatedDateInput';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { useIsLoading } from '#/core/state/loading/useIsLoading';
import { s } from '#/core/styles/tachyons';
import { getCountryCode } from '#/features/account/consumer/selectors';
import { FINALISE_ORDER_RETURN_REQUEST, finaliseOrderReturn } from '../actions';
import { AnimatedPicker, type Choice } from '../components/AnimatedPicker';
import { OrderFacts } from '../components/OrderFacts';
import { RETURN_REASONS, type ReturnReason } from '../constants';
import { isOutOfRange, toReturnDate } from '../returnDate';
import type { ReturnStepProps } from '../types';

const SENT_ANSWERS = [
  { value: true, labelId: 'orders.return.label.yes' },
  { value: false, labelId: 'orders.return.label.notYet' },
];

const toChoices = <Value,>(options: readonly { value: Value; labelId: string }[]) =>
  options.map(({ value, labelId }, index) => ({ value, label: t(labelId), key: index + 1 }));

export const ReturnDetails = ({ order }: ReturnStepProps) => {
  useViewEvent('Viewed Order return by mail details - V2');
  const dispatch = useAppDispatch();
  const isMonthFirst = ['US', 'CA'].includes(useAppSelector(getCountryCode));
  // Another order's return may still be on its way.
  const [hasSubmitted, setHasSubmitted] = useState(false);
  const isSending = useIsLoading(FINALISE_ORDER_RETURN_REQUEST) && hasSubmitted;
  const [sent, setSent] = useState<Choice<boolean>>();
  const [date, setDate] = useState<string | null>(null);
  const [reason, setReason] = useState<Choice<ReturnReason>>();
  const isDateWrong = isOutOfRange(date, order.orderDate);

  const answerSent = (answer: Choice<boolean>) => {
    setSent(answer);
    if (!answer.value) setDate(null);
  };
  const submit = () => {
    if (!sent || !reason) return;
    const orderId = String(order.id ?? '');
    setHasSubmitted(true);
    dispatch(finaliseOrderReturn(orderId, sent.value, toReturnDate(date), reason.value));
  };

  return (
    <StepPage
      titleId="orders.return.returnDetails.title"
      button={
        <StepButton
          I18nId="orders.return.returnDetails.cta"
          disabled={!sent || !reason || isDateWrong}
          loading={isSending}
          onPress={submit}
        />
      }
    >
      <OrderFacts order={order} isMonthFirst={isMonthFirst} />
      <AnimatedPicker
        items={toChoices(SENT_ANSWERS)}
        selected={sent}
        placeholder={t('orders.return.returnDetails.itemsSentPlaceholder')}
        onSelected={answerSent}
      />
      {sent?.value === false ? (
        <View style={[s.mt3, s.pa3, s.br3, s.bg_gray96]}>
          <LMText I18nId="orders.return.returnDetails.itemsSentInfo" style={s.f6} />
        </View>
      ) : null}
      {sent?.value ? (
        <View style={s.mt3}>
          <LMText I18nId="orders.return.returnDetails.itemsSentLabel" style={[s.f6, s.gray40]} />
          <LMValidatedDateInput
            accessibilityLabel={t('orders.return.returnDetails.itemsSentLabel')}
            testID="returnDate"
            isMonthFirst={isMonthFirst}
            value={date}
            onChange={setDate}
            onComplete={() => {}}
            // An iPhone's number pad covers the button, and has no other key that closes it.
            returnKeyType="done"
            error={isDateWrong ? t('orders.return.returnDetails.itemsSentError') : undefined}
          />
        </View>
      ) : null}
      <AnimatedPicker
        items={toChoices<ReturnReason>(RETURN_REASONS)}
        selected={reason}
        placeholder={t('orders.return.returnDetails.returnReasonPlaceholder')}
        onSelected={setReason}
      />
    </StepPage>
  );
};
