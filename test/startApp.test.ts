import AsyncStorage from '@react-native-async-storage/async-storage';

import { getInboxNotificationsEnabled } from '#/core/featureFlags/selectors';
import { t } from '#/core/i18n/I18n';
import { NavigationService } from '#/core/navigation/NavigationService';
import { closeScreens, isOnShow, isOpen } from '#/core/navigation/presence';
import {
  fetchSubscriptionStatus,
  toggleSubscriptionEmailNew,
} from '#/features/account/consumer/actions';
import { getConsumerId } from '#/features/account/consumer/selectors';
import { keyForSyncedMobilePublicKey } from '#/features/inStore/lumoraCard/pinKeyNames';
import { EVERY_FAULT } from './fakeBackEnd';
import { type RunningApp, startApp } from './startApp';

const CHANGE = 'POST subscriptions/marketing';

const loadChoice = async (app: RunningApp) => {
  await app.send(fetchSubscriptionStatus());
  return app.getState().consumer.marketingSubscription.emailOptin;
};

test.each(EVERY_FAULT)('%s: the back-end changes only when it has accepted', async fault => {
  const app = await startApp('jordan');
  const seeded = await loadChoice(app);
  app.backEnd.fail(CHANGE, fault);
  await app.send(toggleSubscriptionEmailNew(!seeded));
  await app.waitOut();
  expect(app.backEnd.callsOf(CHANGE)).toHaveLength(1);
  expect(await loadChoice(app)).toBe(fault === 'lost after accepted' ? !seeded : seeded);
});

test.each([
  ['olivia', 'AU', 'Orders'],
  ['emma', 'GB', 'Orders'],
  ['margot', 'CA', 'Commandes'],
  ['lucia', 'ES', 'Pedidos'],
])('%s starts in her country and language', async (name, country, text) => {
  const app = await startApp(name);
  expect(app.getState().consumer.countryCode).toBe(country);
  expect(t('tabBar.orders')).toBe(text);
  expect(app.navigator.stack()).toEqual(['tabRoot']);
});

test('flags come from the set, then from the test', async () => {
  const isOn = async (options: Parameters<typeof startApp>[1]) =>
    getInboxNotificationsEnabled((await startApp('jordan', options)).getState());
  expect(await isOn({})).toBe(true);
  expect(await isOn({ flagSet: 'defaults' })).toBe(false);
  expect(await isOn({ flags: { 'notifications-inbox': false } })).toBe(false);
});

test('the start leaves no work on another thread to end in the middle of a test', async () => {
  const app = await startApp('jordan', { flags: { 'use-native-card-pin-flow': true } });
  const mark = keyForSyncedMobilePublicKey(getConsumerId(app.getState())!);
  expect(await AsyncStorage.getItem(mark)).toBe('true');
});

test('flows see which routes are open', async () => {
  const app = await startApp('jordan');
  NavigationService.navigate('profile');
  NavigationService.navigate('inboxNotifications');
  NavigationService.navigate('profile');
  expect(app.navigator.stack()).toEqual(['tabRoot', 'profile']);

  NavigationService.push('inboxNotifications');
  expect([isOnShow('profile'), isOpen('profile')]).toEqual([false, true]);
  closeScreens('profile');
  expect(app.navigator.stack()).toEqual(['tabRoot', 'inboxNotifications']);
  closeScreens('inboxNotifications', 'profile');
  expect(app.navigator.stack()).toEqual(['tabRoot']);
  expect(NavigationService.canGoBack()).toBe(false);
});
