import { StepPage } from '#/core/sharedComponents/containers/StepPage';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';
import { MERCHANT_CANCELLED, OUT_OF_STOCK } from '../actions';
import { ReasonRows } from '../components/ReasonRows';
import type { ReportStepProps } from '../types';

/** For orders paid with a single-use card. */
export const SelectReason = ({ order }: ReportStepProps) => (
  <StepPage titleId="orders.reportProblem.tellUsWhy">
    <LMText I18nId="orders.reportProblem.tellUsWhyBody" style={[s.f5, s.mb4]} />
    <ReasonRows
      order={order}
      reasons={[
        [OUT_OF_STOCK, 'orders.reportProblem.outOfStock'],
        [MERCHANT_CANCELLED, 'orders.reportProblem.merchantCancelled'],
      ]}
    />
  </StepPage>
);
