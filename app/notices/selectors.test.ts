/*
 * Runs the notice actions and selectors against a store from startSagas, first without and then
 * with the feature flags that let loyalty notices count.
 */
import { startSagas } from '../../test/sagaStore';
import { setFlags } from '../featureFlags/actions';
import { addNotificationItem, removeChannelNotifications } from './actions';
import { getNotifications, getNotificationsCountByChannels } from './selectors';

it('counts the notices of some channels, those of loyalty only while their indicator is on', () => {
  const { dispatch, getState } = startSagas();
  const count = (...channels: ('loyalty' | 'in-store')[]) =>
    getNotificationsCountByChannels(channels)(getState());
  dispatch(addNotificationItem({ channel: 'loyalty', text: 'Tutorial' }));
  dispatch(addNotificationItem({ channel: 'in-store' }));
  dispatch(addNotificationItem({ channel: 'loyalty', text: 'New Tier Unlocked' }));
  // Two loyalty notices are stored by now, yet they count as 0 until the flags are on. An empty
  // list of channels also gives 0.
  expect([count(), count('in-store'), count('loyalty')]).toEqual([0, 1, 0]);

  const on = { enabled: true };
  dispatch(
    setFlags({
      'browse-for-guest': on,
      'loyalty-program-v2': on,
      'loyalty-v2-notifications-indicator': on,
    }),
  );
  // The notices added earlier count at once: 2 of loyalty, plus 1 in-store makes 3.
  expect([count('loyalty'), count('loyalty', 'in-store')]).toEqual([2, 3]);

  dispatch(removeChannelNotifications('in-store'));
  expect(getNotifications(getState()).map(({ text }) => text)).toEqual([
    'Tutorial',
    'New Tier Unlocked',
  ]);
});
