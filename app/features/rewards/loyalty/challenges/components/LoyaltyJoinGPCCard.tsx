/*
 * Shows a challenge as a small card that can be pressed to join it. Enrolment in the loyalty
 * programme decides where a press leads: straight to the challenge screen, or first to the opt-in
 * sheet. The press is logged in both cases.
 */
import { TouchableOpacity, type ViewStyle } from 'react-native';

import { amplitudeClient } from '#/core/analytics/facade';
import { NavigationService } from '#/core/navigation/NavigationService';
import { LMMarkupText } from '#/core/sharedComponents/text/LMMarkupText';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppSelector } from '#/core/state/hooks';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';
import { OFFER_IMAGE_CARD_WIDTH } from '../../offers/sizes';
import { getIsEnrolled } from '../../selectors';
import type { GroupPointChallenge } from '../../types';
import { getGPCEndsInText } from '../time';
import { ChallengeLogo } from './ChallengeLogo';
import { JOIN_TRIGGER } from './joinTrigger';

interface Props {
  challenge: GroupPointChallenge;
  screenContext?: string;
}

/**
 * The shadow properties draw the shadow on iOS, while Android uses elevation; change them together
 * to keep the card alike on both.
 */
const card: ViewStyle = {
  width: OFFER_IMAGE_CARD_WIDTH,
  shadowColor: palette.black,
  shadowOffset: { width: 0, height: 0 },
  shadowOpacity: 0.1,
  shadowRadius: 6,
  elevation: 4,
};

export const LoyaltyJoinGPCCard = ({ challenge, screenContext }: Props) => {
  const isEnrolled = useAppSelector(getIsEnrolled);
  const { uuid, title, customLogo, endTime } = challenge;

  const open = () => {
    // Logged before the branch, so presses by consumers who are not enrolled count too; isEnrolled
    // in the event tells the two apart.
    amplitudeClient.logEventWithProps('Loyalty - Join Group Point Challenge Card - Pressed', {
      isEnrolled,
      screenContext,
      challengeId: uuid,
    });
    // The challenge screen gets only the id and the context, not the challenge object, so it has
    // to find the challenge by gpcId.
    if (isEnrolled) {
      NavigationService.navigate('loyaltyGPCScreen', { gpcId: uuid, screenContext });
    } else {
      // This route carries no challenge id. JOIN_TRIGGER is what tells the sheet that it was
      // opened from a join card.
      NavigationService.navigate('loyaltyOptInBottomSheet', {
        logParams: { currentScreen: 'Nuvra Hub', triggerContext: JOIN_TRIGGER },
      });
    }
  };
  return (
    <TouchableOpacity
      accessibilityRole="button"
      onPress={open}
      style={[s.bg_white, s.br4, s.aic, s.pa3, card]}
      testID="joinGPCCard"
    >
      <ChallengeLogo customLogo={customLogo} />
      <LMText style={[s.b, s.tc, s.mt2]}>{title}</LMText>
      <LMMarkupText style={[s.f7, s.gray40, s.tc, s.mt1]}>{getGPCEndsInText(endTime)}</LMMarkupText>
    </TouchableOpacity>
  );
};
