import { screen, userEvent } from '@testing-library/react-native';

import { recordedCalls } from '#/platform/measuring/calls.web';
import { EVERY_FAULT } from '#/test/fakeBackEnd';
import { startApp } from '#/test/startApp';
import { getShopFeed, RESET_FEED } from './actions';
import { CategoryChipsMenu } from './components/CategoryChipsMenu';
import { getFeed, getFeedErrorMessage, getIsFeedFullyPaginated } from './selectors';

const FEED = 'GET feed/personalized';
const reset = { type: RESET_FEED };

test('a feed that is complete is not fetched, nor shown, a second time', async () => {
  const app = await startApp('jordan');
  const { length } = getFeed(app.getState());
  expect(length).toBeGreaterThan(10);
  await app.send(getShopFeed());
  expect(app.backEnd.callsOf(FEED)).toHaveLength(0);
  expect(app.getState().feed).toMatchObject({ feed: { length }, isFetching: false });
});

test.each(EVERY_FAULT)('%s: the consumer stays in the shop, and may try again', async fault => {
  const app = await startApp('jordan');
  app.backEnd.fail(FEED, fault);
  await app.send(reset, getShopFeed());
  await app.waitOut();
  expect(getFeedErrorMessage(app.getState())).toBe("Sorry, we couldn't process your request");
  expect(app.navigator.screens).toEqual([]);

  app.backEnd.mend();
  await app.send(getShopFeed());
  expect(getFeedErrorMessage(app.getState())).toBeNull();
  expect(getIsFeedFullyPaginated(app.getState())).toBe(true);
});

test('an answer that comes after a reset is dropped', async () => {
  const app = await startApp('jordan');
  const release = app.backEnd.hold(FEED);
  await app.send(reset, getShopFeed());
  await app.send(reset);
  release();
  await app.settle();
  expect(app.backEnd.callsOf(FEED)).toHaveLength(1);
  expect(getFeed(app.getState())).toEqual([]);
});

test('a chip opens its category, and its position counts the chips that are not drawn', async () => {
  const app = await startApp('rewards-none');
  await app.show(<CategoryChipsMenu />);
  expect(screen.queryByText('Gift Cards')).toBeNull();
  await userEvent.press(screen.getByText('Women'));
  expect(app.navigator.current()).toBe('categoryScreen');
  expect(app.navigator.params()).toMatchObject({
    selectedCategory: { slug: 'women' },
    context: 'category',
  });
  expect(recordedCalls().map(({ details }) => details)).toContainEqual([
    'Shop - Category Chips - Pressed',
    expect.objectContaining({ categoryName: 'Women', position: 3 }),
  ]);
});
