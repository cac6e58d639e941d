import { createSelector } from 'reselect';

import { getCountryCode } from '#/core/requests/context';
import type { RootState } from '#/core/state/types';
import { getIsLumoraCardAdded } from '#/features/inStore/lumoraCard/selectors';
import { isGhostCardOrder, isInStoreOrder } from '#/features/paying/orders/orderHelpers';
import { getOrderItems, getOrdersState } from '#/features/paying/orders/selectors';
import { getIsEnrolled } from '../selectors';
import { type AchievementId, getAchievementsList } from './achievements';

const getCompleteAchievements = createSelector(
  [getIsEnrolled, getOrderItems, getIsLumoraCardAdded],
  (isEnrolled, items, isCardAdded): Record<AchievementId, boolean> => {
    const orders = Object.values(items);
    return {
      downloadApp: true,
      joinNuvraRewards: isEnrolled,
      firstPurchase: orders.length > 0,
      shopSUP: orders.some(isGhostCardOrder),
      setUpLMCard: isCardAdded,
      inStorePurchase: orders.some(isInStoreOrder),
    };
  },
);

export const getIsAchievementComplete = (id: AchievementId) => (state: RootState) =>
  getCompleteAchievements(state)[id];

const MADE_BY_SOME_ORDER: AchievementId[] = ['shopSUP', 'inStorePurchase'];

/** Whether an older order, which isn't loaded yet, may have completed an achievement. */
export const getNeedsOlderOrders = (state: RootState) => {
  const { hasDoneFirstFetch, isFetching, isFetchingEnabled, errorMessage } = getOrdersState(state);
  const mayLoad = hasDoneFirstFetch && !isFetching && isFetchingEnabled && !errorMessage;
  return (
    mayLoad &&
    getIsAchievementComplete('firstPurchase')(state) &&
    getAchievementsList(getCountryCode()).some(
      ({ id }) => MADE_BY_SOME_ORDER.includes(id) && !getIsAchievementComplete(id)(state),
    )
  );
};

export const getCompletedAchievementCount = (state: RootState) =>
  getAchievementsList(getCountryCode()).filter(({ id }) => getIsAchievementComplete(id)(state))
    .length;

/** So it is where the country has no achievements. */
export const getQuestComplete = (state: RootState) =>
  getCompletedAchievementCount(state) === getAchievementsList(getCountryCode()).length;
