import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';

import { challengesIn, type ChallengeName } from '#/backend/groupChallenges/challenges';
import { invitationTo, type Invitation } from '#/backend/groupChallenges/teams';
import * as images from '#/core/helpers/base64Image';
import * as permissions from '#/platform/system/permissions.web';
import * as share from '#/platform/system/share.web';
import { EVERY_FAULT } from '#/test/fakeBackEnd';
import { type RunningApp, startApp } from '#/test/startApp';
import { clearGPCFromInvite, getLoyaltyGPC, gpcGetTeam } from '../actions';
import { getGPCByUuid, getGPCFromInvite } from '../selectors';
import type { GroupPointChallenge } from '../types';
import { LoyaltyGPCInfoSection } from './components/LoyaltyGPCInfoSection';
import { LoyaltyGPCContainer } from './LoyaltyGPCContainer';
import { LoyaltyGPCScreen } from './screens/LoyaltyGPCScreen';
import { getGPCUserWasSuccessful } from './team';
import { getGPCHasEnded } from './time';

jest.mock('#/core/helpers/platform', () => ({
  ...jest.requireActual('#/core/helpers/platform'),
  isIOS: false,
  isAndroid: true,
}));

const TEAM = 'GET gpc/*/team/*';
const JOIN = 'POST gpc/opt-in';
const SHARED = 'PUT gpc/add-share-invite-from-user';
const PICTURE = 'data:image/png;base64,AAAA';

beforeEach(() => {
  jest.spyOn(images, 'base64FromImg').mockResolvedValue(PICTURE);
});
afterEach(() => jest.restoreAllMocks());

const idOf = (country: string, wanted: ChallengeName) =>
  challengesIn(country).find(({ name }) => name === wanted)!.uuid;

const press = async (app: RunningApp, name: string | RegExp) => {
  fireEvent.press(screen.getByText(name));
  await app.settle();
};

const openInvitation = async (invitation: Invitation) => {
  const app = await startApp('olivia');
  const { gpcId, teamId } = invitationTo('AU', invitation);
  await app.show(<LoyaltyGPCScreen gpcId={gpcId} teamId={teamId} invite="true" />);
  return { app, gpcId, teamId };
};

test("a friend's team is asked for again after a failure, and joined once", async () => {
  const { app, gpcId, teamId } = await openInvitation('loads-at-second-try');
  await press(app, 'Try again');
  expect(screen.getByText('1 of 4 spots filled')).toBeOnTheScreen();

  const button = screen.getByText('Join team challenge');
  fireEvent.press(button);
  fireEvent.press(button);
  await app.settle();
  expect(app.backEnd.callsOf(JOIN)).toMatchObject([
    { body: { groupPointChallengeTeamUuid: teamId } },
  ]);
  expect(getGPCByUuid(gpcId)(app.getState())?.teamCurrentStatus?.teamUuid).toBe(teamId);
  expect(screen.getByText(/Invite friends \(\+25/)).toBeOnTheScreen();
});

test('an invitation to a team that is no more shows the challenge, and starts a new team', async () => {
  const app = await startApp('olivia');
  const { gpcId, teamId } = invitationTo('AU', 'open');
  await app.send(getLoyaltyGPC());
  const challenge = getGPCByUuid(gpcId)(app.getState());
  app.backEnd.answers[TEAM] = {
    groupPointChallenge: { ...challenge, teamCurrentStatus: null },
  };
  await app.show(<LoyaltyGPCScreen gpcId={gpcId} teamId={teamId} invite="true" />);
  await press(app, 'Join team challenge');
  const [{ body }] = app.backEnd.callsOf(JOIN);
  expect(body).not.toHaveProperty('groupPointChallengeTeamUuid');
});

test('whoever is in a team already keeps it, whatever an invitation says', async () => {
  const { app, gpcId } = await openInvitation('full');
  await press(app, 'Join another team');
  expect(app.backEnd.callsOf(JOIN)).toMatchObject([{ body: { name: 'Olivia' } }]);
  expect(screen.getByText('1 of 4 spots filled')).toBeOnTheScreen();

  const { teamId } = invitationTo('AU', 'open');
  await app.show(<LoyaltyGPCScreen gpcId={gpcId} teamId={teamId} invite="true" />);
  expect(app.backEnd.callsOf(TEAM)).toHaveLength(1);
});

test("an invitation that is left while it loads doesn't take the consumer's own challenges", async () => {
  const app = await startApp('olivia');
  const { gpcId, teamId } = invitationTo('AU', 'open');
  await app.send(getLoyaltyGPC());
  const release = app.backEnd.hold(TEAM);
  await app.send(gpcGetTeam(gpcId, teamId), clearGPCFromInvite());
  release();
  await app.settle();
  expect(getGPCByUuid(gpcId)(app.getState())).toBeDefined();
  expect(getGPCFromInvite(app.getState())).toBeNull();
});

test.each(EVERY_FAULT)('joining fails with %s: the way back is to load again', async fault => {
  const { app, gpcId } = await openInvitation('open');
  app.backEnd.fail(JOIN, fault);
  await press(app, 'Join team challenge');
  await app.waitOut();
  expect(app.backEnd.callsOf(JOIN)).toHaveLength(1);
  expect(app.find('QUEUE_TOAST')).toBeUndefined();

  app.backEnd.mend();
  await press(app, 'Try again');
  const wasAccepted = fault === 'lost after accepted';
  expect(getGPCByUuid(gpcId)(app.getState())?.isOptedIn ?? false).toBe(wasAccepted);
  expect(screen.getByText(wasAccepted ? 'Your team' : 'Join team challenge')).toBeOnTheScreen();
});

const INVITE = /^Invite friends \(/;

test.each([
  ['olivia', 'AU', { picture: PICTURE, url: expect.stringContaining('&invite=true') }],
  ['jordan', 'US', { picture: PICTURE, url: undefined }],
])('%s shares an invitation', async (name, country, content) => {
  const sheet = jest.spyOn(share, 'openShareSheet').mockResolvedValueOnce({ success: false });
  const app = await startApp(name);
  await app.show(<LoyaltyGPCScreen gpcId={idOf(country, 'running')} />);
  await press(app, INVITE);
  expect(sheet).toHaveBeenCalledWith(expect.objectContaining(content));
  expect(app.backEnd.callsOf(SHARED)).toHaveLength(0);

  sheet.mockResolvedValueOnce({ success: true });
  await press(app, INVITE);
  expect(app.backEnd.callsOf(SHARED)).toHaveLength(1);
  expect(screen.getByText('Invite friends')).toBeOnTheScreen();
  expect(screen.getByText(/\+ 30 bonus pts/)).toBeOnTheScreen();
});

test('without a picture the link goes alone', async () => {
  const sheet = jest.spyOn(share, 'openShareSheet').mockResolvedValue({ success: false });
  const app = await startApp('jordan');
  await app.send(getLoyaltyGPC());
  const data = app.getState().loyalty.groupPointChallenges.data.map(challenge => ({
    ...challenge,
    shareJoinGraphic: null,
  }));
  app.backEnd.answers['GET v2/gpc'] = data;
  await app.send(getLoyaltyGPC());
  await app.show(<LoyaltyGPCScreen gpcId={idOf('US', 'running')} openInvite="true" />);
  const url = expect.stringMatching(/\/en-US\/loyalty-gpc\?gpcId=.+&teamId=.+&invite=true$/);
  expect(sheet).toHaveBeenCalledTimes(1);
  expect(sheet).toHaveBeenCalledWith(expect.objectContaining({ url, picture: undefined }));
});

test.each([
  ['granted', 1, false],
  ['denied', 0, false],
  ['never_ask_again', 0, true],
] as const)('a win is shared where the storage is %s', async (answer, shares, hasNote) => {
  jest.spyOn(permissions, 'requestPermission').mockResolvedValue(answer);
  const sheet = jest.spyOn(share, 'openShareSheet').mockResolvedValue({ success: true });
  const app = await startApp('jordan');
  await app.show(<LoyaltyGPCScreen gpcId={idOf('US', 'won')} />);
  await press(app, 'Share');
  expect(sheet).toHaveBeenCalledTimes(shares);
  expect(app.backEnd.callsOf(SHARED)).toHaveLength(0);
  expect(screen.queryByText(/File access is needed/) !== null).toBe(hasNote);
});

test('who comes from a won challenge to another one can share no win there', async () => {
  const app = await startApp('jordan');
  let follow = (_gpcId: string) => {};
  const Route = () => {
    const [gpcId, setGpcId] = useState(idOf('US', 'won'));
    follow = setGpcId;
    return <LoyaltyGPCScreen gpcId={gpcId} />;
  };
  await app.show(<Route />);
  expect(screen.getByText('Share')).toBeOnTheScreen();
  act(() => follow(idOf('US', 'running')));
  expect(screen.getByText(INVITE)).toBeOnTheScreen();
  expect(screen.queryByText('Share')).toBeNull();
});

const showOutcome = async (wanted: ChallengeName, changes: Partial<GroupPointChallenge>) => {
  const app = await startApp('many');
  await app.send(getLoyaltyGPC());
  const listed = getGPCByUuid(idOf('US', wanted))(app.getState())!;
  const challenge = { ...listed, ...changes };
  await app.show(
    <LoyaltyGPCInfoSection
      challenge={challenge}
      challengeHasEnded={getGPCHasEnded(challenge.endTime)}
      userWasSuccessful={getGPCUserWasSuccessful(app.consumer.id, challenge)}
    />,
  );
};

test.each<[ChallengeName, Partial<GroupPointChallenge>, RegExp[]]>([
  ['won', {}, [/You earned/, /^100 Nuvra/]],
  ['won', { sharedInvite: true }, [/You earned/, /^120 Nuvra/]],
  ['won', { eligibleForAward: false }, [/Your teammates completed/]],
  ['missed', {}, [/just missed out/]],
  ['running', { purchaseGoal: 3 }, [/Explore retailers/]],
])('"%s" with %j tells how it went', async (wanted, changes, texts) => {
  await showOutcome(wanted, changes);
  for (const text of texts) expect(screen.getByText(text)).toBeOnTheScreen();
});

test('the sections load whenever they are drawn, and show to whom they are for', async () => {
  const app = await startApp('jordan', { flags: { 'group-point-challenges': false } });
  await app.show(<LoyaltyGPCContainer screenContext="hub" />);
  expect(app.backEnd.callsOf('GET v2/gpc')).toHaveLength(1);
  expect(screen.queryByText(/Challenges/)).toBeNull();
});

test('a failed reload shows its way on in both sections', async () => {
  const app = await startApp('jordan');
  await app.show(<LoyaltyGPCContainer screenContext="hub" />);
  expect(screen.getByText('High five')).toBeOnTheScreen();

  app.backEnd.fail('GET v2/gpc', '500');
  await app.send(getLoyaltyGPC());
  app.backEnd.mend();
  expect(screen.getAllByText('Try again')).toHaveLength(2);
  fireEvent.press(screen.getAllByText('Try again')[0]);
  await app.settle();
  expect(screen.getByText('High five')).toBeOnTheScreen();
});

test('who is no member joins the program first', async () => {
  const app = await startApp('rewards');
  await app.show(<LoyaltyGPCContainer screenContext="shopTab" />);
  await press(app, 'Weekend double');
  expect(app.navigator.current()).toBe('loyaltyOptInBottomSheet');
  expect(app.navigator.params()).toMatchObject({ logParams: { currentScreen: 'Nuvra Hub' } });
});
