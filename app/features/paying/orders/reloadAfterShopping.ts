import { getStore } from '#/core/state/storeHolder';
import { getCreditLimit } from '#/features/account/creditLimit/actions';
import { getIsAuthenticated } from '#/features/comingIn/auth/selectors';
import {
  getAmountDueSummary,
  listOrdersWithApiFilter,
  listOwingPaymentSchedules,
} from './state/loadingActions';

/** What is owed and left to spend, where something may have been bought. */
export const reloadAfterShopping = () => {
  const { dispatch, getState } = getStore();
  if (!getIsAuthenticated(getState())) return;
  dispatch(getCreditLimit());
  dispatch(listOrdersWithApiFilter());
  dispatch(listOwingPaymentSchedules());
  dispatch(getAmountDueSummary());
};
