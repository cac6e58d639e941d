import { getPromoWalletEnabled } from '#/core/featureFlags/selectors';
import { getStore } from '#/core/state/storeHolder';
import { fetchConsumerPromoWallet } from '#/features/account/consumer/actions';
import { getCreditLimit } from '#/features/account/creditLimit/actions';
import { getIsAuthenticated } from '#/features/comingIn/auth/selectors';
import {
  getAmountDueSummary,
  listOrdersWithApiFilter,
  listOwingPaymentSchedules,
} from './state/loadingActions';

/** What is owed and left to spend, and with which promotions, where something may have been bought. */
export const reloadAfterShopping = () => {
  const { dispatch, getState } = getStore();
  if (!getIsAuthenticated(getState())) return;
  dispatch(getCreditLimit());
  dispatch(listOrdersWithApiFilter());
  dispatch(listOwingPaymentSchedules());
  dispatch(getAmountDueSummary());
  if (getPromoWalletEnabled(getState())) dispatch(fetchConsumerPromoWallet());
};
