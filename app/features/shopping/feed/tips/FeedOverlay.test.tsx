import AsyncStorage from '@react-native-async-storage/async-storage';
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { screen, userEvent } from '@testing-library/react-native';

import { HAS_SHOWN_CARD_CTA_PROMPT } from '#/core/constants/storageKeys';
import { LumoraCardInStore } from '#/features/inStore/lumoraCard/home/LumoraCardInStore';
import { hidePromoTooltip } from '#/features/rewards/promoEvents/actions';
import { updateShowFavoritesIntroTooltip } from '#/features/shopping/favorites/actions';
import { startApp } from '#/test/startApp';
import { eventsNamed } from '#/test/storeCards';
import { FeedOverlay } from './FeedOverlay';
import { InStorePromoTooltip } from './InStorePromoTooltip';

jest.mock('#/core/navigation/selectors', () => ({
  ...jest.requireActual('#/core/navigation/selectors'),
  getTabsToDisplay: jest.fn().mockReturnValue(['stores', 'walletTab']),
}));

const CARD_TIP = 'Start shopping in-store';
const flags = { 'lumora-card': true };

test("the card's tip waits for the one at the heart, leads to the card, and never comes back", async () => {
  const app = await startApp('jordan', { flags });
  await app.show(<FeedOverlay />);
  expect(screen.queryByText(CARD_TIP)).toBeNull();
  await app.send(updateShowFavoritesIntroTooltip(false));
  expect(screen.getByText(CARD_TIP)).toBeOnTheScreen();
  await userEvent.press(screen.getByText('Shop now'));
  expect(app.navigator.current()).toBe('walletTab');
  expect(screen.queryByText(CARD_TIP)).toBeNull();
  expect(await AsyncStorage.getItem(HAS_SHOWN_CARD_CTA_PROMPT)).toBe('true');

  await app.show(<FeedOverlay />);
  expect(screen.queryByText(CARD_TIP)).toBeNull();
});

test("who has opened the card's tab needs no tip that points to it", async () => {
  const app = await startApp('jordan', { flags });
  await app.send(updateShowFavoritesIntroTooltip(false));
  const Tab = createBottomTabNavigator();
  await app.show(
    <NavigationContainer>
      <Tab.Navigator>
        <Tab.Screen name="stores" component={FeedOverlay} />
        <Tab.Screen name="walletTab" component={LumoraCardInStore} />
      </Tab.Navigator>
    </NavigationContainer>,
  );
  expect(screen.getByText(CARD_TIP)).toBeOnTheScreen();
  await userEvent.press(screen.getByRole('button', { name: /walletTab/ }));
  await userEvent.press(screen.getByRole('button', { name: /^stores/ }));
  expect(screen.queryByText(CARD_TIP)).toBeNull();
});

test("a refund that waits goes before the card's tip", async () => {
  const app = await startApp('refund', { flags });
  await app.show(<FeedOverlay />);
  expect(screen.getByText('Complete refund')).toBeOnTheScreen();
  expect(screen.queryByText(CARD_TIP)).toBeNull();
});

test("a promotion's tip leads to the card, and can be closed", async () => {
  const promo = { title: '10% back', description: 'In every shop', promoType: 'IN_STORE' };
  const app = await startApp('jordan', { flags });
  await app.show(<InStorePromoTooltip inStorePromo={promo} />);
  await userEvent.press(screen.getByText('Get it now'));
  expect(app.navigator.current()).toBe('walletTab');
  await userEvent.press(screen.getByLabelText(/close/i));
  expect(app.find(hidePromoTooltip().type)).toBeDefined();
  expect(eventsNamed('Display Promo Tooltip')).toEqual([
    { title: '10% back', promoType: 'IN_STORE' },
  ]);
});
