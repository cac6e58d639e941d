import requestRoot from '#/core/requests/sagas';
import { newAccessTokenReceived } from '#/features/comingIn/auth/actions';
import { fakeBackEnd, NOT_FOUND, reply } from '#/test/fakeBackEnd';
import { fakeNavigator } from '#/test/fakeNavigator';
import { startSagas } from '#/test/sagaStore';
import * as actions from '../actions';
import { consumerRoot } from '../sagas';

test('a deactivated consumer lands on the orders; a refusal stays where it is', async () => {
  const navigator = fakeNavigator();
  fakeBackEnd(
    {
      'PUT oceania/v1/consumers/account/deactivate': reply(409, {
        errorCode: 'pending_orders',
        message: 'Pay first',
      }),
    },
    NOT_FOUND,
  );
  const store = startSagas(requestRoot, consumerRoot);
  store.dispatch(newAccessTokenReceived({ accessToken: 'a', expiresInSeconds: 900 }));
  store.dispatch(actions.setRegionData('OCEANIA', 'NZ'));
  store.dispatch(actions.deactivateConsumer('Other'));
  await store.seen(actions.DEACTIVATE_CONSUMER_FAILURE);
  expect(store.getState().consumer).toMatchObject({ isPosting: false, errorMessage: 'Pay first' });
  expect(navigator.screens).toEqual([]);

  const { calls: sent } = fakeBackEnd(
    {
      'PUT oceania/v1/consumers/account/deactivate': {},
      'GET oceania/v1/consumers': { id: '7' },
    },
    NOT_FOUND,
  );
  store.dispatch(actions.deactivateConsumer('Other'));
  await store.seen(actions.FETCH_CONSUMER_SUCCESS);
  expect(navigator.current()).toBe('ordersManagement');
  expect(sent[0]?.body).toEqual({ deactivateReason: 'Other' });
});
