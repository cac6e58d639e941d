import { setLocale } from '#/core/i18n/locale';
import type { AppAction } from '#/core/state/actions';
import { action } from '#/core/state/actions';
import { rootReducer } from '#/shell/rootReducer';
import * as types from './actions';
import type { GroupPointChallenge } from './types';

const after = (...sent: AppAction[]) =>
  sent.reduce(rootReducer, rootReducer(undefined, sent[0])).loyalty;

const failure = { error: { json: { errorCode: 'GONE' } } };

test('a status without content counts as a stranger’s, and names no day', () => {
  const { status, cycleProgress, changePaymentDate, tiers, isHeldOut } = after(
    action(types.GET_LOYALTY_STATUS_SUCCESS, {
      data: { cycleProgress: { endDate: '2031-04-09' } },
    }),
  );
  expect(status).toMatchObject({
    isEnrolled: false,
    currentTier: '0',
    statusExpirationDate: '',
    isHeldoutFromGroupPointChallenges: true,
    hasDoneFirstFetch: true,
  });
  expect(cycleProgress).toMatchObject({ startDate: '', endDate: 'Apr 09, 2031', nextTier: null });
  expect([changePaymentDate, tiers, isHeldOut]).toEqual([{ content: [] }, [], false]);
});

test('a day is written in the order of its language', async () => {
  const nameDay = () =>
    after(
      action(types.GET_LOYALTY_STATUS_SUCCESS, {
        data: { cycleProgress: { endDate: '2031-04-09' } },
      }),
    ).cycleProgress.endDate;
  await setLocale('fr-FR');
  expect(nameDay()).toBe('9 avr. 2031');
  await setLocale('en-US');
  expect(nameDay()).toBe('Apr 09, 2031');
});

test('offers keep their order, share what the answer tells of all, and need a shop', () => {
  const shop = { merchantShopUrl: 'https://shop.test' };
  const { offers } = after(
    action(types.GET_OFFERS_SUCCESS, {
      data: {
        offers: [
          { ...shop, offerId: 3, status: 'PENDING', merchantShopLogoUrl: '//logo.test' },
          { offerId: 4, status: 'AVAILABLE' },
          { ...shop, offerId: 1, status: 'REDEEMED', channels: 'ONLINE' },
        ],
        availableOffersCount: 2,
        totalPointsForNextOffer: 100,
      },
    }),
    action(types.GET_OFFERS_FAILURE, failure),
  );
  expect(offers).toMatchObject({ availableOffersCount: 2, errorKey: 'GONE' });
  expect(offers.offers).toMatchObject([
    { offerId: 3, status: null, merchantShopLogoUrl: 'https://logo.test', headlineTitle: null },
    { offerId: 1, status: 'REDEEMED', channels: [], totalPointsForNextOffer: 100 },
  ]);
});

test('the switch for paying nothing up front moves at once, and back when that fails', () => {
  const known = action(types.GET_NPUF_ENROLLMENT_SUCCESS, { data: { npufEnrollment: false } });
  const asked = [known, types.changeNPUFEnrollment(true)];
  expect(after(...asked).NPUFEnrollment).toMatchObject({ isEnrolled: true, isFetching: true });
  const failed = after(...asked, action(types.CHANGE_NPUF_ENROLLMENT_FAILURE, failure));
  expect(failed.NPUFEnrollment).toEqual({ isEnrolled: false, isFetching: false, error: false });
});

const member = (consumerUuid: string) => ({
  consumerUuid,
  name: consumerUuid,
  purchaseCount: 0,
  sharedInvitePoints: 0,
});

const team = (challengeUuid: string) => ({
  challengeUuid,
  teamUuid: 'team',
  purchaseCount: 0,
  isCompleted: false,
  users: [member('me'), member('you')],
});

const challenge = (uuid: string) =>
  ({ uuid, isOptedIn: false, shareInvitePointIncentive: 5 }) as GroupPointChallenge;

const listed = (...uuids: string[]) =>
  action(types.GET_LOYALTY_GPC_SUCCESS, { data: uuids.map(challenge) });
const invited = action(types.GET_GPC_TEAM_SUCCESS, {
  data: { groupPointChallenge: challenge('invited') },
});
const joined = (uuid: string) =>
  action(types.GPC_OPT_IN_SUCCESS, { data: { isOptedIn: true, teamCurrentStatus: team(uuid) } });

test.each([
  [
    'from the list',
    [listed('a', 'b'), joined('b')],
    [
      ['a', false],
      ['b', true],
    ],
  ],
  ['from an invite', [listed('a'), invited, joined('invited')], [['invited', true]]],
  ['that is not listed', [listed('a'), joined('b')], [['a', false]]],
])('a challenge joined %s', (_name, sent, challenges) => {
  const { data, challengeFromInvite } = after(...sent).groupPointChallenges;
  expect(data.map(({ uuid, isOptedIn }) => [uuid, isOptedIn])).toEqual(challenges);
  expect(challengeFromInvite).toBeNull();
});

test('an invitation earns its points for who sent it', () => {
  const answer = { groupPointChallengeUuid: 'b', sharedInvite: true, consumerUuid: 'me' };
  const { data } = after(
    listed('a', 'b'),
    joined('b'),
    action(types.GPC_SHARED_INVITE_SUCCESS, { data: answer }),
  ).groupPointChallenges;
  expect(data.map(({ sharedInvite }) => sharedInvite)).toEqual([undefined, true]);
  expect(data[1].teamCurrentStatus?.users?.map(user => user.sharedInvitePoints)).toEqual([5, 0]);
});

test('the name of a gift card comes escaped', () => {
  const data = { data: [{ id: '1', attributes: { name: 'Salt &amp; Co&#39;s' } }] };
  const { giftCards } = after(action(types.GET_GIFT_CARDS_SUCCESS, { data }));
  expect(giftCards.giftCards[0].merchantName).toBe("Salt & Co's");
});
