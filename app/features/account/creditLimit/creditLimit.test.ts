import { analyticsTracker } from '#/core/analytics/facade';
import { setFlags } from '#/core/featureFlags/actions';
import { LUMORA_REQUEST } from '#/core/requests/actionTypes';
import { FETCH_CONSUMER_SUCCESS } from '#/features/account/consumer/actions';
import { AMOUNT_DUE_SUMMARY_SUCCESS } from '#/features/paying/orders/actions';
import { startSagas } from '#/test/sagaStore';
import {
  GET_CREDIT_LIMIT_FAILURE,
  GET_CREDIT_LIMIT_REQUEST,
  GET_CREDIT_LIMIT_SUCCESS,
  getCreditLimit as fetchCreditLimit,
} from './actions';
import { creditLimitRoot } from './sagas';
import { getCreditLimit, getErrorMessage, getIsFetching } from './selectors';

const answer = { creditLimit: { amount: '600.50', currency: 'AUD' }, repaymentContract: {} };

const start = (accountStatus = 'REGISTERED') => {
  const store = startSagas(creditLimitRoot);
  store.dispatch({ type: FETCH_CONSUMER_SUCCESS, data: { countryCode: 'AU', accountStatus } });
  return store;
};

test('nothing can be spent until the limit is known; a failure leaves it as it was', () => {
  const trackEvent = jest.spyOn(analyticsTracker, 'fbTrackEvent').mockReturnValue(undefined);
  const store = start();
  expect(getCreditLimit(store.getState())).toEqual({ amount: 0, currency: 'AUD' });
  store.dispatch(fetchCreditLimit());
  expect(getIsFetching(store.getState())).toBe(true);
  store.dispatch({ type: GET_CREDIT_LIMIT_SUCCESS, data: answer });
  expect(getCreditLimit(store.getState())).toEqual({ amount: 600.5, currency: 'AUD' });

  store.dispatch(fetchCreditLimit());
  store.dispatch({ type: GET_CREDIT_LIMIT_FAILURE, error: { json: { errorCode: 'closed' } } });
  expect(getCreditLimit(store.getState()).amount).toBe(600.5);
  expect(getErrorMessage(store.getState())).not.toBeNull();
  expect(trackEvent).toHaveBeenCalledWith('metric_consumer_get_credit_limit', {
    metric: 'failure_closed',
  });
});

test.each(['HARDSHIP', 'PAYMENT_ARRANGEMENT', 'WRITTEN_OFF'])(
  'an account in the state %s has nothing to spend',
  status => {
    const store = start(status);
    store.dispatch(fetchCreditLimit());
    store.dispatch({ type: GET_CREDIT_LIMIT_SUCCESS, data: answer });
    expect(getCreditLimit(store.getState())).toEqual({ amount: 0, currency: 'AUD' });
  },
);

test('a restricted account has nothing to spend after two requests at once', () => {
  const store = start('HARDSHIP');
  store.dispatch(fetchCreditLimit());
  store.dispatch(fetchCreditLimit());
  store.dispatch({ type: GET_CREDIT_LIMIT_SUCCESS, data: answer });
  store.dispatch({ type: GET_CREDIT_LIMIT_SUCCESS, data: answer });
  expect(getCreditLimit(store.getState()).amount).toBe(0);
});

test('what was taken away for an overdue order comes back with what is owed', () => {
  const store = start();
  const load = (overdue: boolean) =>
    store.dispatch({ type: AMOUNT_DUE_SUMMARY_SUCCESS, data: { overdue } });
  load(true);
  store.dispatch({ type: GET_CREDIT_LIMIT_SUCCESS, data: answer });
  load(true);
  expect(getCreditLimit(store.getState()).amount).toBe(0);
  expect(store.find(GET_CREDIT_LIMIT_REQUEST)).toBeUndefined();
  load(false);
  expect(store.find(GET_CREDIT_LIMIT_REQUEST)).toBeDefined();
});

test('nothing is asked for a guest', () => {
  const store = start();
  store.dispatch(setFlags({ 'browse-for-guest': { enabled: true } }));
  store.dispatch(fetchCreditLimit());
  expect(store.find(GET_CREDIT_LIMIT_REQUEST)).toBeUndefined();
  expect(store.find(LUMORA_REQUEST)).toBeUndefined();
});
