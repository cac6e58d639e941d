/*
 * Tells the consumer that a report failed, and why if the error code is a known one. A known code
 * gets its own text; otherwise a general hint appears with a link to the help centre. The button
 * returns to the order in both cases.
 */
import { showHelpCenter } from '../../helpCentre/actions';
import { t } from '../../i18n/I18n';
import { useReturnToOrder } from '../../orders/detail/useReturnToOrder';
import type { OrderId } from '../../orders/types';
import { StepButton } from '../../sharedComponents/buttons/StepButton';
import { StepPage } from '../../sharedComponents/containers/StepPage';
import { OutcomeMark } from '../../sharedComponents/panels/OutcomeMark';
import { InlineLink } from '../../sharedComponents/text/InlineLink';
import { LMText } from '../../sharedComponents/text/LMText';
import { useAppDispatch } from '../../state/hooks';
import { s } from '../../styles/tachyons';

interface Props {
  orderId: OrderId;
  errorCode?: string | number;
}

/**
 * The key type takes in undefined and numbers, so a code can be looked up without a check. Keys
 * match strictly: 'conflict' finds its text, while the number 409 or a missing code finds nothing
 * and leads to the general hint.
 */
const REFUSALS = new Map<Props['errorCode'], string>([
  ['conflict', 'orders.reportProblem.conflict'],
  ['too_many_requests', 'orders.reportProblem.tooManyRequests'],
]);

export const ReportFailure = ({ orderId, errorCode }: Props) => {
  const dispatch = useAppDispatch();
  const returnToOrder = useReturnToOrder(orderId);
  const refusalId = REFUSALS.get(errorCode);
  return (
    <StepPage
      picture={<OutcomeMark outcome="failed" />}
      titleId="orders.reportProblem.failure"
      button={<StepButton I18nId="orders.reportProblem.back" onPress={returnToOrder} />}
    >
      {refusalId ? (
        <LMText I18nId={refusalId} style={s.f5} />
      ) : (
        <LMText I18nId="orders.reportProblem.failureHint" style={s.f5}>
          <InlineLink
            I18nId="orders.reportProblem.failureHint2"
            onPress={() => dispatch(showHelpCenter())}
          />
          {t('orders.reportProblem.failureHint3')}
        </LMText>
      )}
    </StepPage>
  );
};
