import { act, fireEvent, screen } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';

import { takePayment } from '#/backend/carbonOffset/contributions';
import { readMark, writeMark } from '#/core/helpers/marks';
import { EVERY_FAULT } from '#/test/fakeBackEnd';
import { type RunningApp, startApp } from '#/test/startApp';
import {
  checkShowCarbonOffsetInfoBottomSheet,
  getCarbonOffsetStatus,
  updateShowCarbonOffsetInfoBottomSheet,
} from './actions';
import { PATCH_ORDER_PAYER, PENDING_PATCH_ORDER_POST } from './marks';
import { CarbonOffsetProjectDirectory } from './screens/CarbonOffsetProjectDirectory';
import { CarbonOffsetScreen } from './screens/CarbonOffsetScreen';
import { getShowCarbonOffsetInfoBottomSheet } from './selectors';

jest.mock('#/core/helpers/platform', () => ({
  ...jest.requireActual('#/core/helpers/platform'),
  isIOS: false,
  isAndroid: true,
}));

const PROJECTS = 'GET carbon-offset/projects';
const STATUS = 'GET carbon-offset/status';
const REPORT = 'POST carbon-offset/patch-orders';
const LOAD_FAILED = "Sorry, we couldn't load the projects";

const route = { key: 'main', name: 'carbonOffsetScreen' };

const showMain = (app: RunningApp, previousScreen?: string) =>
  app.show(<CarbonOffsetScreen previousScreen={previousScreen} route={route} />);

const payAtPartner = async (app: RunningApp) => {
  await writeMark(PENDING_PATCH_ORDER_POST, true);
  takePayment(app.consumer, 'checkout', 250);
};

const comeBack = async (app: RunningApp) => {
  for (const state of ['background', 'active'] satisfies AppStateStatus[]) {
    act(() => jest.mocked(AppState).addEventListener.mock.lastCall?.[1](state));
  }
  await app.pass(1000);
};

test('the entry sheet comes once on a phone', async () => {
  const app = await startApp('jordan');
  await showMain(app);
  expect(app.navigator.current()).toBe('carbonOffsetEntryBottomSheet');

  await app.send(
    updateShowCarbonOffsetInfoBottomSheet(false),
    checkShowCarbonOffsetInfoBottomSheet(),
  );
  expect(getShowCarbonOffsetInfoBottomSheet(app.getState())).toBe(false);
});

test('with the flag off nothing is asked for', async () => {
  const app = await startApp('emma', { flags: { 'carbon-offset-enabled': false } });
  await showMain(app);
  expect(app.backEnd.calls).toEqual([]);
  expect(screen.getByTestId('carbonFootprint')).toHaveTextContent('£0.00');
});

test('failures show zero and a way to try again', async () => {
  const app = await startApp('jordan');
  await app.send(getCarbonOffsetStatus(true));
  expect(app.getState().carbonOffset.status.carbonFootprint).toBeGreaterThan(0);
  app.backEnd.fail(STATUS, '500');
  app.backEnd.fail(PROJECTS, '500');
  await showMain(app);
  expect(screen.getByTestId('carbonFootprint')).toHaveTextContent('$0.00');

  app.backEnd.mend();
  fireEvent.press(screen.getByText('Try again'));
  await app.settle();
  expect(screen.getByText('Giant kelp replanting')).toBeOnTheScreen();
});

test('the directory tells of a failure only when the projects have come, and there are none', async () => {
  const app = await startApp('jordan');
  app.backEnd.answers[PROJECTS] = { projects: [] };
  const release = app.backEnd.hold(PROJECTS);
  await app.show(<CarbonOffsetProjectDirectory />);
  expect(screen.queryByText(LOAD_FAILED)).toBeNull();

  release();
  await app.settle();
  expect(screen.getByText(LOAD_FAILED)).toBeOnTheScreen();
});

test('the link back from the partner thanks, and asks for the figures a second later', async () => {
  const app = await startApp('jordan');
  await payAtPartner(app);
  await showMain(app, 'checkout');
  expect(app.find('QUEUE_TOAST')).toMatchObject({ message: { type: 'SUCCESS' } });
  expect(app.backEnd.callsOf(STATUS)).toHaveLength(0);

  await app.pass(1000);
  expect(screen.getByTestId('totalContribution')).toHaveTextContent('$2.50');
});

test.each(EVERY_FAULT)('%s: the next return reports again, and it counts once', async fault => {
  const app = await startApp('jordan');
  await payAtPartner(app);
  await showMain(app);
  expect(app.backEnd.callsOf(REPORT)).toHaveLength(0);

  app.backEnd.fail(REPORT, fault);
  await comeBack(app);
  await app.waitOut();
  expect(app.backEnd.callsOf(REPORT)).toHaveLength(1);
  expect(await readMark(PENDING_PATCH_ORDER_POST)).toBe('true');

  app.backEnd.mend();
  await comeBack(app);
  await comeBack(app);
  expect(app.backEnd.callsOf(REPORT)).toHaveLength(2);
  expect(screen.getByTestId('totalContribution')).toHaveTextContent('$2.50');
  expect(app.find('QUEUE_TOAST')).toBeUndefined();
});

test('what was paid before the phone ended the app counts after the next start', async () => {
  const app = await startApp('jordan', { signedOut: true });
  await payAtPartner(app);
  await writeMark(PATCH_ORDER_PAYER, app.consumer.id);
  await app.logIn();
  await showMain(app);
  await app.pass(1000);
  expect(screen.getByTestId('totalContribution')).toHaveTextContent('$2.50');
  expect(await readMark(PENDING_PATCH_ORDER_POST)).toBe('false');
});

test('what somebody else has paid on the phone waits until they are back', async () => {
  const app = await startApp('jordan', { signedOut: true });
  await payAtPartner(app);
  await writeMark(PATCH_ORDER_PAYER, 'somebody else');
  await app.logIn();
  await showMain(app);
  await comeBack(app);
  expect(app.backEnd.callsOf(REPORT)).toHaveLength(0);
  expect(await readMark(PENDING_PATCH_ORDER_POST)).toBe('true');
});

test('an old answer about the figures doesn’t undo a payment', async () => {
  const app = await startApp('jordan');
  await showMain(app);
  const arrive = app.backEnd.delay(STATUS);
  await app.send(getCarbonOffsetStatus(true));
  await payAtPartner(app);
  await comeBack(app);
  await app.pass(1000);
  arrive();
  await app.settle();
  expect(screen.getByTestId('totalContribution')).toHaveTextContent('$2.50');
});
