import { amplitudeClient } from '#/core/analytics/facade';
import { t } from '#/core/i18n/I18n';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { palette } from '#/core/styles/palette';
import { getConsumerId } from '#/features/account/consumer/selectors';
import { goToGPCScreen } from '../../actions';
import { ChallengeProgressCard } from '../../quest/ChallengeProgressCard';
import type { GroupPointChallenge } from '../../types';
import { getGPCUserWasSuccessful, getPurchaseCount } from '../team';
import { getGPCHasEnded, getGPCRemainingTimeText } from '../time';
import { ChallengeLogo } from './ChallengeLogo';

interface Props {
  challenge: GroupPointChallenge;
  screenContext: string;
}

export const LoyaltyMyGPCCard = ({ challenge, screenContext }: Props) => {
  const dispatch = useAppDispatch();
  const consumerId = useAppSelector(getConsumerId);
  const { uuid, title, customLogo, endTime, purchaseGoal } = challenge;
  const purchaseCount = getPurchaseCount(challenge);
  const isWon = getGPCHasEnded(endTime) && getGPCUserWasSuccessful(consumerId, challenge);

  const open = () => {
    amplitudeClient.logEventWithProps('Loyalty - My Group Point Challenge Card - Pressed', {
      challengeId: uuid,
    });
    dispatch(goToGPCScreen(challenge, screenContext));
  };
  return (
    <ChallengeProgressCard
      leftChild={<ChallengeLogo customLogo={customLogo} />}
      title={title}
      subtitle={
        isWon
          ? `${t('loyaltyV2.gpc.challengeCompleted')} 🎉`
          : t('loyaltyV2.gpc.purchasesMade', { purchaseCount, purchaseGoal })
      }
      timeLeft={getGPCRemainingTimeText(endTime)}
      barColor={palette.primary}
      total={purchaseGoal}
      progress={Math.min(purchaseCount, purchaseGoal)}
      onPress={open}
    />
  );
};
