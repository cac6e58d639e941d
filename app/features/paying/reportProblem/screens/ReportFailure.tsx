import { t } from '#/core/i18n/I18n';
import { StepButton } from '#/core/sharedComponents/buttons/StepButton';
import { StepPage } from '#/core/sharedComponents/containers/StepPage';
import { OutcomeMark } from '#/core/sharedComponents/panels/OutcomeMark';
import { InlineLink } from '#/core/sharedComponents/text/InlineLink';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppDispatch } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { useReturnToOrder } from '#/features/paying/orders/detail/useReturnToOrder';
import type { OrderId } from '#/features/paying/orders/types';
import { showHelpCenter } from '#/features/service/helpCentre/actions';

interface Props {
  orderId: OrderId;
  errorCode?: string | number;
}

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
