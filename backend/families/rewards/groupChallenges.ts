/*
 * Serves a consumer's group challenges over HTTP and draws the pictures that go with them. The
 * loyalty routes take the consumer from the session, keep to the challenges of that consumer's
 * country, and answer with records built from the shared challenge and team state. The list and
 * the team page both go through challengeRecord, so a challenge looks the same whether it was
 * joined or is being viewed through an invitation. The pictures are a plugin of their own without
 * a session, and its route must keep matching the URLs that challengeRecord writes.
 */
import type { FastifyInstance } from 'fastify';

import { ApiError, notFound } from '../../errors';
import { type Challenge, challengesIn, hasEnded } from '../../groupChallenges/challenges';
import { drawChallenge, type ChallengePicture } from '../../groupChallenges/pictures';
import {
  findTeam,
  hasPaidLate,
  hasSharedInvite,
  isCompleted,
  joinTeam,
  markInviteShared,
  ownTeamOf,
  purchasesOf,
  type Team,
} from '../../groupChallenges/teams';
import { hostOf } from '../../links';
import type { Consumer } from '../../state/consumers';
import { perConsumer } from '../../state/perConsumer';
import { consumerOf } from '../../state/sessions';

/** A time, then the zone in which its days are counted. */
const zoned = (time: number, zone: string) => `${new Date(time).toISOString()}[${zone}]`;

/**
 * A member's invite points are worked out here from a yes-or-no mark: the challenge's full bonus
 * once the invitation was shared, otherwise 0.
 */
const teamRecord = (team: Team) => ({
  challengeUuid: team.challenge.uuid,
  teamUuid: team.uuid,
  purchaseCount: purchasesOf(team),
  isCompleted: isCompleted(team),
  users: team.members.map(member => ({
    consumerUuid: member.consumerUuid,
    name: member.name,
    purchaseCount: member.countPurchases(),
    sharedInvitePoints: member.hasSharedInvite ? team.challenge.inviteBonus : 0,
  })),
});

export const challengeRecord = (
  consumer: Consumer,
  challenge: Challenge,
  host: string,
  invitingTeam?: Team,
) => {
  const own = ownTeamOf(consumer, challenge);
  // The consumer's own team wins over the inviting one, so a member who opens another team's
  // invitation still sees their own. With neither, teamCurrentStatus is null.
  const shown = own ?? invitingTeam;
  const pictureOf = (picture: ChallengePicture) =>
    `${host}/challenge-pictures/${picture}/${challenge.name}.svg`;
  // isOptedIn looks at the own team alone, so viewing an invitation doesn't count as joining. Late
  // payments take away the award only from those who have a team.
  return {
    uuid: challenge.uuid,
    title: consumer.preferredLocale.startsWith('fr') ? challenge.frenchTitle : challenge.title,
    startTime: zoned(challenge.beginsAt, challenge.zone),
    endTime: zoned(challenge.endsAt, challenge.zone),
    purchaseGoal: challenge.goal,
    expectedNuvraReward: challenge.reward,
    eligibleForAward: !own || !hasPaidLate(consumer, challenge),
    isOptedIn: Boolean(own),
    sharedInvite: hasSharedInvite(consumer, challenge),
    shareInvitePointIncentive: challenge.inviteBonus,
    customLogo: pictureOf('badge'),
    successLogo: pictureOf('trophy'),
    shareJoinGraphic: pictureOf('invitation'),
    shareSuccessGraphic: pictureOf('success'),
    teamCurrentStatus: shown ? teamRecord(shown) : null,
  };
};

const findChallenge = (consumer: Consumer, uuid: string) => {
  // Searching the consumer's country alone makes another country's challenge look the same as an
  // unknown one.
  const challenge = challengesIn(consumer.countryCode).find(held => held.uuid === uuid);
  if (!challenge) throw notFound('challenge');
  return challenge;
};

const triedTeamsOf = perConsumer(() => new Set<string>());

const failAtFirst = (consumer: Consumer, teamUuid: string) => {
  const tried = triedTeamsOf(consumer);
  if (!teamUuid.startsWith('loads-at-second-try') || tried.has(teamUuid)) return;
  // The team is noted before the throw, otherwise each retry would fail again. A first request for
  // "loads-at-second-try-1" answers 500 and the second passes, while "loads-at-second-try-2" still
  // has its own failure ahead.
  tried.add(teamUuid);
  throw new ApiError(500, 'internal_error');
};

interface OfChallenge {
  Body: { groupPointChallengeUuid: string };
}

/** Teams that shop towards a common goal. */
export const groupChallenges = async (server: FastifyInstance) => {
  server.get('/loyalty/v2/gpc', async request => {
    const consumer = consumerOf(request);
    // An ended challenge stays in the list for those who had a team in it and drops out for the
    // others.
    return challengesIn(consumer.countryCode)
      .filter(challenge => !hasEnded(challenge) || ownTeamOf(consumer, challenge))
      .map(challenge => challengeRecord(consumer, challenge, hostOf(request)));
  });

  server.post<OfChallenge & { Body: { name: string; groupPointChallengeTeamUuid?: string } }>(
    '/loyalty/v2/gpc/opt-in',
    async request => {
      const consumer = consumerOf(request);
      const { groupPointChallengeUuid, name, groupPointChallengeTeamUuid } = request.body;
      const challenge = findChallenge(consumer, groupPointChallengeUuid);
      const team = joinTeam(consumer, challenge, name, groupPointChallengeTeamUuid);
      return { isOptedIn: true, teamCurrentStatus: teamRecord(team) };
    },
  );

  server.get<{ Params: { challengeUuid: string; teamUuid: string } }>(
    '/loyalty/v2/gpc/:challengeUuid/team/:teamUuid',
    async request => {
      const consumer = consumerOf(request);
      const { challengeUuid, teamUuid } = request.params;
      const challenge = findChallenge(consumer, challengeUuid);
      // This runs after the challenge is found, so a wrong challenge doesn't use up the team's one
      // failure.
      failAtFirst(consumer, teamUuid);
      const team = findTeam(challenge, teamUuid);
      return { groupPointChallenge: challengeRecord(consumer, challenge, hostOf(request), team) };
    },
  );

  server.put<OfChallenge>('/loyalty/v2/gpc/add-share-invite-from-user', async request => {
    const consumer = consumerOf(request);
    const challenge = findChallenge(consumer, request.body.groupPointChallengeUuid);
    markInviteShared(consumer, challenge);
    return {
      groupPointChallengeUuid: challenge.uuid,
      sharedInvite: true,
      consumerUuid: consumer.id,
    };
  });
};

export const challengePictures = async (server: FastifyInstance) => {
  server.get<{ Params: { picture: string; name: string } }>(
    '/challenge-pictures/:picture/:name.svg',
    async ({ params }, reply) => {
      const drawn = drawChallenge(params.picture, params.name);
      if (!drawn) throw notFound('picture');
      return reply.type('image/svg+xml').send(drawn);
    },
  );
};
