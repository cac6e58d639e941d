import { useState } from 'react';
import { View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { useFocusEvent } from '#/core/analytics/useFocusEvent';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useBackButton } from '#/core/navigation/useBackButton';
import { LMBackButton } from '#/core/sharedComponents/buttons/LMBackButton';
import { LMDefaultErrorCard } from '#/core/sharedComponents/containers/LMDefaultErrorCard';
import { useGoBack } from '#/core/sharedComponents/containers/useGoBack';
import { useAppSelector } from '#/core/state/hooks';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';
import { getConsumerId } from '#/features/account/consumer/selectors';
import { HeroPage } from '../../HeroPage';
import { LoyaltyGPCFooter } from '../components/LoyaltyGPCFooter';
import { LoyaltyGPCInfoSection } from '../components/LoyaltyGPCInfoSection';
import { getGPCUserWasSuccessful } from '../team';
import { getGPCHasEnded } from '../time';
import { ChallengeHero } from './ChallengeHero';
import { LoyaltyGPCLatePaymentBottomSheet } from './LoyaltyGPCLatePaymentBottomSheet';
import { LoyaltyGPCScreenLoading } from './LoyaltyGPCScreenLoading';
import { useShownChallenge } from './useShownChallenge';

/** Links bring texts. */
type Flag = boolean | string;

interface Props {
  gpcId?: string;
  screenContext?: string;
  /** "success" after the celebration of a win. */
  previousScreen?: string;
  invite?: Flag;
  /** The team that invites. */
  teamId?: string;
  /** Opens the sheet for an invitation. */
  openInvite?: Flag;
  /** Opens the sheet that tells of a win. */
  shareResults?: Flag;
}

const isSet = (flag?: Flag) => Boolean(flag) && flag !== 'false';

const strip = { height: 8 };

export const LoyaltyGPCScreen = ({
  gpcId,
  screenContext,
  previousScreen,
  invite,
  teamId,
  openInvite,
  shareResults,
}: Props) => {
  const consumerId = useAppSelector(getConsumerId);
  const { challenge, isLoading, hasFailed, retry } = useShownChallenge({
    gpcId,
    teamId: isSet(invite) ? teamId : undefined,
  });
  const [showsLatePayment, setShowsLatePayment] = useState(challenge?.eligibleForAward === false);

  const close = useGoBack();
  const goBack = () =>
    previousScreen === 'success' ? NavigationService.navigate('loyalty') : close();
  useBackButton(goBack);

  useFocusEvent('Loyalty - Group Point Challenge screen - Viewed', {
    screenContext,
    challengeId: challenge?.uuid,
    teamId,
  });

  const isAwaited = !challenge && !hasFailed && (isSet(openInvite) || isSet(shareResults));
  if (isLoading || isAwaited) return <LoyaltyGPCScreenLoading onBack={goBack} />;
  if (hasFailed || !challenge) {
    return (
      <SafeAreaView style={[s.flx_i, s.bg_white]}>
        <LMBackButton color={palette.black} onPress={goBack} style={s.asfs} />
        {hasFailed ? <LMDefaultErrorCard onPress={retry} /> : null}
      </SafeAreaView>
    );
  }
  return (
    <View style={s.flx_i}>
      <HeroPage hero={<ChallengeHero />} onBack={goBack} style={s.bg_gray96}>
        <LoyaltyGPCInfoSection
          challenge={challenge}
          challengeHasEnded={getGPCHasEnded(challenge.endTime)}
          userWasSuccessful={getGPCUserWasSuccessful(consumerId, challenge)}
        />
        <View style={[s.bg_gray96, strip]} />
        {/* A link may bring another challenge to the open screen. */}
        <LoyaltyGPCFooter
          key={challenge.uuid}
          challenge={challenge}
          screenContext={screenContext}
          isInvite={isSet(invite)}
          shouldOpenInvite={isSet(openInvite)}
          shouldShareResults={isSet(shareResults)}
        />
      </HeroPage>
      {showsLatePayment ? (
        <LoyaltyGPCLatePaymentBottomSheet handleClose={() => setShowsLatePayment(false)} />
      ) : null}
    </View>
  );
};
