import { type ChallengeName, challengesIn } from '#/backend/groupChallenges/challenges';
import { invitationTo } from '#/backend/groupChallenges/teams';
import { findByEmail } from '#/backend/state/consumers';
import type { GroupPointChallenge } from '#/features/rewards/loyalty/types';
import type { Screen } from '../support/screenTable';

const gpcId = (countryCode: string, wanted: ChallengeName) =>
  challengesIn(countryCode).find(({ name }) => name === wanted)!.uuid;

const member = (name: string, purchaseCount: number) => ({
  consumerUuid: name,
  name,
  purchaseCount,
  sharedInvitePoints: 0,
});

const WON: GroupPointChallenge = {
  uuid: gpcId('US', 'won'),
  title: 'The shopping squad',
  startTime: '2026-05-01T10:00:00Z[America/New_York]',
  endTime: '2026-05-08T10:00:00Z[America/New_York]',
  purchaseGoal: 4,
  expectedNuvraReward: 100,
  eligibleForAward: true,
  isOptedIn: true,
  sharedInvite: true,
  shareInvitePointIncentive: 20,
  teamCurrentStatus: {
    challengeUuid: gpcId('US', 'won'),
    teamUuid: 'team',
    purchaseCount: 4,
    isCompleted: true,
    users: [
      member('Mia K', 2),
      {
        ...member('Jordan L', 2),
        consumerUuid: findByEmail('jordan@mail.test')!.id,
        sharedInvitePoints: 20,
      },
      member('Noor A', 0),
    ],
  },
};

export const screens: Screen[] = [
  {
    route: 'loyaltyGPCScreen',
    consumer: 'jordan',
    params: { gpcId: gpcId('US', 'running') },
    see: ['High five', 'Jordan L', 'Explore retailers to shop', /Invite friends \(\+30/],
  },
  {
    route: 'loyaltyGPCScreen',
    consumer: 'jordan',
    params: { gpcId: gpcId('US', 'won') },
    see: [/You earned/, 'All spots filled!', 'Share'],
  },
  {
    route: 'loyaltyGPCScreen',
    consumer: 'jordan',
    params: { ...invitationTo('US', 'full'), invite: 'true' },
    see: ['All spots filled', 'Join another team'],
  },
  {
    route: 'loyaltyGPCScreen',
    consumer: 'margot',
    params: { ...invitationTo('CA', 'open'), invite: 'true' },
    see: 'Quatre amis, quatre achats',
  },
  {
    route: 'loyaltyGPCScreen',
    consumer: 'jordan',
    failing: /gpc/,
    see: 'Something went wrong. Please try again.',
  },
  {
    route: 'loyaltyGPCScreen',
    consumer: 'late',
    params: { gpcId: gpcId('US', 'latePayment') },
    see: 'You made a late payment.',
    under: 'Three in a row',
  },
  {
    route: 'loyaltyGPCScreen',
    consumer: 'many',
    params: { gpcId: gpcId('US', 'missed') },
    see: /just missed out this time/,
  },
  {
    route: 'loyaltyGPCSuccessScreen',
    consumer: 'jordan',
    params: { challenge: WON },
    see: ['Your team completed the 100 point challenge', '+120', 'Share'],
  },
  { route: 'loyaltyJoinGPCScreen', consumer: 'jordan', see: 'Weekend double' },
  {
    route: 'loyaltyGPCLatePaymentBottomSheet',
    consumer: 'jordan',
    see: 'You made a late payment.',
  },
];
