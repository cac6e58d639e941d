import { ask } from '#/core/state/effects';
import type { RootState } from '#/core/state/types';
import { FETCH_CONSUMER_SUCCESS, fetchConsumer } from '#/features/account/consumer/actions';
import { getConsumer } from '#/features/account/consumer/selectors';
import type { PreferredPaymentMethod } from '#/features/account/consumer/types';

export const loadPreferredKind = () => ask(fetchConsumer(), FETCH_CONSUMER_SUCCESS);

export const isPreferredKind = (kind: PreferredPaymentMethod) => (state: RootState) =>
  getConsumer(state).preferredPaymentMethod === kind;
