/*
 * Plays the post-checkout sheet against a back end whose answer for offers is held, so each case
 * decides when offers arrive relative to the sheet's five-second limit. What counts is how often
 * the sheet goes back and which of the two analytics events were recorded. The last table leaves
 * the sheet out and checks the attributes built from the state.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import { stores } from '#/backend/shop/stores';
import { dayjs } from '#/core/i18n/dayjs';
import { updateConsumerDob } from '#/features/account/consumer/actions';
import { recordedCalls } from '#/platform/measuring/calls.web';
import { screenNavigation } from '#/test/screenNavigation';
import { startApp } from '#/test/startApp';
import { getOfferAttributes } from './offerAttributes';
import { PostCheckoutAds } from './PostCheckoutAds';

const OFFERS = 'POST partner-offers/*';
const VIEWED = 'ROKT - advertisement - viewed';
const EXIT = 'ROKT - Advertisement - Exit';

const events = () =>
  recordedCalls('productAnalytics')
    .map(({ details }) => details)
    .filter(([name]) => name === VIEWED || name === EXIT);
const eventNames = () => events().map(([name]) => name);

/**
 * The hold is placed before the sheet is shown, because the sheet asks for offers as it mounts.
 * Nothing arrives until the case calls release().
 */
const open = async (merchantName = 'Sunday Linen') => {
  const app = await startApp('ontime');
  const release = app.backEnd.hold(OFFERS);
  const goBack = jest.fn();
  await app.show(
    <PostCheckoutAds
      context="instore"
      isProduct={false}
      merchantId={stores.find(({ name }) => name === merchantName)?.merchantId}
      merchantName={merchantName}
      navigation={screenNavigation(goBack)}
      orderId={7}
      url=""
    />,
  );
  return { ...app, release, goBack };
};

test('offers that come after four seconds stay, and are counted as viewed', async () => {
  const app = await open();
  await app.pass(4000);
  app.release();
  // By now 7000 ms have passed, beyond the limit of 5000, so an untouched goBack shows that
  // loading cancelled the timer.
  await app.pass(3000);
  expect(screen.getByText('Glow Counter')).toBeOnTheScreen();
  expect(screen.queryByText('Sunday Linen')).toBeNull();
  expect(screen.queryByRole('progressbar')).toBeNull();
  expect(app.goBack).not.toHaveBeenCalled();
  expect(events()).toMatchObject([[VIEWED, { name: 'Sunday Linen', orderId: 7 }]]);
});

test('without offers the sheet closes by itself', async () => {
  const app = await open('Copper Kettle Co');
  app.release();
  await app.pass(6000);
  expect(app.goBack).toHaveBeenCalledTimes(1);
  expect(eventNames()).toEqual([EXIT]);
});

test('closed just before its time, it leaves once, and late offers count for nothing', async () => {
  const app = await open();
  await app.pass(4800);
  fireEvent.press(screen.getByLabelText('Close'));
  // Released after the press, the offers find no timer waiting, so no viewed event joins the exit.
  // The further 2000 ms cross the 5000 mark, where a timer left running would close the sheet
  // again.
  app.release();
  await app.pass(2000);
  expect(app.goBack).toHaveBeenCalledTimes(1);
  expect(eventNames()).toEqual([EXIT]);
});

// With 0 days the birthday is today and the age is reached; with 1 it is tomorrow and the age is
// one year short. NaN makes an invalid date, which counts as under age. The last row's country has
// no age limit, so the flag is absent, which toEqual treats like undefined.
test.each([
  ['jordan', 21, 0, 'true'],
  ['jordan', 21, 1, 'false'],
  ['emma', 18, 0, 'true'],
  ['emma', 18, 1, 'false'],
  ['emma', NaN, 0, 'false'],
  ['olivia', 30, 0, undefined],
])('%s, who turns %s in %s days, is of age: %s', async (name, years, days, MLDA) => {
  const app = await startApp(name);
  const dob = dayjs().startOf('day').subtract(years, 'year').add(days, 'day');
  await app.send(updateConsumerDob(dob.toDate()));
  expect(getOfferAttributes(app.getState(), { context: 'instore', merchantId: 12 })).toEqual({
    email: app.consumer.email,
    firstname: app.consumer.givenNames,
    merchantId: '12',
    sandbox: 'true',
    experience: 'instore',
    MLDA,
  });
});
