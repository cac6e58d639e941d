/*
 * Drives the section and the screen of gift cards in an app started for a named consumer, and
 * checks what shows, what can be pressed and which events and requests follow. `start` sends for
 * the status and the cards before anything renders, so `openSection` and `openScreen` begin with
 * both already asked for. Tests about loading call `startApp` themselves or make a request fail
 * before the screen is shown.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import { startApp } from '#/test/startApp';
import { eventsNamed } from '#/test/storeCards';
import { getGiftCards, getLoyaltyStatus } from '../actions';
import { LoyaltyGiftCardScreen } from './LoyaltyGiftCardScreen';
import { LoyaltyGiftCardSection } from './LoyaltyGiftCardSection';
import { normalizeStringForSearch } from './useGiftCardRows';

const TIERING = 'loyalty-gift-card-tiering';
const CARDS = 'GET v1/gift_cards/personalized';

const start = async (name: string, flags: Record<string, boolean> = {}) => {
  const app = await startApp(name, { flags });
  await app.send(getLoyaltyStatus(), getGiftCards(true));
  return app;
};
const openSection = async (...consumer: Parameters<typeof start>) => {
  const app = await start(...consumer);
  await app.show(<LoyaltyGiftCardSection screenContext="Shop Tab" />);
  return app;
};
const openScreen = async (...consumer: Parameters<typeof start>) => {
  const app = await start(...consumer);
  await app.show(<LoyaltyGiftCardScreen />);
  return app;
};

const cards = () => screen.queryAllByTestId('loyaltyGiftCard');
/**
 * A card counts unless it is marked as disabled, so one without any accessibility state counts
 * too.
 */
const pressable = () => cards().filter(card => !card.props.accessibilityState?.disabled);

test('a press on a card goes to its shop, and on one that is locked nowhere', async () => {
  const app = await openSection('ontime', { 'in-app-browser': true });
  fireEvent.press(screen.getByText('Fern & Thread'));
  await app.settle();
  expect(app.navigator.current()).toBe('inAppBrowser');
  // The session id given to the browser has to be the token logged with the press, which ties the
  // two together.
  expect(app.navigator.params()).toMatchObject({
    url: expect.stringMatching(/\/gift-card\?locale=en-US&hide_navigation=true$/),
    sessionId: eventsNamed('Loyalty - Gift Card - Pressed')[0]?.iab_token,
  });

  const locked = await openSection('jordan');
  fireEvent.press(screen.getByText('Fern & Thread'));
  await locked.settle();
  // No screen at all: a locked card doesn't even lead to the sheet to join.
  expect(locked.navigator.screens).toEqual([]);
});

test('who is no member is asked to join by every press', async () => {
  const app = await openSection('rewards');
  // The first text is on a card, the second is the header's title.
  for (const text of ['Fern & Thread', 'Exclusive gift cards']) {
    fireEvent.press(screen.getByText(text));
  }
  expect(app.navigator.screens).toEqual(['loyaltyOptInBottomSheet', 'loyaltyOptInBottomSheet']);
  expect(app.navigator.params()).toEqual({
    logParams: { currentScreen: 'Shop Tab', triggerContext: 'Gift card carousel' },
  });
});

// The numbers are the cards shown and those not disabled. With tiers, "ontime" has 10 of 15 cards
// unlocked: the first 8 of them and the 5 of the next tiers make 13, of which 8 can be bought.
// "many" has all 15 unlocked and shows the first 8. Without tiers nothing is cut, so all 15 show.
test.each([
  ['jordan', {}, 'Earn 50 more points to unlock Gold gift cards', 8, 0],
  ['ontime', {}, "You've unlocked 10 gift cards with Gold", 13, 8],
  ['many', {}, "You've unlocked all gift cards with Diamond! 🙌", 8, 8],
  ['ontime', { [TIERING]: false }, 'Exclusive gift cards', 15, 15],
  ['late', { [TIERING]: false }, 'Exclusive gift cards', 15, 0],
])('the screen shows %s with %p "%s"', async (name, flags, title, shown, canBeBought) => {
  await openScreen(name, flags);
  screen.getByText(title);
  expect([cards().length, pressable().length]).toEqual([shown, canBeBought]);
});

test('the other cards come when asked for, and the search finds them without accents', async () => {
  await openScreen('many');
  fireEvent.press(screen.getByText('View all'));
  expect(cards()).toHaveLength(15);
  expect(screen.queryByText('View all')).toBeNull();

  const field = screen.getByPlaceholderText('Search');
  fireEvent.changeText(field, 'Tárn');
  expect(cards()).toHaveLength(1);
  fireEvent.changeText(field, 'zebra');
  expect(cards()).toHaveLength(0);
  screen.getByText('zebra');
  fireEvent(field, 'submitEditing');
  expect(eventsNamed('Loyalty - Gift cards screen - Search')).toEqual([
    { searchTerm: 'zebra', submitAction: 'submitted' },
  ]);
  fireEvent.press(screen.getByText('Clear'));
  // All fifteen and not eight: a part that was opened stays open through a search.
  expect(cards()).toHaveLength(15);
});

test('the search sees through accents, blanks and digits', () => {
  // The accent is split from its letter and dropped, as are the blanks, the full stop and the
  // digits.
  expect(normalizeStringForSearch('Café & Co. 24')).toBe('cafe&co');
});

test('the screen loads what the log-in left out', async () => {
  const app = await startApp('ontime');
  await app.send(getLoyaltyStatus());
  // Empties the record of calls, so that only those made by the screen are counted.
  app.backEnd.calls.length = 0;
  await app.show(<LoyaltyGiftCardScreen />);
  expect(app.backEnd.callsOf(CARDS)).toHaveLength(1);
  expect(cards()).toHaveLength(13);
});

test('"Try again" loads whatever has failed', async () => {
  const app = await start('ontime');
  app.backEnd.fail('GET loyalty-status-v2', '500');
  // The cards have loaded by now, so the error comes from the status alone.
  await app.send(getLoyaltyStatus());
  await app.show(<LoyaltyGiftCardScreen />);
  expect(cards()).toHaveLength(0);
  app.backEnd.mend();
  app.backEnd.calls.length = 0;
  fireEvent.press(screen.getByText('Try again'));
  await app.settle();
  // The cards are asked for again although only the status had failed.
  expect(app.backEnd.callsOf(CARDS)).toHaveLength(1);
  expect(cards()).toHaveLength(13);
});
