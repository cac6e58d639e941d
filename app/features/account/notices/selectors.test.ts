import { setFlags } from '#/core/featureFlags/actions';
import { startSagas } from '#/test/sagaStore';
import { addNotificationItem, removeChannelNotifications } from './actions';
import { getNotifications, getNotificationsCountByChannels } from './selectors';

it('counts the notices of some channels, those of loyalty only while their indicator is on', () => {
  const store = startSagas();
  const count = (...channels: ('loyalty' | 'in-store')[]) =>
    getNotificationsCountByChannels(channels)(store.getState());
  store.dispatch(addNotificationItem({ channel: 'loyalty', text: 'Tutorial' }));
  store.dispatch(addNotificationItem({ channel: 'in-store' }));
  store.dispatch(addNotificationItem({ channel: 'loyalty', text: 'New Tier Unlocked' }));
  expect([count(), count('in-store'), count('loyalty')]).toEqual([0, 1, 0]);

  const on = { enabled: true };
  store.dispatch(
    setFlags({
      'browse-for-guest': on,
      'loyalty-program-v2': on,
      'loyalty-v2-notifications-indicator': on,
    }),
  );
  expect([count('loyalty'), count('loyalty', 'in-store')]).toEqual([2, 3]);

  store.dispatch(removeChannelNotifications('in-store'));
  expect(getNotifications(store.getState()).map(({ text }) => text)).toEqual([
    'Tutorial',
    'New Tier Unlocked',
  ]);
});
