import { challengesIn } from '../groupChallenges/challenges';
import { type Invitation, invitationTo } from '../groupChallenges/teams';

const INVITATIONS: Record<string, Invitation> = {
  "A friend's challenge team": 'open',
  'A full challenge team': 'full',
  'A challenge team that loads at the second try': 'loads-at-second-try',
};

/** `toLink` makes a path whole. */
export const challengeLinks = (
  countryCode: string,
  toLink: (path: string) => string,
): Record<string, string> => {
  const challenges = challengesIn(countryCode);
  if (challenges.length === 0) return {};
  const linkWith = (params: Record<string, string>) =>
    toLink(`loyalty-gpc?${new URLSearchParams(params).toString()}`);
  const idOf = (wanted: string) => challenges.find(({ name }) => name === wanted)!.uuid;
  return {
    ...Object.fromEntries(
      Object.entries(INVITATIONS).map(([label, name]) => [
        label,
        linkWith({ ...invitationTo(countryCode, name), invite: 'true' }),
      ]),
    ),
    'Invite to a challenge': linkWith({ gpcId: idOf('running'), openInvite: 'true' }),
    'Tell of a won challenge': linkWith({ gpcId: idOf('won'), shareResults: 'true' }),
  };
};
