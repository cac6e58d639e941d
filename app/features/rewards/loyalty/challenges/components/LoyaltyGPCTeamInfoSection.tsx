/*
 * Lists the members of the consumer's team with their purchases, bonus and points. The members are
 * sorted once around the current consumer, and avatars are built from that sorted list, so that a
 * row and its avatar meet by index. Each row then asks the team helpers about its own member, and
 * the result of the whole team decides whether points are shown.
 */
import { View } from 'react-native';

import { t } from '#/core/i18n/I18n';
import { LMChip } from '#/core/sharedComponents/buttons/LMChip';
import { LMAvatar, type LMAvatarProps } from '#/core/sharedComponents/logos/LMAvatar';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { getConsumerId, getCountryCode } from '#/features/account/consumer/selectors';
import type { GroupPointChallenge, GroupPointChallengeMember } from '../../types';
import { getGPCAvatarProps } from '../avatars';
import {
  getEarnedPoints,
  getGPCTeamWasSuccessful,
  getGPCUsers,
  getGPCUserWasSuccessful,
  getSortedGPCUsersByCurrentUser,
  getTeamMemberCount,
  getTeamMemberLimit,
} from '../team';
import { getGPCHasEnded } from '../time';

/**
 * The avatar is optional because it is looked up by index; a row without one still shows its name
 * and figures.
 */
interface RowProps {
  challenge: GroupPointChallenge;
  member: GroupPointChallengeMember;
  avatar?: LMAvatarProps;
  isFirst: boolean;
}

/** After the end, only who won keeps the points for an invitation. */
const shouldShowBonusPoints = (
  challenge: GroupPointChallenge,
  { consumerUuid, sharedInvitePoints }: GroupPointChallengeMember,
) =>
  Boolean(sharedInvitePoints) &&
  (!getGPCHasEnded(challenge.endTime) || getGPCUserWasSuccessful(consumerUuid, challenge));

/**
 * Purchases are listed at any time, but the points chip needs a successful team and at least one
 * purchase by this member.
 */
const MemberRow = ({ challenge, member, avatar, isFirst }: RowProps) => {
  const { consumerUuid, name, purchaseCount, sharedInvitePoints } = member;
  // Empty when there is no bonus to show, so it can be appended to the purchase text without a
  // test. The leading ' + ' belongs to the bonus and vanishes with it.
  const bonus = shouldShowBonusPoints(challenge, member)
    ? ` + ${t('loyaltyV2.gpc.bonusPts', { points: sharedInvitePoints })}`
    : '';
  // A missing bonus counts as 0, which keeps the sum a number: 500 earned with 100 for invites
  // gives 600, with none 500.
  const points = getEarnedPoints(consumerUuid, challenge) + (sharedInvitePoints || 0);
  return (
    <View style={[s.flx_row, s.aic, s.ph3, s.pv2, isFirst && s.bg_gray96]}>
      {avatar ? <LMAvatar {...avatar} /> : null}
      <View style={[s.flx_i, s.mh2]}>
        <LMText style={s.b}>{name}</LMText>
        <LMText style={[s.f6, s.gray40]}>
          {t('loyaltyV2.gpc.purchaseCount', { count: purchaseCount }) + bonus}
        </LMText>
      </View>
      {getGPCTeamWasSuccessful(challenge) && purchaseCount > 0 ? (
        <LMChip
          v2
          text={
            <LMText
              I18nId="loyaltyV2.gpc.points"
              interpolationValues={{ points }}
              style={[s.f7, s.b]}
            />
          }
          style={s.bg_primary}
        />
      ) : null}
    </View>
  );
};

/** Who is in the consumer's team, and what they did. */
export const LoyaltyGPCTeamInfoSection = ({ challenge }: { challenge: GroupPointChallenge }) => {
  const consumerId = useAppSelector(getConsumerId);
  const countryCode = useAppSelector(getCountryCode);
  const totalSpots = getTeamMemberLimit(challenge);
  const spotsFilled = getTeamMemberCount(challenge);
  // Use this list, not the unsorted users, for both rows and avatars; two different orders would
  // put avatars beside the wrong names.
  const members = getSortedGPCUsersByCurrentUser(getGPCUsers(challenge), consumerId);
  // The row size is the team limit, so that a full team is not cut short and each member can get
  // an avatar.
  const avatars = getGPCAvatarProps({
    users: members,
    size: 40,
    labelStyle: [s.f6, s.black],
    maxRowSize: totalSpots,
    countryCode,
  });
  // Below the limit the heading counts the places, such as 3 of 5; at or above it the text says
  // that the team is full. The row at index 0 gets the grey background.
  return (
    <View>
      <LMText semibold I18nId="loyaltyV2.gpc.yourTeam" style={[s.f4, s.mh3]} />
      <LMText style={[s.f6, s.gray40, s.mh3, s.mb2]}>
        {spotsFilled < totalSpots
          ? t('loyaltyV2.gpc.spots.middle', { spotsFilled, totalSpots })
          : `${t('loyaltyV2.gpc.spots.fullJoined')}!`}
      </LMText>
      {members.map((member, index) => (
        <MemberRow
          key={member.consumerUuid}
          challenge={challenge}
          member={member}
          avatar={avatars[index]}
          isFirst={index === 0}
        />
      ))}
    </View>
  );
};
