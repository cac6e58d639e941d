/*
 * Explains a challenge as a list of steps, each an icon in a round badge beside a translated
 * sentence. listSteps builds the list from the challenge and the consumer's country, and the
 * component renders whatever it gets, so a step is added or changed there. A link pressed in any
 * of the sentences opens the communication preferences.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { AU_COUNTRY_CODE } from '#/core/constants/regions';
import { t, type TextValues } from '#/core/i18n/I18n';
import { ChatIcon } from '#/core/icons/ChatIcon';
import { ClockIcon } from '#/core/icons/ClockIcon';
import { LockIcon } from '#/core/icons/LockIcon';
import { ProfileDetailsIcon } from '#/core/icons/ProfileDetailsIcon';
import { NavigationService } from '#/core/navigation/NavigationService';
import { LMHtmlText } from '#/core/sharedComponents/text/LMHtmlText';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { getCountryCode } from '#/features/account/consumer/selectors';
import type { GroupPointChallenge } from '../../types';
import { getChallengePointsReward, getTeamMemberLimit } from '../team';
import { getFormattedEndDate } from '../time';

/**
 * The radius is half of 48, which makes the badge a circle.
 */
const badge = [s.aic, s.jcc, s.bg_gray94, s.mr3, { width: 48, height: 48, borderRadius: 24 }];

const Points = ({ points }: { points: number }) => (
  <LMText style={[s.b, s.f6]}>{`+${points}`}</LMText>
);

/**
 * The name does two jobs: it ends the translation key and is the React key of the row. It must
 * therefore be unique in the list and exist under howItWorks in the translations.
 */
interface Step {
  name: string;
  icon: ReactNode;
  values?: TextValues;
}

/**
 * Three steps apply everywhere; Australia gets two more, for invitation points and messages, as
 * well as another icon on the first. The array order is the order on screen.
 */
const listSteps = (challenge: GroupPointChallenge, isAustralian: boolean): Step[] => {
  // Renamed to match the placeholder in the translations: purchaseCount here is the goal to reach,
  // not what the team has bought so far.
  const { purchaseGoal: purchaseCount, shareInvitePointIncentive, endTime } = challenge;
  const points = getChallengePointsReward(challenge);
  const steps: Step[] = [
    {
      name: 'first',
      icon: isAustralian ? <ProfileDetailsIcon width={16} /> : <LockIcon size={20} />,
      values: { teamLimit: getTeamMemberLimit(challenge) },
    },
    {
      name: 'second',
      icon: <ClockIcon size={20} />,
      values: { purchaseCount, endDate: getFormattedEndDate(endTime) },
    },
    { name: 'third', icon: <Points points={points} />, values: { purchaseCount, points } },
  ];
  if (!isAustralian) return steps;
  // The fourth step shows the incentive for sharing an invite, a different amount from the
  // challenge reward in the third. In the fifth, '#' only fills the link's place, as presses are
  // handled by openPreferences.
  return [
    ...steps,
    {
      name: 'fourth',
      icon: <Points points={shareInvitePointIncentive} />,
      values: { points: shareInvitePointIncentive },
    },
    { name: 'fifth', icon: <ChatIcon size={16} />, values: { optedIn: '#' } },
  ];
};

export const LoyaltyGPCHowItWorks = ({ challenge }: { challenge: GroupPointChallenge }) => {
  const isAustralian = useAppSelector(getCountryCode) === AU_COUNTRY_CODE;
  // The back title follows the consumer's status, so it names the joined or the joinable form of
  // the screen they came from.
  const openPreferences = () =>
    NavigationService.navigate('communicationPreference', {
      backTitle: challenge.isOptedIn ? 'My GPC' : 'Join GPC',
    });
  return (
    <View style={[s.bg_white, s.pa3]}>
      <LMText I18nId="loyaltyV2.gpc.howItWorks.title" style={[s.f4, s.b]} />
      {listSteps(challenge, isAustralian).map(({ name, icon, values }) => (
        <View key={name} style={[s.flx_row, s.aic, s.mt3]}>
          <View style={badge}>{icon}</View>
          <View style={s.flx_i}>
            <LMHtmlText
              html={t(`loyaltyV2.gpc.howItWorks.${name}`, values)}
              onLinkPress={openPreferences}
            />
          </View>
        </View>
      ))}
    </View>
  );
};
