import { getOptionsChangePaymentDateEnabled } from '#/core/featureFlags/selectors';
import { apiEndpoints } from '#/core/requests/apiEndpoints';
import { request } from '#/core/requests/request';
import type { Action } from '#/core/state/actions';
import { delay, put, select } from '#/core/state/effects';
import type { RootState, Saga } from '#/core/state/types';
import {
  enableFetching,
  LIST_ORDERS_FAILURE,
  LIST_ORDERS_SUCCESS,
  type LIST_ORDERS_WITH_API_FILTER_REQUEST,
} from '../actions';
import type { OrderState } from '../orderEnums';
import { getFetchedOrdersWithFilter, getIsFetchingEnabled, getOrdersState } from '../selectors';
import { doShowChangeNextPaymentTooltip } from './hintSagas';

const FILTER_NAMES = { ACTIVE: 'ACTIVE', COMPLETED: 'INACTIVE', ALL: 'ALL' };

const PAGING_PAUSE = 500;

/**
 * Where the next page begins. An old order that came by another road, with the owing instalments or by a link,
 * must not decide: every order above it would be skipped.
 */
const getLastOrderId = (state: RootState, filter: OrderState) => {
  const { [filter]: listed, ALL: lowestOfAll = 0 } = getOrdersState(state).lowestListedIds;
  if (Number.isFinite(listed)) return listed;
  const ids = getFetchedOrdersWithFilter(FILTER_NAMES[filter])(state)
    .map(({ id }) => id)
    .filter(id => id >= lowestOfAll);
  return ids.length > 0 ? Math.min(...ids) : null;
};

export function* doListOrdersWithApiFilter({
  pagination,
  filter,
}: Action<typeof LIST_ORDERS_WITH_API_FILTER_REQUEST>): Saga {
  if (yield* select(getOptionsChangePaymentDateEnabled)) yield* doShowChangeNextPaymentTooltip();
  const lastOrderId = pagination ? yield* select(getLastOrderId, filter) : null;
  yield* request({
    apiFunction: apiEndpoints.doListOrdersRequest,
    apiArgumentsArray: [lastOrderId, filter],
    successType: LIST_ORDERS_SUCCESS,
    failureType: LIST_ORDERS_FAILURE,
    reads: 'orders',
    successArgs: { pagination, filter },
  });
}

export function* doEnableFetching({ data }: Action<typeof LIST_ORDERS_SUCCESS>): Saga {
  if ((yield* select(getIsFetchingEnabled)) || !data?.length) return;
  yield* delay(PAGING_PAUSE);
  yield* put(enableFetching());
}
