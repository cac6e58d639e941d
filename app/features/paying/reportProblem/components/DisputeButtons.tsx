/*
 * Offers what can still be done about a dispute, judged by its status first and its intent second.
 * Accepting and cancelling dispatch their request from here with the dispute's id, each through
 * useActOnce. Rejecting sends nothing yet: it opens the screen that asks for the reason and hands
 * it the id.
 */
import { NavigationService } from '#/core/navigation/NavigationService';
import { StepButton } from '#/core/sharedComponents/buttons/StepButton';
import { useActOnce } from '#/core/sharedComponents/buttons/useActOnce';
import { useGoBack } from '#/core/sharedComponents/containers/useGoBack';
import { useAppDispatch } from '#/core/state/hooks';
import { useIsLoading } from '#/core/state/loading/useIsLoading';
import { s } from '#/core/styles/tachyons';
import type { DisputeRecord } from '#/features/paying/orders/answers';
import { ACCEPT_DISPUTE_REQUEST, CANCEL_DISPUTE_REQUEST } from '../actions';

export const DisputeButtons = ({ id, status, intent }: DisputeRecord) => {
  const dispatch = useAppDispatch();
  const goBack = useGoBack();
  // A second request would be refused, and its refusal told as the outcome of the first.
  const [accept] = useActOnce(() => dispatch({ type: ACCEPT_DISPUTE_REQUEST, id }));
  const [cancel, isCancelling] = useActOnce(
    () => dispatch({ type: CANCEL_DISPUTE_REQUEST, id }),
    // These buttons are only drawn once the screen has settled.
    useIsLoading(CANCEL_DISPUTE_REQUEST, true),
  );

  // This must stay before the look at the intent: a closed dispute can still carry
  // PENDING_CONSUMER_RESPONSE, and would otherwise offer Accept and Reject.
  if (status === 'CLOSE')
    return <StepButton I18nId="orders.reportProblem.close" onPress={goBack} />;
  if (intent === 'PENDING_CONSUMER_RESPONSE') {
    return (
      <>
        <StepButton I18nId="orders.reportProblem.accept" onPress={accept} style={s.mb2} />
        <StepButton
          type="transparent-dark"
          I18nId="orders.reportProblem.reject"
          onPress={() => NavigationService.navigate('rejectReason', { id })}
        />
      </>
    );
  }
  // Any other intent ends here, null included.
  return (
    <StepButton
      type="transparent-dark"
      I18nId="orders.reportProblem.cancelDispute"
      loading={isCancelling}
      onPress={cancel}
    />
  );
};
