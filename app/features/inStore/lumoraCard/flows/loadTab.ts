import type { Task } from 'redux-saga';

import { environment } from '#/core/config/environment';
import { isIPad } from '#/core/helpers/platform';
import { navigateUnchecked, showInCardTab, SWITCH_TAB } from '#/core/navigation/actions';
import { NavigationService } from '#/core/navigation/NavigationService';
import { isOnShow, watchLeaving } from '#/core/navigation/presence';
import type { RouteName, RouteParams } from '#/core/navigation/routeParams';
import { ask, cancel, put, select, selectState, spawn, take } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { untilSignOut } from '#/features/comingIn/auth/untilSignOut';
import * as membership from '#/features/rewards/membership/actions';
import { getShouldShowMemberActive } from '#/features/rewards/membership/activeMemberSelectors';
import { fetchWaitlist } from '#/features/rewards/membership/flows/status';
import {
  getIsMembershipPendingConfirmation,
  getMembershipEnabled,
  getMembershipStatus,
} from '#/features/rewards/membership/selectors';
import { getIsDeviceContactlessCompatible } from '#/features/service/device/selectors';
import { captureException } from '#/platform/measuring/crashReporting';
import {
  LOAD_LUMORA_CARD_TAB,
  loadLumoraCardTabDone,
  setSkipTutorial,
  UPDATE_LUMORA_CARD_ADDED_TO_WALLET,
} from '../actions';
import { getIsIdentityDue, IN_STORE_IDENTITY } from '../openCardSetUp';
import { getHasAttemptedFetch, getIsLumoraCardAdded, getSkipTutorial } from '../selectors';
import { showTryAgainError } from './createCard';
import { quietFetch } from './getCard';
import { passIdCheck } from './passIdCheck';

/** A stack that is just mounting doesn't name its screen yet. */
const isOnTab = () => isOnShow('walletTab', 'lumoraCardInStore');

/** Tells whether it is now known if the consumer has a card, whether or not one is pretended. */
function* fetchCard(): Saga<boolean> {
  yield* ask(quietFetch(), UPDATE_LUMORA_CARD_ADDED_TO_WALLET);
  const { hasAttemptedFetch, lumoraCardNotFound } = (yield* selectState()).lumoraCard;
  return hasAttemptedFetch || lumoraCardNotFound;
}

/** Members without a card are led elsewhere, so it has to be known who is one. Who has a card isn't kept waiting. */
function* loadMembership(): Saga {
  const state = yield* selectState();
  const isAwaited = getMembershipStatus(state) === null && !getIsLumoraCardAdded(state);
  if (isAwaited) yield* fetchWaitlist();
  const question = membership.getMembershipStatus();
  if (isAwaited && (yield* select(getMembershipEnabled)))
    yield* ask(question, [
      membership.GET_MEMBERSHIP_STATUS_SUCCESS,
      membership.GET_MEMBERSHIP_STATUS_FAILURE,
    ]);
  else yield* put(question);
}

/** Over the tab, and in place of any other screen. */
const openScreen = <Name extends RouteName>(routeName: Name, params: RouteParams[Name]) =>
  isOnTab()
    ? NavigationService.dispatch(navigateUnchecked(routeName, params))
    : NavigationService.navigateReplace({ routeName, params });

function* openSetUp(): Saga {
  const state = yield* selectState();
  const isMember = getShouldShowMemberActive(state);
  if (!isMember && !getSkipTutorial(state)) {
    yield* put(setSkipTutorial(true));
    openScreen('lumoraCardTutorial', {});
  } else if (!isMember && getIsIdentityDue(state)) {
    // Who goes back from there is to find the tab, and not the same screen again.
    yield* put(loadLumoraCardTabDone());
    openScreen('idvConfirmInfo', IN_STORE_IDENTITY);
  } else {
    openScreen('lumoraCardAddToWallet', { fromCardScreen: true });
  }
}

/** A load that ends without marking the tab as loaded starts again when the tab next has the focus. */
function* doLoadLumoraCardTab(): Saga {
  const { isDev } = environment;
  try {
    if (!isDev && (isIPad || !(yield* select(getIsDeviceContactlessCompatible)))) {
      NavigationService.dispatch(showInCardTab('lumoraCardIncompatible'));
      return;
    }
    // A press on another tab cancels this flow; who leaves in another way has to be noticed.
    const hasLeft = watchLeaving();
    const isKnown = (yield* select(getHasAttemptedFetch)) || (yield* fetchCard());
    if (!isKnown && !isDev) {
      if (!hasLeft()) yield* showTryAgainError();
      return;
    }

    // Also beneath the check of a log-in, which may have opened over the tab meanwhile.
    yield* loadMembership();
    if (!(yield* passIdCheck(hasLeft))) return;

    if (yield* select(getIsMembershipPendingConfirmation)) {
      openScreen('membershipConfirmation', {});
    } else if (yield* select(getIsLumoraCardAdded)) {
      yield* put(loadLumoraCardTabDone());
    } else {
      yield* openSetUp();
    }
  } catch (error) {
    captureException(error);
  }
}

/** A second load runs beside the first, and leaving the tab cancels the last one. */
export function* watchLoadLumoraCardTab(): Saga {
  let last: Task | undefined;
  while (true) {
    const { type } = yield* take([SWITCH_TAB, LOAD_LUMORA_CARD_TAB]);
    if (type === LOAD_LUMORA_CARD_TAB) last = yield* spawn(untilSignOut(doLoadLumoraCardTab));
    else if (last) yield* cancel(last);
  }
}
