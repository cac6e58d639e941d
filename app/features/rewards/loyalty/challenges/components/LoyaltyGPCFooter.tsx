/*
 * Works out which single action a challenge offers and draws the footer for it. getState reduces
 * the challenge to one state name, and that name picks the button and several of the notes around
 * it. Two flags from the screen can also start the invite or the sharing of results without a
 * press, each once per mount. Opt-ins and shared invites go through the store, whose loading flags
 * come back to the button.
 */
import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';

import { amplitudeClient } from '#/core/analytics/facade';
import { settings } from '#/core/config/settings';
import { AU_COUNTRY_CODE } from '#/core/constants/regions';
import { t } from '#/core/i18n/I18n';
import { NavigationService } from '#/core/navigation/NavigationService';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { useActOnce } from '#/core/sharedComponents/buttons/useActOnce';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { s, sizes } from '#/core/styles/tachyons';
import { getConsumerId, getCountryCode, getNames } from '#/features/account/consumer/selectors';
import { gpcOptIn, gpcSharedInvite } from '../../actions';
import { getGPCLoadingStates } from '../../selectors';
import type { GroupPointChallenge } from '../../types';
import { getGPCHashtag, getGPCUserName } from '../names';
import { LoyaltyGPCShareButton } from '../sharing/LoyaltyGPCShareButton';
import { useGPCHandleShare } from '../sharing/useGPCHandleShare';
import { useGPCShareSuccess } from '../sharing/useGPCShareSuccess';
import {
  getChallengePointsReward,
  getGPCUserWasSuccessful,
  getTeamMemberCount,
  getTeamMemberLimit,
} from '../team';
import { getGPCHasEnded } from '../time';
import { InviteNote, LatePaymentNote, LegalRow, PrivacyNote } from './FooterNotes';
import { LoyaltyGPCHowItWorks } from './LoyaltyGPCHowItWorks';

interface Props {
  challenge: GroupPointChallenge;
  screenContext?: string;
  /** The screen was opened by an invitation. */
  isInvite?: boolean;
  shouldOpenInvite: boolean;
  shouldShareResults: boolean;
}

/**
 * The order matters: an ended challenge is 'over' whatever its team looks like, and only then does
 * free space count. With a limit of 5, a count of 4 gives 'invite' to a consumer who has opted in
 * and 'join' to one who has not.
 */
const getState = (challenge: GroupPointChallenge, hasEnded: boolean) => {
  const { isOptedIn, teamCurrentStatus } = challenge;
  if (hasEnded) return 'over';
  if (getTeamMemberCount(challenge) < getTeamMemberLimit(challenge)) {
    return isOptedIn ? 'invite' : 'join';
  }
  // The team is full here. Another team is offered only to a consumer who has not opted in and was
  // shown a team; otherwise there is nothing left to press.
  return !isOptedIn && teamCurrentStatus ? 'joinAnother' : 'full';
};

/**
 * The effect has no dependency list, so it looks at isWanted after every render and calls the
 * newest run. A flag that turns true later still works, and one that turns false and true again
 * does not run it twice.
 */
const useRunOnce = (isWanted: boolean, run: () => void) => {
  const hasRun = useRef(false);
  useEffect(() => {
    if (!isWanted || hasRun.current) return;
    // Set before the call, so a render caused by run itself cannot start it again.
    hasRun.current = true;
    run();
  });
};

/**
 * Prepares the share sheet's texts and returns one function for both ways in: the button press and
 * the automatic opening. Both therefore log the same event.
 */
const useInvite = ({ challenge, screenContext }: Props) => {
  const dispatch = useAppDispatch();
  const consumerId = useAppSelector(getConsumerId) ?? '';
  const isAustralian = useAppSelector(getCountryCode) === AU_COUNTRY_CODE;
  const points = getChallengePointsReward(challenge);
  const share = useGPCHandleShare({
    gpcId: challenge.uuid,
    teamId: challenge.teamCurrentStatus?.teamUuid,
    title: t('loyaltyV2.gpc.invite.title', { points }),
    message: t('loyaltyV2.gpc.invite.message', {
      points,
      hashtag: getGPCHashtag(settings.appName),
    }),
    subject: t('loyaltyV2.gpc.invite.subject', { points }),
    imageUrl: challenge.shareJoinGraphic,
    showUrlWithImage: isAustralian,
    isInvite: true,
    // Handed to the share hook, not called here; it is what records the shared invite in the store
    // under this consumer.
    sharedInviteCallback: () => dispatch(gpcSharedInvite(challenge.uuid, consumerId)),
  });
  return () => {
    amplitudeClient.logEventWithProps('Loyalty - Group Point Challenge invite - Pressed', {
      screenContext,
      challengeId: challenge.uuid,
    });
    void share();
  };
};

/** What the consumer can do now: join, invite, or tell of a win. */
export const LoyaltyGPCFooter = (props: Props) => {
  const { challenge, screenContext, isInvite, shouldOpenInvite, shouldShareResults } = props;
  const { uuid, isOptedIn, sharedInvite, shareInvitePointIncentive, teamCurrentStatus } = challenge;
  const dispatch = useAppDispatch();
  const consumerId = useAppSelector(getConsumerId) ?? '';
  const { givenNames, surname } = useAppSelector(getNames);
  // This one value is shown in the privacy note and sent with both kinds of opt-in.
  const userName = getGPCUserName(givenNames, surname, useAppSelector(getCountryCode));
  const { isFetching, isFetchingSharedInvite } = useAppSelector(getGPCLoadingStates);

  const hasEnded = getGPCHasEnded(challenge.endTime);
  const state = getState(challenge, hasEnded);
  const [showsShareButton, setShowsShareButton] = useState(false);
  // State is set during render, which React allows for the component's own state and answers by
  // rendering again at once. The test of showsShareButton stops that from looping. Nothing sets it
  // back, so the share button stays for as long as the footer is mounted, even if later data would
  // no longer pass the test.
  if (state === 'over' && !showsShareButton && getGPCUserWasSuccessful(consumerId, challenge)) {
    setShowsShareButton(true);
  }

  const invite = useInvite(props);
  const { handleShareSuccess } = useGPCShareSuccess(challenge, screenContext);
  useRunOnce(shouldOpenInvite, invite);
  useRunOnce(shouldShareResults, () => void handleShareSuccess());

  // Joins the team on screen: its teamUuid goes along, and isInvite tells whether an invitation
  // led here.
  const [join] = useActOnce(
    () => dispatch(gpcOptIn(uuid, consumerId, userName, teamCurrentStatus?.teamUuid, isInvite)),
    isFetching,
  );
  const [joinAnother] = useActOnce(() => {
    amplitudeClient.logEventWithProps(
      'Loyalty - Group Point Challenge join another team - Pressed',
      { screenContext, challengeId: uuid, teamId: teamCurrentStatus?.teamUuid },
    );
    // Unlike join, this sends no team id, because the team on screen is full. The navigation that
    // follows passes only the challenge's id and does not wait for the opt-in.
    dispatch(gpcOptIn(uuid, consumerId, userName));
    NavigationService.navigate('loyaltyGPCScreen', { gpcId: uuid, screenContext });
  }, isFetching);

  // Has one entry for each name getState can return; a new state needs an entry here too. 'full'
  // and 'over' are null, so they render no button.
  const buttons = {
    join: { I18nId: 'loyaltyV2.gpc.join.joinTeam', onPress: join },
    invite: {
      I18nId: `loyaltyV2.gpc.invite.${sharedInvite ? 'cta' : 'bonusPointsCta'}`,
      interpolationValues: { points: shareInvitePointIncentive },
      onPress: invite,
    },
    joinAnother: { I18nId: 'loyaltyV2.gpc.join.anotherTeam', onPress: joinAnother },
    full: null,
    over: null,
  };
  const button = buttons[state];
  // Padding is dropped when there is no button, no share button and no late payment note, which
  // would otherwise leave an empty white band.
  const isEmpty = !button && !showsShareButton && challenge.eligibleForAward;
  return (
    <View style={s.bg_white}>
      {hasEnded ? null : <LoyaltyGPCHowItWorks challenge={challenge} />}
      {state === 'join' ? <PrivacyNote userName={userName} /> : null}
      <View style={isEmpty ? null : [s.pa3, { rowGap: sizes.pa3 }]}>
        {state === 'invite' ? <InviteNote challenge={challenge} /> : null}
        {challenge.eligibleForAward ? null : <LatePaymentNote />}
        {showsShareButton ? (
          <LoyaltyGPCShareButton challenge={challenge} screenContext={screenContext} />
        ) : null}
        {button ? (
          <LMButton
            semiRounded
            type="primary-dark"
            loading={isFetching || isFetchingSharedInvite}
            testID="GPCFooterButton"
            {...button}
          />
        ) : null}
        {isOptedIn || hasEnded ? null : (
          <LMText I18nId="loyaltyV2.gpc.rewardTimeline" style={[s.f7, s.gray40]} />
        )}
        {state === 'join' ? <LegalRow /> : null}
      </View>
    </View>
  );
};
