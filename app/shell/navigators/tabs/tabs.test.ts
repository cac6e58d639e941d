import { setFlags } from '#/core/featureFlags/actions';
import { getAvailableTabs } from '#/features/account/consumer/tabSelectors';
import { addNotificationItem } from '#/features/account/notices/actions';
import { startSagas } from '#/test/sagaStore';
import { tabBarOnPress } from './tabBarOnPress';

const withFlags = (...flags: string[]) => {
  const store = startSagas();
  store.dispatch(setFlags(Object.fromEntries(flags.map(flag => [flag, { enabled: true }]))));
  return store;
};

it.each([
  [[], ['stores', 'ordersManagement']],
  [
    ['lumora-card', 'my-lumora-tab'],
    ['stores', 'walletTab', 'myLumoraTab'],
  ],
  [
    ['browse-for-guest', 'lumora-card', 'loyalty-program-v2', 'my-lumora-tab'],
    ['stores', 'walletTab', 'loyalty', 'myLumoraTab'],
  ],
])('with the flags %j the tabs are %j', (flags, tabs) => {
  expect(getAvailableTabs(withFlags(...flags).getState())).toEqual(tabs);
});

const press = (isFocused: boolean, ...tab: Parameters<typeof tabBarOnPress>) => {
  const setParams = jest.fn();
  tabBarOnPress(...tab)({ isFocused: () => isFocused, getParent: () => ({ setParams }) });
  return setParams;
};

it('tells of a press on the tab on show and on another one', () => {
  const { find } = withFlags();
  expect(press(true, 'shopDirectory', 'Store Directory', 'Shop')).toHaveBeenCalledWith({
    title: 'Shop',
  });
  expect(find('RESET_TAB')).toMatchObject({ tabName: 'shopDirectory' });
  press(false, 'ordersManagement', 'Orders', 'Orders');
  expect(find('SWITCH_TAB')).toMatchObject({ tabName: 'ordersManagement' });
  expect(find('POST_ANALYTICS_EVENT')?.eventProperties).toEqual({ tabName: 'Orders' });
});

it('says of the loyalty tab whether it carried a dot', () => {
  const { dispatch, find } = withFlags(
    'browse-for-guest',
    'loyalty-program-v2',
    'loyalty-v2-notifications-indicator',
  );
  dispatch(addNotificationItem({ channel: 'loyalty', text: 'Tutorial' }));
  press(false, 'loyalty', 'Loyalty', 'Rewards');
  expect(find('POST_ANALYTICS_EVENT')?.eventProperties).toEqual({
    tabName: 'Loyalty',
    loyaltyEnrolled: false,
    notificationDot: true,
  });
});
