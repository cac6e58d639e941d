import AsyncStorage from '@react-native-async-storage/async-storage';

import { LAST_USER_EMAIL } from '#/core/constants/storageKeys';
import requestRoot from '#/core/requests/sagas';
import { newAccessTokenReceived, USER_EMAIL_SET } from '#/features/comingIn/auth/actions';
import { COMPLETE_CARD_ADD_SUCCESS } from '#/features/paying/cards/actions';
import { fakeBackEnd, NOT_FOUND, reply } from '#/test/fakeBackEnd';
import { startSagas } from '#/test/sagaStore';
import * as actions from './actions';
import { consumerRoot } from './sagas';

const start = () => {
  const store = startSagas(requestRoot, consumerRoot);
  store.dispatch(newAccessTokenReceived({ accessToken: 'a', expiresInSeconds: 900 }));
  store.dispatch(actions.setRegionData('OCEANIA', 'NZ'));
  return store;
};

test.each([actions.FETCH_CONSUMER_REQUEST, COMPLETE_CARD_ADD_SUCCESS])(
  '%s loads the consumer and remembers the e-mail',
  async type => {
    fakeBackEnd({ 'GET oceania/v1/consumers': { id: '7', email: 'jo@example.com' } }, NOT_FOUND);
    await AsyncStorage.clear();
    const store = start();
    store.dispatch({ type, data: {} });
    expect((await store.seen(USER_EMAIL_SET)).userEmail).toBe('jo@example.com');
    expect(store.getState().consumer).toMatchObject({ id: '7', isFetching: false });
    expect(await AsyncStorage.getItem(LAST_USER_EMAIL)).toBe('jo@example.com');
  },
);

test.each([{ email: 'jo@example.com' }, null, ''])(
  'the record %j is a failed load',
  async record => {
    fakeBackEnd({ 'GET consumers': record });
    const store = start();
    store.dispatch(actions.fetchConsumer());
    await store.seen(actions.FETCH_CONSUMER_FAILURE);
    expect(store.getState().consumer).toMatchObject({ id: null, email: null, countryCode: 'NZ' });
  },
);

test('lists the sessions anew after one was ended', async () => {
  const left = [{ id: '2', type: 'web' }];
  const { calls: sent } = fakeBackEnd(
    {
      'DELETE oceania/v1/consumers/sessions/app/1': {},
      'GET oceania/v1/consumers/sessions': left,
    },
    NOT_FOUND,
  );
  const store = start();
  store.dispatch(actions.logoutConsumerSession('app', '1'));
  await store.seen(actions.FETCH_CONSUMER_SESSIONS_SUCCESS);
  expect(store.getState().consumer).toMatchObject({ sessions: left, isFetching: false });
  expect(sent).toHaveLength(2);
});

test('reads all preferences after a login', async () => {
  fakeBackEnd(
    {
      'GET oceania/v1/consumers/subscriptions/marketing': {
        status: 'SUBSCRIBED',
        email: 'SUBSCRIBED',
        pushNotification: 'UNSUBSCRIBED',
      },
      'GET oceania/proxy/nz/v1/inbox/preference': { optIn: true },
      'GET oceania/proxy/nz/ads/v1/consumers/subscriptions': { personalizedAds: 'UNDECIDED' },
    },
    NOT_FOUND,
  );
  const store = start();
  store.dispatch(actions.fetchSubscriptionStatus());
  store.dispatch(actions.fetchConsumerInboxAction());
  store.dispatch(actions.fetchConsumerPersonalizedAdsAction());
  await store.seen(actions.FETCH_CONSUMER_INBOX_TOGGLE_SUCCESS);
  await store.seen(actions.FETCH_SUBSCRIPTION_STATUS_SUCCESS);
  await store.seen(actions.FETCH_CONSUMER_PERSONALIZED_ADS_SUCCESS);
  expect(store.getState().consumer).toMatchObject({
    isPosting: false,
    isSubscribed: true,
    marketingSubscription: {
      emailOptin: true,
      pushNotificationOptin: false,
      inboxOptin: true,
      personalizedAdsOptin: true,
    },
  });
});

test('sends the last of quick changes of the marketing switch', async () => {
  const { calls: sent } = fakeBackEnd(
    { 'DELETE oceania/v1/consumers/subscriptions/marketing': {} },
    NOT_FOUND,
  );
  const store = start();
  [true, false, true, false].forEach(choice => store.dispatch(actions.toggleSubscription(choice)));
  await store.seen(actions.TOGGLE_SUBSCRIPTION_SUCCESS);
  expect(sent).toHaveLength(1);
  expect(store.getState().consumer.isSubscribed).toBe(false);
});

test('changes one marketing channel and leaves the other, refused or not', async () => {
  const path = 'POST oceania/v1/consumers/subscriptions/marketing';
  const { calls: sent } = fakeBackEnd({ [path]: {} }, NOT_FOUND);
  const store = start();
  store.dispatch(actions.toggleSubscriptionPushNew(true));
  await store.seen(actions.TOGGLE_SUBSCRIPTION_SUCCESS_PUSH_NEW);

  fakeBackEnd({ [path]: reply(500) }, NOT_FOUND);
  store.dispatch(actions.toggleSubscriptionEmailNew(true));
  await store.seen(actions.TOGGLE_SUBSCRIPTION_FAILURE_EMAIL_NEW);
  expect(sent[0]?.body).toEqual({ email: 'UNSUBSCRIBE', pushNotification: 'SUBSCRIBE' });
  expect(store.getState().consumer.marketingSubscription).toMatchObject({
    pushNotificationOptin: true,
    emailOptin: false,
  });
});
