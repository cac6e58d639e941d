import { StepPage } from '#/core/sharedComponents/containers/StepPage';
import * as types from '../actions';
import { ReasonRows } from '../components/ReasonRows';
import type { ReportStepProps } from '../types';

export const NonReceiptReason = ({ order }: ReportStepProps) => (
  <StepPage titleId="orders.reportProblem.tellUsWhy2">
    <ReasonRows
      order={order}
      reasons={[
        [types.NON_RECEIPT_REASON_1, 'orders.reportProblem.nonReceiptReason1'],
        [types.NON_RECEIPT_REASON_2, 'orders.reportProblem.nonReceiptReason2'],
        [types.NON_RECEIPT_REASON_3, 'orders.reportProblem.nonReceiptReason3'],
        [types.NON_RECEIPT_REASON_4, 'orders.reportProblem.nonReceiptReason4'],
      ]}
    />
  </StepPage>
);
