/*
 * Shows a failed identity step and offers another go. The texts come in through errorMessage,
 * while idvContext decides which event is logged and where the button leads. The sheet's close
 * button and the back button both leave to the shop rather than return to the step that failed.
 */
import { amplitudeClient } from '../../analytics/facade';
import { MembershipErrorImage } from '../../images/membership/error';
import { createMembershipRequest } from '../../membership/actions';
import { getMembershipEligiblePlan } from '../../membership/selectors';
import { NavigationService } from '../../navigation/NavigationService';
import { useBackButton } from '../../navigation/useBackButton';
import { LMButton } from '../../sharedComponents/buttons/LMButton';
import { LMHtmlText } from '../../sharedComponents/text/LMHtmlText';
import { LMTitleText } from '../../sharedComponents/text/LMTitleText';
import { useAppDispatch, useAppSelector } from '../../state/hooks';
import { s } from '../../styles/tachyons';
import { FullSheet } from '../components/FullSheet';
import { contextOf } from '../contexts';
import { leaveToShop } from '../leaveToShop';
import type { IDVContext, IDVErrorMessage } from '../types';

interface Props {
  errorMessage: IDVErrorMessage;
  idvContext: IDVContext;
}

/**
 * The description is rendered as HTML; title and cta are shown as plain text.
 */
export const IDVTryAgain = ({ errorMessage: { title, description, cta }, idvContext }: Props) => {
  const dispatch = useAppDispatch();
  const plan = useAppSelector(getMembershipEligiblePlan);
  useBackButton(leaveToShop);

  const tryAgain = () => {
    const { events, params } = contextOf(idvContext);
    amplitudeClient.logEvent(events.tryAgain);
    // A membership whose plan asks for no identity step is requested again directly. A plan that
    // is not there also takes this path, as !undefined is true. With idv set on the plan, or in
    // another context, the user goes back to confirm the details.
    if (idvContext === 'MEMBERSHIP' && !plan?.requiredSignupSteps.idv) {
      dispatch(createMembershipRequest({}));
    } else {
      NavigationService.navigate('idvConfirmInfo', params);
    }
  };

  return (
    <FullSheet
      onClosePress={leaveToShop}
      button={
        <LMButton type="primary-dark" semiRounded buttonV2 testID="submitBtn" onPress={tryAgain}>
          {cta}
        </LMButton>
      }
    >
      <LMTitleText>{title}</LMTitleText>
      <LMHtmlText html={description} />
      <MembershipErrorImage style={[s.asc, s.mt4]} />
    </FullSheet>
  );
};
