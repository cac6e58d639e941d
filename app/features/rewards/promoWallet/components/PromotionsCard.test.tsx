import { fireEvent, screen } from '@testing-library/react-native';

import { startApp } from '#/test/startApp';
import { PromotionsCard } from './PromotionsCard';

const HEADING = /^You have/;

test.each([
  ['many', 'You have 5 active promotions', 'promoWallet'],
  ['ontime', 'You have no active promotions', 'addPromotion'],
])('%s is told "%s"', async (name, heading, route) => {
  const app = await startApp(name);
  await app.show(<PromotionsCard />);
  expect(screen.getByText(HEADING)).toHaveTextContent(heading);
  fireEvent.press(screen.getByText('Promotions'));
  expect(app.navigator.current()).toBe(route);
  expect(app.navigator.params()).toEqual({ backTitle: 'My Lumora' });
});

test('"See active promos" shows them', async () => {
  const app = await startApp('many');
  await app.show(<PromotionsCard />);
  fireEvent.press(screen.getByText('See active promos'));
  expect(app.navigator.current()).toBe('promoWallet');
  expect(screen.getAllByRole('button')).toHaveLength(1);
});

test('promotions that never loaded are not called none', async () => {
  const app = await startApp('jordan', { signedOut: true });
  app.backEnd.fail('GET promotion/coupons', '500');
  await app.logIn();
  await app.show(<PromotionsCard />);
  expect(screen.queryByText(HEADING)).toBeNull();
  fireEvent.press(screen.getByText('Promotions'));
  expect(app.navigator.current()).toBe('promoWallet');
});
