/*
 * Lays out the main card of a challenge: time left, title, explanation and the team's standing.
 * Two facts from the parent steer it, whether the challenge has ended and whether the user
 * succeeded, while isOptedIn chooses between the full team view and a plain row of places. The
 * parts below take these values as props and do not work them out again, so the card stays
 * consistent within one render.
 */
import { Dimensions, View } from 'react-native';

import { amplitudeClient } from '#/core/analytics/facade';
import { t } from '#/core/i18n/I18n';
import { NavigationService } from '#/core/navigation/NavigationService';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMChip } from '#/core/sharedComponents/buttons/LMChip';
import { LMHtmlText } from '#/core/sharedComponents/text/LMHtmlText';
import { LMMarkupText } from '#/core/sharedComponents/text/LMMarkupText';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppSelector } from '#/core/state/hooks';
import { s, sizes } from '#/core/styles/tachyons';
import { getConsumerId } from '#/features/account/consumer/selectors';
import type { GroupPointChallenge } from '../../types';
import {
  getChallengePointsReward,
  getEarnedPoints,
  getGPCTeamWasSuccessful,
  getSharedInvitePoints,
  getTeamMemberLimit,
} from '../team';
import { getGPCEndsInText, getGPCMinutesLeft } from '../time';
import { AutoScroll } from './AutoScroll';
import { LoyaltyGPCAvatarRow } from './LoyaltyGPCAvatarRow';
import { LoyaltyGPCProgress } from './LoyaltyGPCProgress';
import { LoyaltyGPCTeamInfoSection } from './LoyaltyGPCTeamInfoSection';

interface Props {
  challenge: GroupPointChallenge;
  challengeHasEnded: boolean;
  userWasSuccessful: boolean;
}

/**
 * Read once when the module loads; it gives the scrolling title a fixed width to be measured
 * against.
 */
const WINDOW_WIDTH = Dimensions.get('window').width;
const LAST_MINUTES = 60;

const openTerms = () => NavigationService.navigate('loyaltyTermsWebView');

const EndsInChip = ({ endTime }: Pick<GroupPointChallenge, 'endTime'>) => {
  // The limit is inclusive: 60 minutes left turns the chip black with white text, 61 does not.
  // Values below 60 count too, down to and past the end.
  const isLastHour = getGPCMinutesLeft(endTime) <= LAST_MINUTES;
  return (
    <LMChip
      v2
      text={
        <LMMarkupText style={[s.f7, isLastHour && s.white]}>
          {getGPCEndsInText(endTime, true)}
        </LMMarkupText>
      }
      style={[s.asfs, s.mh3, isLastHour && s.bg_black]}
    />
  );
};

/**
 * A won title gets the word for completed after it, which can make it wider than the screen, so it
 * runs in AutoScroll. Other titles are plain text and may wrap. The left padding sits on the text
 * inside the scroller, so it moves along with it.
 */
const Title = ({ title, isWon }: { title: string; isWon: boolean }) =>
  isWon ? (
    <AutoScroll endGap={sizes.f7} style={{ width: WINDOW_WIDTH }}>
      <LMText style={[s.f2, s.b, s.pl3]}>{title}</LMText>
      <LMText style={[s.f2, s.b, s.primaryDark]}>
        {` ${t('loyaltyV2.gpc.completed').toLowerCase()}`}
      </LMText>
    </AutoScroll>
  ) : (
    <LMText style={[s.f2, s.b, s.mh3]}>{title}</LMText>
  );

/**
 * Used only after the end. The user's own success is tested first; after that the team's result
 * separates a user who fell short in a successful team from a team that missed the goal.
 */
const getOutcomeText = (
  challenge: GroupPointChallenge,
  consumerId: string | null | undefined,
  userWasSuccessful: boolean,
) => {
  const points = getChallengePointsReward(challenge);
  // The total adds invitation points to what was earned: 500 earned and 100 for invites give 600,
  // while challengePoints stays the bare reward.
  if (userWasSuccessful) {
    return t('loyaltyV2.gpc.successfulUser', {
      challengePoints: points,
      totalPoints: getEarnedPoints(consumerId, challenge) + getSharedInvitePoints(challenge),
    });
  }
  return getGPCTeamWasSuccessful(challenge)
    ? t('loyaltyV2.gpc.unsuccessfulUser', { points })
    : t('loyaltyV2.gpc.unsuccessfulTeam');
};

/**
 * '#' stands in for a link target in the translated terms; the press is caught by openTerms, which
 * opens the terms inside the app.
 */
const Terms = ({ challenge }: { challenge: GroupPointChallenge }) => (
  <LMHtmlText
    html={t('loyaltyV2.gpc.terms', {
      points: getChallengePointsReward(challenge),
      teamLimit: getTeamMemberLimit(challenge),
      purchaseCount: challenge.purchaseGoal,
      termsAndConditionsLink: '#',
    })}
    onLinkPress={openTerms}
  />
);

/**
 * What a member sees below the text. While the challenge runs, exactly one of two things follows
 * the progress bar: the shop button, or the note that points are awarded at the end once the user
 * has succeeded. After the end neither is shown, as getOutcomeText has already told the result.
 */
const JoinedContent = ({ challenge, challengeHasEnded, userWasSuccessful }: Props) => {
  // The event is logged before leaving for the shops, with the team id left undefined if there is
  // no current team.
  const exploreShops = () => {
    amplitudeClient.logEventWithProps(
      'Loyalty - Group Point Challenge explore retailers - Pressed',
      { challengeId: challenge.uuid, teamId: challenge.teamCurrentStatus?.teamUuid },
    );
    NavigationService.navigate('stores');
  };
  return (
    <>
      <View style={s.mh3}>
        <LoyaltyGPCProgress challenge={challenge} userWasSuccessful={userWasSuccessful} />
        {!challengeHasEnded && !userWasSuccessful ? (
          <LMButton
            semiRounded
            type="primary"
            I18nId="loyaltyV2.gpc.shopCta"
            onPress={exploreShops}
            style={s.mt3}
          />
        ) : null}
        {!challengeHasEnded && userWasSuccessful ? (
          <View style={s.mt3}>
            <LMText style={s.b}>{`${t('loyaltyV2.gpc.challengeCompleted')}!`}</LMText>
            <LMText I18nId="loyaltyV2.gpc.awardedAtEnd" style={s.f6} />
          </View>
        ) : null}
      </View>
      <LoyaltyGPCTeamInfoSection challenge={challenge} />
    </>
  );
};

/** The card under the hero: what the challenge is, and where it stands. */
export const LoyaltyGPCInfoSection = (props: Props) => {
  const { challenge, challengeHasEnded, userWasSuccessful } = props;
  const consumerId = useAppSelector(getConsumerId);
  // The chip, title and text appear for everyone. Only below them does the card split by
  // isOptedIn, and LoyaltyGPCAvatarRow draws nothing if the challenge has no current team.
  return (
    <View style={[s.bg_white, s.pv3, { rowGap: sizes.pa3 }]}>
      <EndsInChip endTime={challenge.endTime} />
      <Title title={challenge.title} isWon={challengeHasEnded && userWasSuccessful} />
      <View style={s.mh3}>
        {challengeHasEnded ? (
          <LMMarkupText style={s.f5}>
            {getOutcomeText(challenge, consumerId, userWasSuccessful)}
          </LMMarkupText>
        ) : (
          <Terms challenge={challenge} />
        )}
      </View>
      {challenge.isOptedIn ? (
        <JoinedContent {...props} />
      ) : (
        <View style={s.mh3}>
          <LoyaltyGPCAvatarRow challenge={challenge} />
        </View>
      )}
    </View>
  );
};
