import type { FastifyInstance } from 'fastify';
import { randomUUID } from 'node:crypto';

import { notFound } from '../../errors';
import { hostOf, photoOf } from '../../links';
import type { Consumer } from '../../state/consumers';
import { timeFromNow } from '../../state/dates';
import { perConsumer } from '../../state/perConsumer';
import { consumerOf } from '../../state/sessions';

interface Member {
  consumerUuid: string;
  name: string;
  purchaseCount: number;
  sharedInvitePoints: number;
}

interface Team {
  challengeUuid: string;
  teamUuid: string;
  users: Member[];
}

const CHALLENGE_UUID = '5b1f7c52-0d64-4b0e-9f4a-2f6f1f0a7c10';
const GOAL = 4;

/** One team waits for members, so that an invite can be followed. */
const OPEN_TEAM: Team = {
  challengeUuid: CHALLENGE_UUID,
  teamUuid: 'e0b4ad14-7a54-4a5e-8b51-0f4fd2c0aa01',
  users: [{ consumerUuid: randomUUID(), name: 'Priya', purchaseCount: 1, sharedInvitePoints: 0 }],
};

const teams = new Map([[OPEN_TEAM.teamUuid, OPEN_TEAM]]);

const challengeOf = perConsumer(() => ({ team: null as Team | null, sharedInvite: false }));

const teamRecord = (team: Team) => {
  const purchaseCount = team.users.reduce((sum, user) => sum + user.purchaseCount, 0);
  return { ...team, purchaseCount, isCompleted: purchaseCount >= GOAL };
};

/** A time, then the zone in which its days are counted. */
const zoned = (days: number) => `${timeFromNow(days)}[America/New_York]`;

const record = (consumer: Consumer, host: string, shown?: Team) => {
  const { team, sharedInvite } = challengeOf(consumer);
  const current = shown ?? team;
  return {
    uuid: CHALLENGE_UUID,
    title: 'Shop together',
    startTime: zoned(-4),
    endTime: zoned(24),
    purchaseGoal: GOAL,
    expectedNuvraReward: 20,
    eligibleForAward: true,
    isOptedIn: Boolean(team),
    sharedInvite,
    shareInvitePointIncentive: 2,
    customLogo: photoOf('Together', host),
    successLogo: photoOf('Done', host),
    shareJoinGraphic: photoOf('Join', host),
    teamCurrentStatus: current && teamRecord(current),
  };
};

const join = (consumer: Consumer, name: string, teamUuid?: string) => {
  const team = teamUuid
    ? teams.get(teamUuid)
    : { challengeUuid: CHALLENGE_UUID, teamUuid: randomUUID(), users: [] };
  if (!team) throw notFound('team');
  teams.set(team.teamUuid, team);
  const isMember = team.users.some(({ consumerUuid }) => consumerUuid === consumer.id);
  if (!isMember) {
    team.users.push({ consumerUuid: consumer.id, name, purchaseCount: 0, sharedInvitePoints: 0 });
  }
  challengeOf(consumer).team = team;
  return team;
};

export const groupChallenges = async (server: FastifyInstance) => {
  server.get('/loyalty/v2/gpc', async request => [record(consumerOf(request), hostOf(request))]);

  server.post<{ Body: { name: string; groupPointChallengeTeamUuid?: string } }>(
    '/loyalty/v2/gpc/opt-in',
    async request => {
      const { name, groupPointChallengeTeamUuid } = request.body;
      const team = join(consumerOf(request), name, groupPointChallengeTeamUuid);
      return { isOptedIn: true, teamCurrentStatus: teamRecord(team) };
    },
  );

  server.get<{ Params: { teamUuid: string } }>(
    '/loyalty/v2/gpc/:challengeUuid/team/:teamUuid',
    async request => {
      const team = teams.get(request.params.teamUuid);
      if (!team) throw notFound('team');
      return { groupPointChallenge: record(consumerOf(request), hostOf(request), team) };
    },
  );

  server.put('/loyalty/v2/gpc/add-share-invite-from-user', async request => {
    const consumer = consumerOf(request);
    challengeOf(consumer).sharedInvite = true;
    return {
      groupPointChallengeUuid: CHALLENGE_UUID,
      sharedInvite: true,
      consumerUuid: consumer.id,
    };
  });
};
