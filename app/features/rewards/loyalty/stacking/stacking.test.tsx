import { fireEvent, screen } from '@testing-library/react-native';
import { FlatList } from 'react-native';

import { startApp } from '#/test/startApp';
import { getNuvraAffiliateOffers, getOffers } from '../actions';
import { StackableOffersCarousel } from './StackableOffersCarousel';

const scrolls = jest.spyOn(FlatList.prototype, 'scrollToIndex').mockImplementation(() => {});
const turnedTo = () => scrolls.mock.calls.map(([{ index }]) => index);

const open = async () => {
  const app = await startApp('jordan', { flags: { 'in-app-browser': true } });
  await app.send(getOffers(true), getNuvraAffiliateOffers(true));
  await app.show(<StackableOffersCarousel />);
  return app;
};

test('the pages turn by themselves, but not while they are dragged', async () => {
  const app = await open();
  const pages = screen.getByTestId('stackableOffersPages');
  await app.pass(7000);
  await app.pass(6000);
  expect(turnedTo()).toEqual([1, 0]);
  fireEvent(pages, 'scrollBeginDrag');
  await app.pass(13_000);
  expect(turnedTo()).toHaveLength(2);
  fireEvent(pages, 'scrollEndDrag', { nativeEvent: {} });
  await app.pass(7000);
  expect(turnedTo()).toHaveLength(3);
});

test('a page leads to its merchant, and none shows after a failure', async () => {
  const app = await open();
  screen.getByText('2 Fern & Thread offers');
  fireEvent.press(screen.getAllByText('Shop')[0]);
  await app.settle();
  expect(app.navigator.params()).toMatchObject({
    url: expect.stringMatching(/&storeName=Fern %26 Thread$/),
    storeId: 20001,
  });
  app.backEnd.fail('GET v1/offers', '500');
  await app.send(getNuvraAffiliateOffers(true));
  expect(screen.queryByText('Shop')).toBeNull();
});
