import { screen, userEvent } from '@testing-library/react-native';
import { Pressable } from 'react-native';

import { navigateUnchecked } from '#/core/navigation/actions';
import type { ScreenProps } from '#/core/navigation/lazyScreen';
import { NavigationService } from '#/core/navigation/NavigationService';
import { getConsumerTags } from '#/features/account/consumer/actions';
import { SettingsContainer } from '#/features/account/profile/screens/SettingsContainer';
import { signOut } from '#/features/comingIn/auth/actions';
import { recordedCalls } from '#/platform/measuring/calls.web';
import { EVERY_FAULT, reply } from '#/test/fakeBackEnd';
import { startApp } from '#/test/startApp';
import {
  deleteAlignPayDay,
  getAlignPayDay,
  setAlignPayDay,
  setEntryPointIterable,
} from './actions';
import { AlignPayDayCta } from './components/AlignPayDayCta';
import { HAS_USED_ALIGN_PAY_DAY } from './constants';
import { AlignPayDayConfirm } from './screens/AlignPayDayConfirm';
import { AlignPayDayPicker } from './screens/AlignPayDayPicker';
import { useFinishPass } from './useFinishPass';

const GET = 'GET consumers/preferred-payment-day';
const SET = 'POST consumers/preferred-payment-day';

const events = () =>
  recordedCalls('productAnalytics')
    .map(({ details }) => details)
    .filter(([name]) => String(name).startsWith('Align Pay Day'));

test.each([
  [true, 1],
  [false, 0],
])('with the flag %s, the settings ask for the pay day %i times', async (isOn, count) => {
  const app = await startApp('jordan', { flags: { 'preferred-payment-day-enabled-app': isOn } });
  await app.show(<SettingsContainer />);
  expect(app.backEnd.callsOf(GET)).toHaveLength(count);
  expect(app.getState().consumer.tags.data).toEqual([]);
});

/** On the step that sends the choice. */
const startToChoose = async () => {
  const app = await startApp('jordan');
  NavigationService.dispatch(navigateUnchecked('paymentMethods'));
  NavigationService.dispatch(navigateUnchecked('alignPayDayConfirm'));
  return app;
};

test('a day is set, changed and turned off; the tag is created, then updated', async () => {
  const app = await startToChoose();
  const day = () => app.getState().alignPayDay.get.data?.preferredPaymentDay;
  const tagWrites = () =>
    ['POST', 'PUT'].map(method => app.backEnd.callsOf(`${method} consumers/tags`).length);
  await app.send(getConsumerTags());

  await app.send(setAlignPayDay('TUESDAY'));
  expect([day(), tagWrites()]).toEqual(['TUESDAY', [1, 0]]);
  expect(app.getState().consumer.tags.data).toEqual([
    { key: HAS_USED_ALIGN_PAY_DAY, value: 'true' },
  ]);

  NavigationService.goBack();
  await app.send(setAlignPayDay('FRIDAY'));
  expect([day(), tagWrites()]).toEqual(['FRIDAY', [1, 1]]);
  expect(app.navigator.current()).toBe('alignPayDayDone');
  expect(app.navigator.params()).toEqual({ day: 'FRIDAY' });

  NavigationService.navigate('alignPayDayDeleteDrawer');
  await app.send(deleteAlignPayDay());
  expect([day(), tagWrites()]).toEqual([null, [1, 1]]);
  expect(app.navigator.current()).toBe('paymentMethods');
  expect(app.find('QUEUE_TOAST')).toMatchObject({ message: { type: 'SUCCESS' } });
  expect(events().slice(1)).toEqual([
    [
      'Align Pay Day - Set Preferred Day Button Clicked',
      { preferredDay: 'FRIDAY', status: 'success' },
    ],
    ['Align Pay Day - Turn Off Button Clicked', { status: 'success' }],
  ]);
});

test.each(EVERY_FAULT)('%s: sent once, and told as it really ended', async fault => {
  const app = await startToChoose();
  await app.send(getAlignPayDay());
  app.backEnd.fail(SET, fault);

  await app.send(setAlignPayDay('MONDAY'));
  await app.waitOut();

  const isSet = fault === 'lost after accepted';
  expect(app.backEnd.callsOf(SET)).toHaveLength(1);
  expect(app.navigator.current()).toBe(isSet ? 'alignPayDayDone' : 'alignPayDayError');
  expect(app.getState().alignPayDay).toMatchObject({
    loading: false,
    get: { data: { isEligible: true, preferredPaymentDay: isSet ? 'MONDAY' : null } },
  });
  expect(app.backEnd.callsOf('POST consumers/tags')).toHaveLength(isSet ? 1 : 0);
  expect(events()).toEqual([
    [expect.any(String), { preferredDay: 'MONDAY', status: isSet ? 'success' : 'fail' }],
  ]);
});

test.each([
  ['the tabs', NavigationService.popToTop, ['tabRoot']],
  [
    'another day',
    () => {
      NavigationService.goBack();
      NavigationService.navigate('alignPayDayConfirm', { day: 'FRIDAY' });
    },
    ['tabRoot', 'paymentMethods', 'alignPayDayConfirm'],
  ],
])('who has gone on to %s stays there and is told by toast', async (_where, goOn, stack) => {
  const app = await startToChoose();
  const arrive = app.backEnd.delay(GET);
  await app.send(getAlignPayDay());
  const release = app.backEnd.hold(SET);
  await app.send(setAlignPayDay('MONDAY'));
  goOn();
  release();
  await app.settle();
  // Whatever an old answer says.
  arrive();
  await app.settle();
  expect(app.navigator.stack()).toEqual(stack);
  expect(app.find('QUEUE_TOAST')).toMatchObject({
    message: { content: expect.stringMatching(/ now on Monday\.$/) },
  });
  expect(app.getState().alignPayDay.get.data?.preferredPaymentDay).toBe('MONDAY');
});

test('a sign-out before the answer is not told as a failure', async () => {
  const app = await startApp('jordan');
  const release = app.backEnd.hold(SET);
  await app.send(setAlignPayDay('MONDAY'));
  await app.send(signOut());
  release();
  await app.settle();
  expect(app.navigator.current()).not.toMatch(/^alignPayDay/);
  expect(events()).toEqual([]);
});

test.each([
  ['jordan', 'Thursday', /: Thursday$/, 4],
  ['camille', 'Jeudi', /: jeudi$/, 3],
])(
  '%s reads the day as %s, and the payments of the country',
  async (name, inRow, inSummary, count) => {
    const app = await startApp(name);
    await app.send(setAlignPayDay('THURSDAY'));
    await app.show(
      <>
        <AlignPayDayCta />
        <AlignPayDayConfirm day="THURSDAY" route={{ key: 'confirm', name: 'alignPayDayConfirm' }} />
      </>,
    );
    expect(screen.getByTestId('alignPayDayCta')).toHaveTextContent(inRow);
    expect(screen.getByText(inSummary)).toBeOnTheScreen();
    expect(screen.getByText(new RegExp(`: ${count}$`))).toBeOnTheScreen();
    // Each payment but today's tells its rhythm.
    expect(screen.getAllByText(/^(Every 2 weeks|Toutes les 2 semaines)$/)).toHaveLength(count - 1);
  },
);

test('an answer without content leaves the row without a day', async () => {
  const app = await startApp('jordan');
  app.backEnd.answers[GET] = reply(204);
  await app.send(getAlignPayDay());
  await app.show(<AlignPayDayCta />);
  expect(screen.getByText('Choose a preferred day of the week')).toBeOnTheScreen();
});

test('the picker goes on only with another day than it began with', async () => {
  const app = await startApp('jordan');
  const route: ScreenProps['route'] = { key: 'picker', name: 'alignPayDayPicker' };
  await app.send(setEntryPointIterable(true));
  await app.show(<AlignPayDayPicker day="MONDAY" route={route} />);
  expect(screen.getByRole('button', { name: 'Continue' })).toBeDisabled();

  await userEvent.press(screen.getByText('Thursday'));
  await userEvent.press(screen.getByRole('button', { name: 'Continue' }));

  expect(app.navigator.params()).toEqual({ day: 'THURSDAY' });
  expect(events()).toEqual([
    [
      'Align Pay Day - Pop Up - Preferred Day Clicked',
      { preferredDay: 'THURSDAY', routeName: route, previousChoice: 'MONDAY' },
    ],
  ]);
});

test('the close that a removed sheet reports opens nothing over the tabs', async () => {
  const app = await startApp('jordan');
  const Sheet = () => <Pressable onPress={useFinishPass()} testID="close" />;
  await app.send(setEntryPointIterable(true), setAlignPayDay('MONDAY'));
  await app.show(<Sheet />);

  await userEvent.press(screen.getByTestId('close'));
  await userEvent.press(screen.getByTestId('close'));

  expect(app.navigator.stack()).toEqual(['tabRoot']);
  expect(app.getState().alignPayDay.isEntryPointIterable).toBe(false);
});
