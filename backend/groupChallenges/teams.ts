import { randomUUID } from 'node:crypto';

import { ApiError, notFound } from '../errors';
import type { Consumer } from '../state/consumers';
import { dateFromNow } from '../state/dates';
import { isOverdue, ordersOf } from '../state/orders/orders';
import { perConsumer } from '../state/perConsumer';
import {
  type Challenge,
  type ChallengeName,
  challengesIn,
  COUNTRIES,
  hasEnded,
} from './challenges';

interface Member {
  consumerUuid: string;
  name: string;
  countPurchases: () => number;
  hasSharedInvite: boolean;
}

export interface Team {
  uuid: string;
  challenge: Challenge;
  members: Member[];
}

type People = [name: string, purchases: number][];

/** Teams that invite: the page around the phone has a link to each. */
const INVITING = {
  open: [
    ['Priya S', 1],
    ['Tom W', 0],
  ],
  full: [
    ['Ella F', 1],
    ['Leo B', 1],
    ['Mia K', 0],
    ['Noor A', 0],
  ],
  'loads-at-second-try': [['Sam T', 1]],
} satisfies Record<string, People>;

export type Invitation = keyof typeof INVITING;

/** Whom the consumers who joined before the start have in their teams. */
const TEAMMATES: Partial<Record<ChallengeName, People>> = {
  running: [
    ['Priya S', 1],
    ['Tom W', 0],
  ],
  won: [
    ['Mia K', 2],
    ['Leo B', 1],
    ['Noor A', 0],
  ],
  missed: [['Sam T', 1]],
  latePayment: [['Ella F', 1]],
};

/** Australians show their given name alone. */
const shownName = (name: string, countryCode: string) =>
  countryCode === 'AU' ? name.split(' ')[0] : name;

const toMembers = (people: People = [], countryCode: string): Member[] =>
  people.map(([name, purchases]) => ({
    consumerUuid: randomUUID(),
    name: shownName(name, countryCode),
    countPurchases: () => purchases,
    hasSharedInvite: false,
  }));

/** What the link of an invitation names. */
export const invitationTo = (countryCode: string, name: Invitation) => {
  const [{ uuid }] = challengesIn(countryCode);
  return { gpcId: uuid, teamId: `${name}-${uuid}` };
};

const invitingTeams = () =>
  COUNTRIES.flatMap(country =>
    Object.entries(INVITING).map(([name, people]): Team => ({
      uuid: invitationTo(country, name as Invitation).teamId,
      challenge: challengesIn(country)[0],
      members: toMembers(people as People, country),
    })),
  );

let teams = invitingTeams();

export const resetTeams = () => {
  teams = invitingTeams();
};

export const findTeam = ({ uuid }: Challenge, teamUuid: string) => {
  const team = teams.find(held => held.uuid === teamUuid && held.challenge.uuid === uuid);
  if (!team) throw notFound('team');
  return team;
};

const dateOf = (time: number) => new Date(time).toISOString().slice(0, 10);

const enter = (team: Team, consumer: Consumer, name: string, ordersBefore: number) => {
  const lastDay = dateOf(team.challenge.endsAt);
  team.members.push({
    consumerUuid: consumer.id,
    name,
    countPurchases: () => {
      const orders = ordersOf(consumer);
      const since = orders.slice(0, orders.length - ordersBefore);
      return since.filter(({ orderDate }) => orderDate <= lastDay).length;
    },
    hasSharedInvite: false,
  });
  return team;
};

const startTeam = (challenge: Challenge, members: Member[] = []): Team => {
  const team = { uuid: randomUUID(), challenge, members };
  teams.push(team);
  return team;
};

const joinedBefore = (consumer: Consumer): [ChallengeName, daysAgo: number][] => {
  const { hasHistory, behaviour, loyalty } = consumer;
  if (!hasHistory || loyalty === 'not-joined' || loyalty === 'new-consumer') return [];
  if (behaviour === 'late-payment') return [['latePayment', 12]];
  const all: [ChallengeName, number][] = [
    ['running', 2],
    ['won', 6],
  ];
  return behaviour === 'long-history' ? [...all, ['missed', 10]] : all;
};

/** By the challenge's id. */
const ownTeamsOf = perConsumer(consumer => {
  const { countryCode, givenNames, surname } = consumer;
  const entries = joinedBefore(consumer).flatMap(([name, daysAgo]): [string, Team][] => {
    const challenge = challengesIn(countryCode).find(held => held.name === name);
    if (!challenge) return [];
    const team = startTeam(challenge, toMembers(TEAMMATES[name], countryCode));
    const joined = dateFromNow(-daysAgo);
    const ordersBefore = ordersOf(consumer).filter(({ orderDate }) => orderDate < joined).length;
    enter(team, consumer, shownName(`${givenNames} ${surname[0]}`, countryCode), ordersBefore);
    return [[challenge.uuid, team]];
  });
  return new Map(entries);
});

export const ownTeamOf = (consumer: Consumer, { uuid }: Challenge) =>
  ownTeamsOf(consumer).get(uuid);

/** Without a team's id it starts a new one. */
export const joinTeam = (
  consumer: Consumer,
  challenge: Challenge,
  name: string,
  teamUuid?: string,
) => {
  const own = ownTeamOf(consumer, challenge);
  if (own) return own;
  if (hasEnded(challenge)) throw new ApiError(412, 'challenge_ended');
  const team = teamUuid ? findTeam(challenge, teamUuid) : startTeam(challenge);
  if (team.members.length >= challenge.goal) throw new ApiError(412, 'team_full');
  ownTeamsOf(consumer).set(challenge.uuid, team);
  return enter(team, consumer, name, ordersOf(consumer).length);
};

const memberOf = (consumer: Consumer, challenge: Challenge) =>
  ownTeamOf(consumer, challenge)?.members.find(({ consumerUuid }) => consumerUuid === consumer.id);

export const hasSharedInvite = (consumer: Consumer, challenge: Challenge) =>
  memberOf(consumer, challenge)?.hasSharedInvite ?? false;

export const markInviteShared = (consumer: Consumer, challenge: Challenge) => {
  const member = memberOf(consumer, challenge);
  if (!member) throw notFound('team');
  member.hasSharedInvite = true;
};

export const purchasesOf = ({ members }: Team) =>
  members.reduce((sum, { countPurchases }) => sum + countPurchases(), 0);

export const isCompleted = (team: Team) => purchasesOf(team) >= team.challenge.goal;

/** A payment that fell due during the challenge is late, or was. */
export const hasPaidLate = (consumer: Consumer, { beginsAt, endsAt }: Challenge) =>
  ordersOf(consumer)
    .flatMap(({ instalments }) => instalments)
    .filter(({ dueDate }) => dueDate && dueDate >= dateOf(beginsAt) && dueDate <= dateOf(endsAt))
    .some(instalment => isOverdue(instalment) || instalment.lateFee > 0);

/** Points, for whoever bought something in a team that has reached its goal. They come at the challenge's end. */
export const rewardOf = (consumer: Consumer, challenge: Challenge) => {
  const team = ownTeamOf(consumer, challenge);
  const hasWon =
    team &&
    hasEnded(challenge) &&
    isCompleted(team) &&
    !!memberOf(consumer, challenge)?.countPurchases() &&
    !hasPaidLate(consumer, challenge);
  if (!hasWon) return 0;
  return challenge.reward + (hasSharedInvite(consumer, challenge) ? challenge.inviteBonus : 0);
};
