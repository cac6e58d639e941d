import { amplitudeClient } from '#/core/analytics/facade';
import { MembershipErrorImage } from '#/core/images/membership/error';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useBackButton } from '#/core/navigation/useBackButton';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMHtmlText } from '#/core/sharedComponents/text/LMHtmlText';
import { LMTitleText } from '#/core/sharedComponents/text/LMTitleText';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { createMembershipRequest } from '#/features/rewards/membership/actions';
import { getMembershipEligiblePlan } from '#/features/rewards/membership/selectors';
import { FullSheet } from '../components/FullSheet';
import { contextOf } from '../contexts';
import { leaveToShop } from '../leaveToShop';
import type { IDVContext, IDVErrorMessage } from '../types';

interface Props {
  errorMessage: IDVErrorMessage;
  idvContext: IDVContext;
}

export const IDVTryAgain = ({ errorMessage: { title, description, cta }, idvContext }: Props) => {
  const dispatch = useAppDispatch();
  const plan = useAppSelector(getMembershipEligiblePlan);
  useBackButton(leaveToShop);

  const tryAgain = () => {
    const { events, params } = contextOf(idvContext);
    amplitudeClient.logEvent(events.tryAgain);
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
