import type { AppAction } from '#/core/state/actions';
import { getStore } from '#/core/state/storeHolder';
import { getConsumerId } from '#/features/account/consumer/selectors';

export type Send = (action: AppAction) => unknown;

const consumerNow = () => getConsumerId(getStore().getState());

/** An answer that comes after a sign-out must not reach the next consumer's favourites. */
export const untilConsumerChanges = (dispatch: Send): Send => {
  const asker = consumerNow();
  return action => consumerNow() === asker && dispatch(action);
};
