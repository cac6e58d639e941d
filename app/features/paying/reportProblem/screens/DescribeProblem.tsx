import { useState } from 'react';

import { amplitudeClient } from '#/core/analytics/facade';
import { useActOnce } from '#/core/sharedComponents/buttons/useActOnce';
import { StepPage } from '#/core/sharedComponents/containers/StepPage';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { useIsLoading } from '#/core/state/loading/useIsLoading';
import { s } from '#/core/styles/tachyons';
import { DESCRIBE_PROBLEM_TEXT, REPORT_PROBLEM_REQUEST } from '../actions';
import { CommentField } from '../components/CommentField';
import { FootWithPrivacy } from '../components/FootWithPrivacy';
import { getReason } from '../selectors';
import type { ReportStepProps } from '../types';

const MAX_LENGTH = 500;

export const DescribeProblem = ({ order }: ReportStepProps) => {
  const dispatch = useAppDispatch();
  const reason = useAppSelector(getReason);
  const [text, setText] = useState('');

  const type = (data: string) => {
    setText(data);
    dispatch({ type: DESCRIBE_PROBLEM_TEXT, data });
  };
  const [submit, isSending] = useActOnce(
    () => {
      dispatch({ type: REPORT_PROBLEM_REQUEST, orderId: order.id });
      amplitudeClient.logEvent(
        reason === 'PRODUCT_NOT_RECEIVED'
          ? 'Order - Report Problem PRODUCT_NOT_RECEIVED submit'
          : 'Order - Report Problem SINGLE_USE_CARD submit',
      );
    },
    useIsLoading(REPORT_PROBLEM_REQUEST, true),
  );

  return (
    <StepPage
      titleId="orders.reportProblem.describe"
      button={
        <FootWithPrivacy
          I18nId="orders.reportProblem.submit"
          disabled={!text.trim()}
          loading={isSending}
          onPress={submit}
        />
      }
    >
      <LMText I18nId="orders.reportProblem.describeHint" style={s.f5} />
      <CommentField height={250} maxLength={MAX_LENGTH} value={text} onChangeText={type} />
    </StepPage>
  );
};
