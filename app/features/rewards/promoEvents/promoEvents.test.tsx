/*
 * Runs the promo banners and the promotion tip through the started app, from the back-end's
 * answers to the selectors and the screen. The banner tests cover grouping, turning and opening;
 * the tip tests cover which promotions are told and how long a closed tip stays away.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { FlatList } from 'react-native';

import { startApp } from '#/test/startApp';
import { eventsNamed } from '#/test/storeCards';
import { checkActivePromotions, hidePromoTooltip, listPromoEvents } from './actions';
import { PromoEventsContainer } from './components/PromoEventsContainer';
import { getActivePromo, getInStorePromo, getPromoEventsByCategory } from './selectors';

/**
 * The keys under which the test back-end finds the answer to replace or to fail.
 */
const LIST = 'GET promotional_events';
const LATEST = 'GET promotion/latest-assigned';
/**
 * Meets each condition for the tip; the rows of the table below spoil one field at a time.
 */
const PROMOTION = { title: 'A', promoType: 'in-store', promoDiscount: '5' };

/**
 * Finds a banner by its accessibility label, which is its title when it has one.
 */
const press = (title: string) => fireEvent.press(screen.getByLabelText(title));

test('events stand in each group that they name, an id that a category shares included', async () => {
  const app = await startApp('jordan');
  // Reads the state anew on each call, so it can be used again after an action.
  const titlesIn = (group: string) =>
    getPromoEventsByCategory(app.getState())[group]?.map(({ title }) => title);
  expect(titlesIn('home')).toEqual([
    'A fresh start at home',
    'Shop together, save together',
    'Run further',
  ]);
  // The banner and the category both have the id 9, and neither may take the other's place.
  expect(titlesIn('9')).toEqual(['A fresh start at home']);
  expect(getPromoEventsByCategory(app.getState()).home?.[0].category?.slug).toBe('home');

  // A failed listing must leave the earlier events as they were.
  app.backEnd.fail(LIST, '500');
  await app.send(listPromoEvents());
  expect(titlesIn('home')).toHaveLength(3);
});

test('the banners turn every ten seconds, and begin again', async () => {
  const scrollToIndex = jest.spyOn(FlatList.prototype, 'scrollToIndex').mockReturnValue();
  const app = await startApp('jordan');
  await app.show(<PromoEventsContainer categoryId="home" />);
  // The first wait has a second to spare. Three banners give the indexes 1, 2 and then 0 again.
  for (const seconds of [11, 10, 10]) await app.pass(seconds * 1000);
  expect(scrollToIndex.mock.calls.flat()).toEqual([{ index: 1 }, { index: 2 }, { index: 0 }]);

  screen.unmount();
  // Forgets the earlier calls but keeps the stub, so the check below sees only the second
  // carousel.
  scrollToIndex.mockClear();
  await app.show(<PromoEventsContainer categoryId="12" />);
  await app.pass(31_000);
  expect(scrollToIndex).not.toHaveBeenCalled();
});

test('a banner opens its link, else its category', async () => {
  const app = await startApp('jordan');
  await app.show(<PromoEventsContainer categoryId="home" />);
  press('A fresh start at home');
  expect(app.navigator.current()).toBe('categoryScreen');
  expect(app.navigator.params()).toMatchObject({ categorySlug: 'home' });
  press('Shop together, save together');
  // The link opens asynchronously, while the category's route above is there at once.
  await app.settle();
  expect(app.navigator.current()).toBe('referral');
  // Extra fields are ignored, but the length counts: two presses, two events.
  expect(eventsNamed('ShopDirectory - Store - Click')).toMatchObject([
    { bannerId: '9', context: 'homepage-banner', categoryId: '9', categoryName: 'Home' },
    { bannerId: '902', shopUrl: 'https://lumora.example/en-US/refer' },
  ]);
});

// The number fails the saga's check for texts, so the tip is never switched on. The two rows above
// it pass that check and are held back by the selector.
test.each([
  ['a promotion for stores', PROMOTION, true],
  ['one for anywhere', { ...PROMOTION, promoType: 'in-store || online' }, false],
  ['one without a discount', { ...PROMOTION, promoDiscount: '0' }, false],
  ['one with a number', { ...PROMOTION, limit: 1 }, false],
])('the tip for %s: %j, %s', async (_name, latestAssignedPromotion, isTold) => {
  const app = await startApp('jordan');
  app.backEnd.answers[LATEST] = { latestAssignedPromotion };
  await app.send(checkActivePromotions());
  // The promotion is kept in the state even when no tip is told.
  expect(getActivePromo(app.getState())).toEqual(latestAssignedPromotion);
  expect(getInStorePromo(app.getState()) !== null).toBe(isTold);
});

test('a closed tip stays away until the next check, and goes with its promotion', async () => {
  const app = await startApp('promo');
  const getTitle = () => getInStorePromo(app.getState())?.title;
  expect(getTitle()).toBe('$10 off in store');
  // Hiding only clears the flag; the promotion stays, so the next check can show it again.
  await app.send(hidePromoTooltip());
  expect(getTitle()).toBeUndefined();
  await app.send(checkActivePromotions());
  expect(getTitle()).toBe('$10 off in store');
  // An empty object is the answer for "no promotion" and must end up as null.
  app.backEnd.answers[LATEST] = { latestAssignedPromotion: {} };
  await app.send(checkActivePromotions());
  expect(getActivePromo(app.getState())).toBeNull();
});
