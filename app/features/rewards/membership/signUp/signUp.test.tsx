/*
 * Checks where the sign-up screen and the price review send a user, and what the join button does
 * for each set of required steps. The tables seed the store before the screen opens, with
 * navigation stubbed, and compare the routes that were asked for. The last test runs against a
 * test back-end that first fails and then recovers.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import { environment } from '#/core/config/environment';
import { NavigationService } from '#/core/navigation/NavigationService';
import { updateDeviceContactless } from '#/features/service/device/actions';
import { membershipStatus, PLAN } from '#/test/membership';
import { showScreen } from '#/test/showScreen';
import { startApp } from '#/test/startApp';
import { CREATE_MEMBERSHIP_REQUEST, GET_MEMBERSHIP_STATUS_REQUEST } from '../actions';
import { MembershipConfirmPurchase } from '../billing/MembershipConfirmPurchase';
import { MembershipSignUp } from './MembershipSignUp';

// Jest hoists this above the imports, so the screens get the empty component when they load.
jest.mock('#/core/sharedComponents/text/LMHtmlText', () => ({ LMHtmlText: () => null }));

const ENABLED = 'membership-enabled';

let navigate: jest.SpyInstance;
let replace: jest.SpyInstance;
beforeEach(() => {
  // The stubbed return value keeps the real navigation from running; only the calls are recorded.
  navigate = jest.spyOn(NavigationService, 'navigate').mockReturnValue(undefined);
  replace = jest.spyOn(NavigationService, 'navigateReplace').mockReturnValue(undefined);
});

/**
 * Marks a replacing navigation, so that a plain navigate to the same route would not pass for it.
 */
const IN_ITS_PLACE = ' in its place';

/**
 * Plain navigations are listed before replacing ones, whatever their order in time. That is enough
 * here, as a case expects one destination at most.
 */
const destinations = () => [
  ...navigate.mock.calls.map(([name]) => name),
  ...replace.mock.calls.map(([{ routeName }]) => routeName + IN_ITS_PLACE),
];

/** Who goes back from there must not be led there again. */
const MANAGEMENT = `membershipManagement${IN_ITS_PLACE}`;

/**
 * What a case leaves out counts as the favourable setting: a plan, a contactless device and the
 * enabled flag. A missing status means that the store has not been told of any.
 */
interface Case {
  status?: string;
  hasPlan?: boolean;
  flags?: string[];
  isContactless?: boolean;
}

/**
 * Without a status no status action is sent at all, which leaves the store in its initial state.
 */
const beforeOpening = ({ status, hasPlan = true, isContactless = true }: Case) => [
  updateDeviceContactless({ isDeviceContactlessCompatible: isContactless }),
  ...(status ? [membershipStatus({ status, eligiblePlans: hasPlan ? [PLAN] : [] })] : []),
];

// An undefined route means that the user stays. 'refunded' stays because the routing has no case
// for it.
test.each<[Case, string | undefined]>([
  [{ status: 'inactive', flags: [] }, 'stores'],
  [{}, undefined],
  [{ status: 'inactive' }, undefined],
  [{ status: 'inactive', hasPlan: false }, 'stores'],
  [{ status: 'inactive', isContactless: false }, 'walletTab'],
  [{ status: 'active' }, 'walletTab'],
  [{ status: 'active_pending_confirmation' }, 'membershipConfirmation'],
  [{ status: 'payment_overdue' }, MANAGEMENT],
  [{ status: 'pending_cancellation' }, MANAGEMENT],
  [{ status: 'user_cancelled' }, MANAGEMENT],
  [{ status: 'ineligible' }, 'stores'],
  [{ status: 'admin_cancelled' }, 'stores'],
  [{ status: 'refunded' }, undefined],
])('the sign-up sends %j to %s', (given, route) => {
  // In development the contactless check is skipped, and the case that expects 'walletTab' for
  // such a device would fail.
  jest.replaceProperty(environment, 'isDev', false);
  const { flags = [ENABLED], status } = given;
  const { find } = showScreen(<MembershipSignUp />, { flags, before: beforeOpening(given) });
  // The whole list is compared, so a second navigation fails the test too.
  expect(destinations()).toEqual(route ? [route] : []);
  // The status is fetched just when the case gives none.
  expect(Boolean(find(GET_MEMBERSHIP_STATUS_REQUEST))).toBe(!status);
});

// Unlike the sign-up, the review lets a user with a cancelled membership stay instead of leading
// to the management screen.
test.each([
  ['user_cancelled', undefined],
  ['inactive', undefined],
  ['active', 'walletTab'],
  ['active_pending_confirmation', 'membershipConfirmation'],
  ['payment_overdue', MANAGEMENT],
  ['ineligible', 'stores'],
])('the review of the price sends who is %s to %s', (status, route) => {
  showScreen(<MembershipConfirmPurchase />, { before: beforeOpening({ status }) });
  expect(destinations()).toEqual(route ? [route] : []);
});

// The first two rows differ only in the bypass flag. The last has no route, because a credit check
// alone sends a request instead of navigating.
test.each([
  [{ idv: true, creditCheck: true }, [], 'idvConfirmInfo'],
  [{ idv: true, creditCheck: true }, ['membership-signup-bypass'], 'membershipConfirmPurchase'],
  [{ idv: false, creditCheck: false }, [], 'membershipConfirmPurchase'],
  [{ idv: false, creditCheck: true }, [], undefined],
])('with the steps %j and the flags %j "Get started" opens %s', (steps, flags, route) => {
  const plan = { ...PLAN, requiredSignupSteps: steps };
  const isContactless = updateDeviceContactless({ isDeviceContactlessCompatible: true });
  const { find } = showScreen(<MembershipSignUp />, {
    flags: [ENABLED, ...flags],
    before: [isContactless, membershipStatus({ status: 'inactive', eligiblePlans: [plan] })],
  });
  fireEvent.press(screen.getByTestId('joinBtn'));
  expect(destinations()).toEqual(route ? [route] : []);
  // When a route is expected, no request may have been sent, so there is no action and no data.
  // Otherwise the data must be an empty object.
  expect(find(CREATE_MEMBERSHIP_REQUEST)?.data).toEqual(route ? undefined : {});
});

test('who could not be told of the offer asks again', async () => {
  const app = await startApp('jordan');
  app.backEnd.fail('GET membership-status', '500');
  // A null status makes the routing fetch as the screen opens. The failure has to be set up before
  // that, and lifted before the button is pressed.
  await app.send(membershipStatus({ status: null }));
  await app.show(<MembershipSignUp />);
  app.backEnd.mend();
  fireEvent.press(await screen.findByText('Try again'));
  await app.settle();
  expect(screen.getByTestId('joinBtn')).toBeTruthy();
});
