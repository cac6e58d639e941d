import { fireEvent, screen } from '@testing-library/react-native';

import { loyaltyOf } from '#/backend/state/rewards/loyalty';
import { listOrdersWithApiFilter } from '#/features/paying/orders/actions';
import { startApp } from '#/test/startApp';
import { getLoyaltyStatus } from '../actions';
import { FirstSixtyDaysQuestScreen } from './FirstSixtyDaysQuestScreen';
import { QuestProfileCard } from './QuestProfileCard';
import { getIsAchievementComplete } from './selectors';

const ENTER = 'POST sweepstakes/opt-in';

test('an entry that failed is sent again, and two taps enter once', async () => {
  const app = await startApp('quest-done');
  await app.show(<FirstSixtyDaysQuestScreen />);
  app.backEnd.fail(ENTER, '500');
  fireEvent.press(screen.getByTestId('enterSweeps'));
  await app.settle();
  expect(screen.getByText('Sorry, we encountered a problem')).toBeOnTheScreen();

  app.backEnd.mend();
  fireEvent.press(screen.getByTestId('enterSweeps'));
  fireEvent.press(screen.getByTestId('enterSweeps'));
  await app.settle();
  expect(app.backEnd.callsOf(ENTER)).toHaveLength(2);
  expect(app.navigator.current()).toBe('questSuccessScreen');
});

test('what depends on orders that failed to load is neither done nor to do', async () => {
  const app = await startApp('quest');
  await app.show(<FirstSixtyDaysQuestScreen />);
  expect(screen.getAllByText('Done')).toHaveLength(4);

  app.backEnd.fail('GET consumers/orders', '500');
  await app.send(listOrdersWithApiFilter());
  expect(screen.getAllByText('Done')).toHaveLength(2);
  expect(screen.queryByText('Shop now')).toBeNull();
});

test('an order far down the list counts, too', async () => {
  const app = await startApp('quest-au');
  await app.show(<QuestProfileCard />);
  await app.settle();
  expect(getIsAchievementComplete('inStorePurchase')(app.getState())).toBe(true);
});

test('the end of the quest closes the entry and leads to the shop', async () => {
  const app = await startApp('quest-done');
  loyaltyOf(app.consumer).signUpDate = '2020-01-01';
  await app.send(getLoyaltyStatus());
  await app.show(<FirstSixtyDaysQuestScreen />);
  expect(screen.getByTestId('enterSweeps')).toBeDisabled();
  await app.pass(1000);
  expect(app.navigator.current()).toBe('shopDirectory');
});
