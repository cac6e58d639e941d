import type { GroupPointChallenge, GroupPointChallengeMember } from '../types';

const NOBODY: GroupPointChallengeMember[] = [];

export const getGPCUsers = ({ teamCurrentStatus }: GroupPointChallenge) =>
  teamCurrentStatus?.users ?? NOBODY;

export const getTeamMemberCount = (challenge: GroupPointChallenge) => getGPCUsers(challenge).length;

/** A team has a place for each purchase that it has to make. */
export const getTeamMemberLimit = ({ purchaseGoal }: GroupPointChallenge) => purchaseGoal;

export const getPurchaseCount = ({ teamCurrentStatus }: GroupPointChallenge) =>
  teamCurrentStatus?.purchaseCount ?? 0;

export const getGPCTeamWasSuccessful = ({ teamCurrentStatus }: GroupPointChallenge) =>
  teamCurrentStatus?.isCompleted;

export const getGPCUserWasSuccessful = (
  consumerId: string | null | undefined,
  challenge?: GroupPointChallenge | null,
) => {
  if (!challenge?.eligibleForAward || !getGPCTeamWasSuccessful(challenge)) return false;
  const member = getGPCUsers(challenge).find(({ consumerUuid }) => consumerUuid === consumerId);
  return (member?.purchaseCount ?? 0) > 0;
};

export const getChallengePointsReward = ({ expectedNuvraReward }: GroupPointChallenge) =>
  expectedNuvraReward;

export const getEarnedPoints = (
  consumerId: string | null | undefined,
  challenge: GroupPointChallenge,
) => (getGPCUserWasSuccessful(consumerId, challenge) ? getChallengePointsReward(challenge) : 0);

/** What the consumer's own invitation adds. */
export const getSharedInvitePoints = ({
  sharedInvite,
  shareInvitePointIncentive,
}: GroupPointChallenge) => (sharedInvite ? shareInvitePointIncentive : 0);

export const getSortedGPCUsersByCurrentUser = (
  users: GroupPointChallengeMember[],
  consumerId: string | null | undefined,
) => {
  const isConsumer = ({ consumerUuid }: GroupPointChallengeMember) => consumerUuid === consumerId;
  return [...users.filter(isConsumer), ...users.filter(user => !isConsumer(user))];
};
