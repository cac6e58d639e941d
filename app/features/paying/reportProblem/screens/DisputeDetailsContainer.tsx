import { View } from 'react-native';

import { dateFormatter } from '#/core/i18n/dateFormatter';
import { LMLoadingContainer } from '#/core/sharedComponents/containers/LMLoadingContainer';
import { StepPage } from '#/core/sharedComponents/containers/StepPage';
import { LMSeparator } from '#/core/sharedComponents/text/LMSeparator';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useIsLoading } from '#/core/state/loading/useIsLoading';
import { s } from '#/core/styles/tachyons';
import type { DisputeRecord } from '#/features/paying/orders/answers';
import { ACCEPT_DISPUTE_REQUEST } from '../actions';
import { DisputeButtons } from '../components/DisputeButtons';
import { DisputeComment } from '../components/DisputeComment';

interface Props {
  data: DisputeRecord;
  merchantName?: string;
}

const Fact = ({ labelId, value }: { labelId: string; value?: string }) => (
  <View style={[s.flx_row, s.mb2]}>
    <LMText I18nId={labelId} style={[s.f6, s.b, s.mr3]} />
    <LMText style={[s.flx_i, s.f6, s.tr]}>{value}</LMText>
  </View>
);

export const DisputeDetailsContainer = ({ data, merchantName = '' }: Props) => {
  const isAccepting = useIsLoading(ACCEPT_DISPUTE_REQUEST, true);
  if (isAccepting) return <LMLoadingContainer isLoading />;

  const isClosed = data.status === 'CLOSE';
  return (
    <StepPage
      titleId={isClosed ? 'orders.reportProblem.disputeClosed' : 'orders.reportProblem.dispute'}
      button={<DisputeButtons {...data} />}
    >
      <Fact labelId="orders.reportProblem.status" value={data.consumerDisplayState} />
      <Fact
        labelId="orders.reportProblem.dateReported"
        value={dateFormatter.formatWithI18n(data.createdAt, dateFormatter.FORMAT_TYPE.NUMERIC)}
      />
      <Fact labelId="orders.reportProblem.description" value={data.subject} />
      <LMSeparator style={[s.mt2, s.mb3]} />
      <LMText
        I18nId="orders.reportProblem.reportDetails"
        accessibilityRole="header"
        style={[s.f4, s.b, s.mb3]}
      />
      {data.comments?.map(comment => (
        <DisputeComment
          key={comment.id}
          comment={comment}
          attachments={data.attachments}
          merchantName={merchantName}
        />
      ))}
    </StepPage>
  );
};
