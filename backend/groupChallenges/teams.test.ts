import { findStore } from '../shop/stores';
import { findByEmail, resetConsumers } from '../state/consumers';
import { dateFromNow } from '../state/dates';
import { ordersOf } from '../state/orders/orders';
import { placeOrder } from '../state/orders/placeOrder';
import { challengesIn, type ChallengeName } from './challenges';
import {
  findTeam,
  hasPaidLate,
  invitationTo,
  isCompleted,
  joinTeam,
  ownTeamOf,
  purchasesOf,
  resetTeams,
} from './teams';

beforeEach(() => {
  resetConsumers();
  resetTeams();
});

const person = (name: string) => findByEmail(`${name}@mail.test`)!;
const buy = (name: string) => placeOrder(person(name), findStore(20_001)!, 5000, {});

const challengeOf = (country: string, name: ChallengeName) =>
  challengesIn(country).find(held => held.name === name)!;

test("a team's purchases since each joined complete its challenge", () => {
  const pair = challengeOf('AU', 'pair');
  buy('olivia');
  const team = joinTeam(person('olivia'), pair, 'Olivia');
  joinTeam(person('till-au'), pair, 'Zoe', team.uuid);
  expect(joinTeam(person('till-au'), pair, 'Zoe')).toBe(team);
  expect(purchasesOf(team)).toBe(0);

  buy('olivia');
  expect(isCompleted(team)).toBe(false);
  buy('till-au');
  expect(isCompleted(team)).toBe(true);
  expect(() => joinTeam(person('nocard-au'), pair, 'Harriet', team.uuid)).toThrow('team_full');
});

test('nobody joins a challenge that has ended, or a team of another', () => {
  const newcomer = person('first');
  expect(() => joinTeam(newcomer, challengeOf('US', 'won'), 'Avery B')).toThrow('challenge_ended');
  const { teamId } = invitationTo('US', 'open');
  expect(() => findTeam(challengeOf('US', 'pair'), teamId)).toThrow('No such team');
});

test.each<[string, ChallengeName, boolean]>([
  ['jordan', 'won', true],
  ['olivia', 'won', true],
  ['jordan', 'running', false],
  ['many', 'missed', false],
])('%s has joined "%s" before', (name, challengeName, isDone) => {
  const consumer = person(name);
  const challenge = challengeOf(consumer.countryCode, challengeName);
  const team = ownTeamOf(consumer, challenge)!;
  const own = team.members.find(({ consumerUuid }) => consumerUuid === consumer.id);
  expect(own?.countPurchases()).toBeGreaterThan(0);
  expect(isCompleted(team)).toBe(isDone);
  expect(hasPaidLate(consumer, challenge)).toBe(false);
});

test('a payment that is late during a challenge disqualifies', () => {
  expect(hasPaidLate(person('late'), challengeOf('US', 'latePayment'))).toBe(true);
  const running = challengeOf('US', 'running');
  const [{ instalments }] = ordersOf(person('ontime'));
  expect(hasPaidLate(person('ontime'), running)).toBe(false);
  instalments[1].dueDate = dateFromNow(-1);
  expect(hasPaidLate(person('ontime'), running)).toBe(true);
});
