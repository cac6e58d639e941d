/** Mistakes that must not pass `types` and `lint`, which fail where one of them does. Nothing here runs. */
import { useNavigation } from '@react-navigation/native';

import { resetToLaunch, showModal } from '#/core/navigation/actions';
import type { ScreenProps } from '#/core/navigation/lazyScreen';
import { NavigationService } from '#/core/navigation/NavigationService';
import { byFlag, route } from '#/core/navigation/route';
import {
  LUMORA_REQUEST,
  MOBILE_API_PROXY_REQUEST,
  SHOP_DIRECTORY_REQUEST,
} from '#/core/requests/actionTypes';
import { apiEndpoints } from '#/core/requests/apiEndpoints';
import { core, get } from '#/core/requests/endpoints/call';
import { ensureToken } from '#/core/requests/ensureToken';
import { request, routineRequest } from '#/core/requests/request';
import { action, type Action, type AppAction } from '#/core/state/actions';
import { all, call, put, select, take, takeEvery } from '#/core/state/effects';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { HasFailed } from '#/core/state/loading/selectors';
import { getStore } from '#/core/state/storeHolder';
import type { RootState, Saga } from '#/core/state/types';
import { FETCH_CONSUMER_PROMO_WALLET } from '#/features/account/consumer/actions';
import { getConsumerId } from '#/features/account/consumer/selectors';
import {
  GET_CREDIT_LIMIT_FAILURE,
  GET_CREDIT_LIMIT_REQUEST,
  GET_CREDIT_LIMIT_SUCCESS,
  SET_CREDIT_LIMIT_AMOUNT,
  setCreditLimitAmount,
} from '#/features/account/creditLimit/actions';
import {
  FETCH_INBOX_MESSAGES_FAILURE,
  FETCH_INBOX_MESSAGES_SUCCESS,
} from '#/features/account/inbox/actions';
import { getLumoraCardRoutine } from '#/features/inStore/lumoraCard/actions';
import {
  LIST_PROMO_EVENTS_FAILURE,
  LIST_PROMO_EVENTS_SUCCESS,
} from '#/features/rewards/promoEvents/actions';

declare const takesText: (text: string) => void;

export function actions(taken: AppAction) {
  // @ts-expect-error a type that no table holds
  action('creditLimit/NO_SUCH_TYPE');
  // @ts-expect-error a field of the wrong type
  action(SET_CREDIT_LIMIT_AMOUNT, { amount: '5' });
  // @ts-expect-error fields that are left out
  action(SET_CREDIT_LIMIT_AMOUNT);
  // @ts-expect-error a field of another action
  if (taken.type === GET_CREDIT_LIMIT_REQUEST) return taken.amount;
  return undefined;
}

export function failures(state: RootState) {
  // @ts-expect-error a type whose failure isn't kept
  return HasFailed(state, FETCH_CONSUMER_PROMO_WALLET);
}

export function useHooks() {
  // @ts-expect-error an action without its fields
  useAppDispatch()({ type: SET_CREDIT_LIMIT_AMOUNT });
  // @ts-expect-error a slice that the store doesn't have
  useAppSelector(state => state.noSuchSlice);
}

export function* effects(worker: (taken: Action<typeof SET_CREDIT_LIMIT_AMOUNT>) => Saga): Saga {
  // @ts-expect-error a selector's null, overlooked
  takesText(yield* select(getConsumerId));
  // @ts-expect-error a wrong argument
  yield* call(takesText, 5);
  // @ts-expect-error a flow's result, taken for another
  (yield* call(ensureToken)) satisfies number;
  // @ts-expect-error the results of `all`, mixed up
  takesText((yield* all([call(ensureToken), select(getConsumerId)]))[1]);
  // @ts-expect-error a misspelt field
  yield* put({ type: SET_CREDIT_LIMIT_AMOUNT, amuont: 5 });
  // @ts-expect-error waiting for a type that nobody sends
  yield* take('creditLimit/NO_SUCH_TYPE');
  // @ts-expect-error waiting for an outcome that may be another flow's
  yield* take(GET_CREDIT_LIMIT_SUCCESS);
  // @ts-expect-error the worker of another action
  yield* takeEvery(GET_CREDIT_LIMIT_REQUEST, worker);
  // @ts-expect-error `yield` without its star
  yield select(getConsumerId);
  // @ts-expect-error a bare promise
  yield Promise.resolve();
  // oxlint-disable-next-line typescript/no-floating-promises -- no `yield*` at all
  put(setCreditLimitAmount(5));
  // oxlint-disable-next-line typescript/no-misused-promises -- nor where the answer is asked for
  if (!select(getConsumerId)) return;
}

export function* requests(): Saga {
  const page = {
    type: MOBILE_API_PROXY_REQUEST,
    apiFunction: apiEndpoints.doFetchConsumerInboxRequest,
    apiArgumentsArray: [0] as [number],
    successType: FETCH_INBOX_MESSAGES_SUCCESS,
    successArgs: { isLoadMore: true },
    failureType: FETCH_INBOX_MESSAGES_FAILURE,
    failureArgs: { isLoadMore: true },
  } as const;
  const { successArgs: _, ...withoutSuccessArgs } = page;
  const { apiArgumentsArray: __, ...withoutArguments } = page;
  const limit = {
    apiFunction: apiEndpoints.doGetCreditLimit,
    successType: GET_CREDIT_LIMIT_SUCCESS,
    failureType: GET_CREDIT_LIMIT_FAILURE,
  } as const;
  const events = {
    apiFunction: apiEndpoints.doListActivePromoEvents,
    successType: LIST_PROMO_EVENTS_SUCCESS,
    failureType: LIST_PROMO_EVENTS_FAILURE,
  } as const;
  yield* request(page);
  yield* request({ ...events, type: SHOP_DIRECTORY_REQUEST });
  const outcome = yield* request(limit);

  // @ts-expect-error the data of what may be a failure
  takesText(outcome.data.creditLimit.currency);
  // @ts-expect-error a wrong argument
  yield* request({ ...page, apiArgumentsArray: ['0'] });
  // @ts-expect-error a missing argument
  yield* request({ ...page, apiArgumentsArray: [] });
  // @ts-expect-error all arguments missing
  yield* request(withoutArguments);
  // @ts-expect-error an endpoint of the proxy, sent to the core back-end
  yield* request({ ...page, type: LUMORA_REQUEST });
  // @ts-expect-error an endpoint of the core back-end, sent to the proxy
  yield* request({ ...limit, type: MOBILE_API_PROXY_REQUEST });
  // @ts-expect-error an endpoint for guests, sent where a log-in is asked for
  yield* request(events);
  // @ts-expect-error an answer that isn't the success action's
  yield* request({ ...limit, apiFunction: apiEndpoints.doFetchConsumerSessionsRequest });
  // @ts-expect-error an answer that its endpoint doesn't declare
  yield* request({ ...limit, apiFunction: core(() => get('consumers/limit')) });
  // @ts-expect-error a success action without its own fields
  yield* request(withoutSuccessArgs);
  // @ts-expect-error fields that the success action doesn't have
  yield* request({ ...limit, successArgs: { isLoadMore: true } });
  // @ts-expect-error a request that goes round `request`
  yield* put(limit);

  const card = { routine: getLumoraCardRoutine, apiFunction: apiEndpoints.doGetLumoraCardRequest };
  yield* routineRequest({ ...card, apiArgumentsArray: [] });
  // @ts-expect-error an argument too many in a routine's request
  yield* routineRequest({ ...card, apiArgumentsArray: [1] });
}

export function useRoutes({ navigation }: ScreenProps) {
  // @ts-expect-error no such route
  NavigationService.navigate('inboxNotification');
  // @ts-expect-error the screen requires params
  NavigationService.navigate('emailRecoveryPrompt');
  // @ts-expect-error a required param is missing
  NavigationService.push('emailRecoveryPrompt', { email: 'jo@example.com' });
  // @ts-expect-error a param of the wrong type
  NavigationService.replace('loginDecline', { isResetPassword: 'yes' });
  // @ts-expect-error a param that the screen doesn't take
  showModal('inboxNotifications', { orderId: '1' });
  // @ts-expect-error a navigator's action opens nothing when it is sent to the store
  useAppDispatch()(resetToLaunch());
  // @ts-expect-error nor when a flow puts it
  void put(showModal('onboarding'));
  // @ts-expect-error nor through the store's holder
  getStore().dispatch(resetToLaunch());
  // @ts-expect-error a screen's own `navigation` opens no other screen
  navigation.navigate('login');
  // @ts-expect-error nor does the hook's
  useNavigation().navigate('login');

  const generations = {
    on: route(async () => (props: { orderId: string }) => props.orderId),
    off: route(async () => (props: { orderNumber: string }) => props.orderNumber),
  };
  const eitherGeneration = byFlag(() => true, generations);
  // @ts-expect-error a caller has to serve both generations
  eitherGeneration.screen?.({ orderId: '1' });
}
