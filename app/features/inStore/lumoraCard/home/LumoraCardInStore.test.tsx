import AsyncStorage from '@react-native-async-storage/async-storage';
import { NavigationContext } from '@react-navigation/native';
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ContextType } from 'react';

import { orderOwed, ordersOf, settle, spread } from '#/backend/state/orders/orders';
import {
  HAS_SHOWN_IN_STORE_SERVICES_BOTTOM_SHEET,
  HAS_SHOWN_INSTORE_TOOL_TIP,
  HAS_SHOWN_LOCATION_PERMISSIONS_PROMPT,
} from '#/core/constants/storageKeys';
import { NavigationService } from '#/core/navigation/NavigationService';
import { getCreditLimit } from '#/features/account/creditLimit/actions';
import {
  clearSelectedLocation,
  grantLocationPermission,
  LIST_MULTI_LOCATIONS_REQUEST,
  setSelectedLocation,
  storesFetchedAhead,
} from '#/features/inStore/locations/actions';
import {
  clearPreApprovalSummary,
  getCurrentPreApproval,
  INITIATE_GET_PRE_APPROVAL_SUMMARY_FLOW,
} from '#/features/inStore/preApprovals/actions';
import { getPreApprovalError } from '#/features/inStore/preApprovals/selectors';
import { getAmountDueSummary } from '#/features/paying/orders/actions';
import { getOffers } from '#/features/rewards/loyalty/actions';
import { searchQueryChanged } from '#/features/shopping/search/actions';
import { getSearchQuery } from '#/features/shopping/search/selectors';
import { openSearchPlace } from '#/features/shopping/search/shopAndInStore';
import { toggleFilter } from '#/features/shopping/stores/actions';
import { refuse } from '#/test/fakeBackEnd';
import { SUMMARY } from '#/test/inStore';
import { countOf, GET_CARD, membershipIs } from '#/test/serviceCard';
import { type RunningApp, startApp } from '#/test/startApp';
import { eventsNamed } from '#/test/storeCards';
import {
  getLumoraCardRoutine,
  LOAD_LUMORA_CARD_TAB,
  loadLumoraCardTab,
  loadLumoraCardTabDone,
  updateLumoraCardAddedToWatch,
  updateShowRenewToast,
} from '../actions';
import { LumoraCardInStore } from './LumoraCardInStore';

type Options = Parameters<typeof startApp>[1];

const LIMIT = 'GET consumers/limit';
const TIP = "When you're ready to pay in-store";
const NO_SERVICES = { flags: { 'in-store-services': false } };
const AT_SEA = {
  place_id: 'sea',
  main_text: 'Atlantic',
  description: 'Atlantic',
  latitude: 1,
  longitude: -30,
};

const openTab = async (name: string, options: Options = NO_SERVICES) => {
  const app = await startApp(name, options);
  await app.show(<LumoraCardInStore />);
  await app.pass(200);
  return app;
};

const scrollTo = (y: number) =>
  fireEvent.scroll(screen.getByTestId('inStoreHome'), { nativeEvent: { contentOffset: { y } } });

test.each(['newest', 'older'] as const)('%s: the stores follow the chosen place', async flagSet => {
  const app = await openTab('till', { flagSet, ...NO_SERVICES });
  expect(screen.getAllByTestId(/^nearbyCarousel/)).not.toHaveLength(0);
  fireEvent.press(screen.getByTestId('inStoreMapBtn'));
  expect(app.navigator.current()).toBe('storeLocationsModal');
  expect(eventsNamed('Card - Map - Click')).toEqual([{ isInStoreSetup: true }]);

  await app.send(setSelectedLocation(AT_SEA));
  expect(screen.getByText('Atlantic')).toBeTruthy();
  expect(screen.getByTestId('noNearbyStore')).toBeTruthy();
  expect(screen.queryByTestId(/inStoreMapBtn|inStoreSearchBar/)).toBeNull();
  expect(countOf(app, LIST_MULTI_LOCATIONS_REQUEST)).toBe(2);

  // They may have moved on by the second time.
  await app.send(clearSelectedLocation());
  await app.send(clearSelectedLocation());
  expect(countOf(app, LIST_MULTI_LOCATIONS_REQUEST)).toBe(4);
});

test.each([
  ['newest', 'inStoreSearchContainer'],
  ['older', 'lumoraCardSearchModal'],
] as const)('%s: the search forgets the place that was searched for', async (flagSet, route) => {
  const app = await openTab('till', { flagSet, ...NO_SERVICES });
  await app.send(searchQueryChanged('san'));
  fireEvent.press(screen.getByTestId('searchBar'));
  expect(app.navigator.current()).toBe(route);
  expect(getSearchQuery(app.getState())).toBe('');
});

test.each(['newest', 'older'] as const)(
  '%s: stores that failed to load can be asked for again',
  async flagSet => {
    const app = await startApp('till', { flagSet, ...NO_SERVICES });
    await app.send(loadLumoraCardTab());
    app.backEnd.fail('*', '500');
    await app.show(<LumoraCardInStore />);
    await app.pass(2000);
    expect(screen.queryByTestId('noNearbyStore')).toBeNull();
    app.backEnd.mend();
    fireEvent.press(screen.getByText('Try again'));
    await app.pass(2000);
    expect(screen.getAllByTestId(/^nearbyCarousel/)).not.toHaveLength(0);
  },
);

const expired = { id: '1', amount: { amount: '5.00', currency: 'USD' }, expiresAt: '2020-01-01' };

test.each([
  ['all is well', undefined, undefined],
  ['every summary has run out when it arrives', expired, undefined],
  ['the summary fails', undefined, SUMMARY],
  ['every call fails', undefined, '*'],
])('the tab comes to rest where %s', async (_name, summary, failing) => {
  const app = await startApp('till', NO_SERVICES);
  await app.send(loadLumoraCardTab(), clearPreApprovalSummary(), getOffers(true));
  if (summary) app.backEnd.answers[SUMMARY] = summary;
  if (failing) app.backEnd.fail(failing, '500');
  await app.show(<LumoraCardInStore />);
  await app.pass(2000);
  const asked = app.backEnd.calls.length;

  await app.pass(20_000);
  expect(app.backEnd.calls.slice(asked)).toEqual([]);
  expect(countOf(app, INITIATE_GET_PRE_APPROVAL_SUMMARY_FLOW)).toBe(1);
});

/** Gives a way to leave the tab and look at it again. */
const openToLeave = async (app: RunningApp) => {
  let isFocused = true;
  const listeners: (() => void)[] = [];
  const addListener = (_event: string, listener: () => void) => {
    listeners.push(listener);
    return () => {};
  };
  const navigation: unknown = { isFocused: () => isFocused, addListener };
  await app.show(
    <NavigationContext value={navigation as ContextType<typeof NavigationContext>}>
      <LumoraCardInStore />
    </NavigationContext>,
  );
  return async (meanwhile?: () => void) => {
    for (isFocused of [false, true]) {
      act(() => listeners.forEach(listener => listener()));
      await app.pass(2000);
      if (!isFocused) meanwhile?.();
    }
  };
};

test.each([
  ['failed is asked for once more at each new look', 500, 3, /^\$[1-9]/],
  ['was refused is not', 412, 1, /^\$0/],
])('a summary that %s', async (_name, status, times, amount) => {
  const app = await startApp('till', NO_SERVICES);
  await app.send(loadLumoraCardTab(), clearPreApprovalSummary());
  app.backEnd.answers[SUMMARY] = refuse(status, 'overdue_payments');
  const lookAgain = await openToLeave(app);
  await lookAgain();
  delete app.backEnd.answers[SUMMARY];
  await lookAgain();
  expect(app.backEnd.callsOf(SUMMARY)).toHaveLength(times);
  expect(screen.getByTestId('amount')).toHaveTextContent(amount);
});

test('who backs out of the identity check isn’t sent there again', async () => {
  const app = await startApp('policy1-nz', NO_SERVICES);
  // The log-in has opened it too.
  NavigationService.goBack();
  await app.send(loadLumoraCardTabDone(), updateLumoraCardAddedToWatch(true));
  const lookAgain = await openToLeave(app);
  expect(app.navigator.current()).toBe('idCheckModal');
  await lookAgain(() => NavigationService.goBack());
  expect(app.navigator.current()).toBe('tabRoot');
});

test('who was refused for an overdue payment sees the amount once that is paid', async () => {
  const app = await openTab('till-late');
  // As the shop does.
  await app.send(getCreditLimit());
  expect(screen.getByTestId('amount')).toHaveTextContent(/^\$0/);
  for (const order of ordersOf(app.consumer).filter(orderOwed)) {
    settle(spread(order, orderOwed(order)), order.payment);
  }
  await app.send(getAmountDueSummary());
  await app.pass(2000);
  expect(screen.getByTestId('amount')).toHaveTextContent(/^\$[1-9]/);
});

test('who has used up all is told so once, and sees the amount once there is one again', async () => {
  const app = await startApp('till', NO_SERVICES);
  app.backEnd.answers[SUMMARY] = refuse(412, 'invalid_amount');
  app.backEnd.answers[LIMIT] = { creditLimit: { amount: '0.00', currency: 'USD' } };
  await app.send(loadLumoraCardTab(), clearPreApprovalSummary(), getCreditLimit());
  await app.show(<LumoraCardInStore />);
  await app.send(getAmountDueSummary());
  await app.pass(2000);
  expect(app.backEnd.callsOf(SUMMARY)).toHaveLength(1);

  delete app.backEnd.answers[SUMMARY];
  delete app.backEnd.answers[LIMIT];
  await app.send(getAmountDueSummary());
  await app.pass(2000);
  expect(screen.getByTestId('amount')).toHaveTextContent(/^\$[1-9]/);
});

const GET_CARD_QUIETLY = getLumoraCardRoutine.trigger({ showErrorOnFailure: false });

test.each([
  ['a failed look for the card, with nobody signed in', GET_CARD_QUIETLY, true],
  ['a failed look for the card, in a session', GET_CARD_QUIETLY, false],
  ['a failed look for a pre-approval, with nobody signed in', getCurrentPreApproval(), true],
])('the amount shows after %s', async (_what, question, signedOut) => {
  const app = await startApp('till', { signedOut, ...NO_SERVICES });
  if (!signedOut) app.backEnd.answers[GET_CARD] = refuse(429, 'too_many_requests');
  await app.send(question);
  expect(getPreApprovalError(app.getState())).toBeTruthy();
  delete app.backEnd.answers[GET_CARD];
  if (signedOut) await app.logIn();
  await app.show(<LumoraCardInStore />);
  await app.pass(2000);
  expect(screen.getByTestId('amount')).toHaveTextContent(/^\$[1-9]/);
});

test.each([
  ['nocard', true, 'idvConfirmInfo'],
  ['nocard', false, 'lumoraCardAddToWallet'],
  ['nocard-au', true, 'lumoraCardAddToWallet'],
])('%s, identity check %s: the limit shows, and the set-up opens %s', async (name, isOn, route) => {
  const app = await startApp(name, { flags: { 'in-store-idv': isOn, 'in-store-services': false } });
  await app.send(loadLumoraCardTabDone(), openSearchPlace('in-store'), toggleFilter('has_offer'));
  await app.show(<LumoraCardInStore />);
  await app.pass(200);
  expect(screen.getByTestId('amount')).toHaveTextContent(/^\$[1-9]/);
  expect(app.getState().store.activeFilters).toEqual(['has_in_store']);
  expect(screen.queryByText(TIP)).toBeNull();

  fireEvent.press(screen.getByTestId('cardSetupBtn'));
  expect(app.navigator.current()).toBe(route);
});

test('the tip stays until the sheet covers the button, and never returns', async () => {
  const app = await openTab('till');
  scrollTo(47);
  await app.settle();
  expect(screen.getByText(TIP)).toBeTruthy();

  scrollTo(48);
  await app.settle();
  expect(screen.queryByText(TIP)).toBeNull();
  expect(await AsyncStorage.getItem(HAS_SHOWN_INSTORE_TOOL_TIP)).toBe('true');
});

test('the location asks before the services are announced, also where the stores are known', async () => {
  const app = await startApp('till');
  await AsyncStorage.removeItem(HAS_SHOWN_LOCATION_PERMISSIONS_PROMPT);
  await app.send(storesFetchedAhead(AT_SEA));
  await app.show(<LumoraCardInStore />);
  await app.pass(200);
  expect(app.navigator.screens).toEqual(['lumoraCardLocationScreen']);

  NavigationService.goBack();
  await app.send(grantLocationPermission(false));
  expect(app.navigator.current()).toBe('lumoraCardServicesBottomSheet');
});

test.each([
  [null, 1],
  ['true', 0],
])(
  'with the mark %s the services are announced %d times, after the stores',
  async (mark, times) => {
    const app = await startApp('till');
    if (mark) await AsyncStorage.setItem(HAS_SHOWN_IN_STORE_SERVICES_BOTTOM_SHEET, mark);
    const openings = () => app.navigator.screens.filter(name => name.includes('Services')).length;
    const release = app.backEnd.hold('GET carousels');
    await app.show(<LumoraCardInStore />);
    await app.pass(200);
    expect(openings()).toBe(0);

    release();
    await app.settle();
    expect(openings()).toBe(times);
  },
);

test('a renewed member is welcomed back for six seconds', async () => {
  const app = await openTab('till');
  await app.send(updateShowRenewToast(true));
  await app.pass(5000);
  expect(screen.getByText("You're back!")).toBeTruthy();

  await app.pass(3000);
  expect(screen.queryByText("You're back!")).toBeNull();
  expect(app.getState().lumoraCard.showRenewToast).toBe(false);
});

test.each([
  ['till-gb', 'active', true, false],
  ['till', 'active', false, true],
  ['till', 'inactive', false, false],
  ['till-au', 'active', false, false],
])('the small print of %s, membership %s', async (name, status, hasLink, hasDisclaimer) => {
  const app = await openTab(name, { flags: { 'membership-enabled': true } });
  await app.send(membershipIs(status));
  expect(Boolean(screen.queryByTestId('howItWorksLink'))).toBe(hasLink);
  expect(Boolean(screen.queryByText(/is issued by/))).toBe(hasDisclaimer);
});

test.each([
  ['payment_overdue', 'Pay now'],
  ['pending_cancellation', 'Renew'],
])('a membership in the status %s is offered "%s"', async (status, label) => {
  const app = await openTab('till', { flags: { 'membership-enabled': true } });
  await app.send(membershipIs(status));
  expect(screen.getByText(label)).toBeTruthy();
});

test('who is signed out is offered the log-in, and no card is loaded', async () => {
  const app = await openTab('till', { signedOut: true, flags: { 'browse-for-guest': true } });
  expect(screen.getByText('Sign in')).toBeTruthy();
  expect(app.find(LOAD_LUMORA_CARD_TAB)).toBeUndefined();
});
