import { StepButton } from '#/core/sharedComponents/buttons/StepButton';
import { StepPage } from '#/core/sharedComponents/containers/StepPage';
import { useGoBack } from '#/core/sharedComponents/containers/useGoBack';
import { OutcomeMark } from '#/core/sharedComponents/panels/OutcomeMark';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';

interface Props {
  /** Present when the answer was taken. */
  success?: object;
}

const TAKEN = {
  outcome: 'done',
  titleId: 'orders.reportProblem.disputeSuccessTitle',
  bodyId: 'orders.reportProblem.disputeSuccessBody',
  buttonId: 'orders.reportProblem.okay',
} as const;

const FAILED = {
  outcome: 'failed',
  titleId: 'orders.reportProblem.disputeFailureTitle',
  bodyId: 'orders.reportProblem.disputeFailureBody',
  buttonId: 'orders.reportProblem.close',
} as const;

export const DisputeResult = ({ success }: Props) => {
  const goBack = useGoBack();
  const { outcome, titleId, bodyId, buttonId } = success ? TAKEN : FAILED;
  return (
    <StepPage
      picture={<OutcomeMark outcome={outcome} />}
      titleId={titleId}
      button={<StepButton I18nId={buttonId} onPress={goBack} />}
    >
      <LMText I18nId={bodyId} style={s.f5} />
    </StepPage>
  );
};
