import { NavigationContext } from '@react-navigation/native';
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ContextType } from 'react';

import { timeFromNow } from '#/backend/state/dates';
import { QUEUE_SNACK_BAR } from '#/core/sharedComponents/snackBar/actions';
import { aLoyaltyOffer } from '#/test/loyaltyOffers';
import { startApp } from '#/test/startApp';
import { eventsNamed } from '#/test/storeCards';
import { GET_NUVRA_AFFILIATE_OFFERS_REQUEST, GET_OFFERS_REQUEST } from '../actions';
import { LoyaltyOfferCard } from './LoyaltyOfferCard';
import { LoyaltyOfferSections } from './LoyaltyOfferSections';

const AFFILIATE = 'loyalty-affiliate-offers';
const CLAIMABLE = 'loyalty-claimable-offers';

const open = async (name: string, flags: Record<string, boolean> = {}, context = 'shopTab') => {
  const app = await startApp(name, { flags });
  await app.show(<LoyaltyOfferSections screenContext={context} />);
  return app;
};

const titles = () =>
  ['Active offers', 'Your offers', 'Featured offers', 'Welcome to Lumora!', /Nuvra offers$/].filter(
    title => screen.queryByText(title),
  );

test.each([
  [true, true, ['Active offers', 'Welcome to Lumora!', /Nuvra offers$/]],
  [true, false, ['Active offers', /Nuvra offers$/]],
  [false, true, ['Your offers', 'Welcome to Lumora!', /Nuvra offers$/]],
  [false, false, ['Your offers', 'Featured offers']],
])('with codes %p and free offers %p a member has %p', async (codes, free, expected) => {
  await open('jordan', { [AFFILIATE]: codes, [CLAIMABLE]: free });
  expect(titles()).toEqual(expected);
});

test('the offers are asked for once, though the answer brings another carousel', async () => {
  const app = await open('jordan');
  expect(screen.getByText('Welcome to Lumora!')).toBeTruthy();
  expect(app.actions.filter(({ type }) => type === GET_OFFERS_REQUEST)).toHaveLength(1);
});

test('none are told to be locked before it is known what can be claimed', async () => {
  const app = await startApp('jordan');
  const release = app.backEnd.hold('GET loyalty/v2/offers');
  await app.show(<LoyaltyOfferSections screenContext="hub" />);
  expect(screen.getByText('Nuvra offers')).toBeTruthy();
  expect(screen.queryByText(/to unlock these/)).toBeNull();
  release();
  await app.settle();
  expect(screen.getByText('Welcome to Lumora!')).toBeTruthy();
});

test('the events of the two rows tell what has been seen of them', async () => {
  const app = await startApp('jordan');
  const onBlur: (() => void)[] = [];
  const navigation = {
    isFocused: () => true,
    addListener: (event: string, listener: () => void) => {
      if (event === 'blur') onBlur.push(listener);
      return () => {};
    },
  } as unknown as ContextType<typeof NavigationContext>;
  await app.show(
    <NavigationContext.Provider value={navigation}>
      <LoyaltyOfferSections screenContext="shopTab" />
    </NavigationContext.Provider>,
  );
  expect(eventsNamed('Loyalty - Active offers carousel - Viewed')).toMatchObject([
    { screenContext: 'shopTab', isEnrolled: true, hasScrolled: false },
  ]);

  const card = screen.getByText('Copper Kettle Co');
  const see = (...keys: string[]) =>
    fireEvent(card, 'viewableItemsChanged', { viewableItems: keys.map(key => ({ key })) });
  see('9001', '9002');
  see('9002', '9003');
  fireEvent(card, 'scrollEndDrag', { nativeEvent: { velocity: { x: 0, y: 0 } } });
  act(() => onBlur.forEach(leave => leave()));
  expect(eventsNamed('Loyalty - Available offers Carrousel - Viewed')).toMatchObject([
    {
      screenContext: 'shopTab',
      isEnrolled: true,
      viewedOffersIds: ['9001', '9002', '9003'],
      viewedOffersQuantity: 3,
      hasScrolled: true,
    },
  ]);
});

test('an offer leads a member to its own sheet, and anybody else to joining', async () => {
  const pressed: [string, string, object | undefined][] = [];
  for (const name of ['jordan', 'rewards']) {
    const app = await open(name);
    for (const offer of ['Lumora', 'Copper Kettle Co']) {
      fireEvent.press(screen.getByText(offer));
      pressed.push([name, app.navigator.current(), app.navigator.params()]);
    }
  }
  const place = { screenContext: 'shopTab' };
  const asked = {
    logParams: { currentScreen: 'shopTab', triggerContext: 'Available offers carousel' },
  };
  expect(pressed).toMatchObject([
    ['jordan', 'loyaltyWelcomeOfferBottomSheet', { ...place, offerId: 9001 }],
    ['jordan', 'loyaltyOfferBottomSheet', { ...place, offerId: 9003, isAlreadyActive: false }],
    ['rewards', 'loyaltyOptInBottomSheet', asked],
    ['rewards', 'loyaltyOptInBottomSheet', asked],
  ]);
  expect(eventsNamed('Loyalty - Nuvra offer card - Pressed')).toMatchObject([
    { offerId: 9003, merchantName: 'Copper Kettle Co', isEnrolled: false, isUnlocked: false },
  ]);
});

test.each([
  ['Ending Soon', false],
  ['Almost Gone', true],
])('a claimed offer is "%s" by the time left to use it, not to claim it', async (label, isNew) => {
  const app = await startApp('jordan', { flags: { 'loyalty-offers-redesign': isNew } });
  const place = { position: 0, screenContext: 'hub', availableOffersCurrentCycle: 0 };
  const claimed = aLoyaltyOffer({ status: 'ACTIVATED', endDate: timeFromNow(1) });
  const isLabelled = async (daysToUse: number) => {
    const offer = { ...claimed, expirationDate: timeFromNow(daysToUse) };
    await app.show(<LoyaltyOfferCard {...place} offer={offer} isEnrolled />);
    return screen.queryByText(new RegExp(label)) !== null;
  };
  expect([await isLabelled(9), await isLabelled(1)]).toEqual([false, true]);
});

test('"Use Offer" opens the shop, and the offers load again when it is closed', async () => {
  const app = await open('jordan', { [AFFILIATE]: false, 'in-app-browser': true });
  fireEvent.press(screen.getAllByText('Use Offer')[0]);
  await app.settle();
  expect(app.find(QUEUE_SNACK_BAR)).toMatchObject({
    snackBarConfig: { channel: 'loyalty', duration: 5000 },
  });
  expect(app.navigator.current()).toBe('inAppBrowser');
  const { onBrowserClose } = app.navigator.params() as { onBrowserClose: () => void };
  app.actions.length = 0;
  await act(async () => onBrowserClose());
  await app.settle();
  expect(app.find(GET_OFFERS_REQUEST)).toMatchObject({ screenContext: 'hub' });
});

test('who has claimed nothing is told how to earn an offer, but not on the shop tab', async () => {
  const flags = { [AFFILIATE]: false, [CLAIMABLE]: false };
  await open('rewards', flags);
  expect(screen.queryByText('Your offers')).toBeNull();
  const app = await open('rewards', flags, 'hub');
  fireEvent.press(screen.getByText('Make payment'));
  expect(app.navigator.current()).toBe('ordersManagement');
});

test('a failure is not told as having no offers', async () => {
  const app = await startApp('jordan', { flags: { [AFFILIATE]: false } });
  app.backEnd.fail('GET offers', '500');
  await app.show(<LoyaltyOfferSections screenContext="hub" />);
  expect(screen.getByText('Your offers')).toBeTruthy();
  expect(screen.queryByText(/^You don't have any offers/)).toBeNull();
});

test('after a failure both lists of active offers are asked for again', async () => {
  const app = await startApp('jordan');
  app.backEnd.fail('GET offers', '500');
  await app.show(<LoyaltyOfferSections screenContext="hub" />);
  expect(screen.queryByText(/^You have/)).toBeNull();
  app.actions.length = 0;
  fireEvent.press(screen.getAllByText('Try again')[0]);
  await app.settle();
  expect(app.find(GET_OFFERS_REQUEST)).toBeDefined();
  expect(app.find(GET_NUVRA_AFFILIATE_OFFERS_REQUEST)).toBeDefined();
});
