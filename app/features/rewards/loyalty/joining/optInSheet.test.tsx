import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';

import { NavigationService } from '#/core/navigation/NavigationService';
import { startApp } from '#/test/startApp';
import { eventsNamed } from '#/test/storeCards';
import { GET_OFFERS_REQUEST } from '../actions';
import { getIsEnrolled, getLoyaltyStatus } from '../selectors';
import { LoyaltyOptInBottomSheet } from './LoyaltyOptInBottomSheet';

jest.mock('#/core/sharedComponents/sheets/useSheetPackage', () =>
  jest.requireActual('#/test/fakeSheetPackage'),
);

const JOIN = 'PUT change-enrollment';
const FAILED = 'Sorry, we encountered a problem';
const logParams = { currentScreen: 'Hub', triggerContext: 'Bonus Point' };

type Params = ComponentProps<typeof LoyaltyOptInBottomSheet>;

const open = async (name: string, params: Params = {}, flags = {}) => {
  const app = await startApp(name, { flags });
  NavigationService.navigate('loyaltyOptInBottomSheet');
  await app.show(<LoyaltyOptInBottomSheet {...params} />);
  const press = async (control: string, times = 1) => {
    act(() => {
      for (let count = 0; count < times; count += 1) {
        fireEvent.press(screen.getByRole('button', { name: control }));
      }
    });
    await app.settle();
  };
  return { app, press };
};

test('a double tap joins once, tells who asked, and leads to the rewards', async () => {
  const { app, press } = await open('rewards', { logParams });
  screen.getByText('Member offers');
  await press('Join for free', 2);

  expect(app.backEnd.callsOf(JOIN)).toHaveLength(1);
  expect(getIsEnrolled(app.getState())).toBe(true);
  expect(app.find(GET_OFFERS_REQUEST)).toMatchObject({ screenContext: 'hub' });
  expect(app.navigator.screens).toEqual(['loyaltyOptInBottomSheet', 'back', 'loyalty']);
  expect(eventsNamed('Loyalty V2 - Join Nuvra Rewards - Pressed')).toEqual([
    { ...logParams, context: 'Opt in bottom sheet', tier: 'Mint' },
  ]);
  expect(eventsNamed('Loyalty V2 - Close Opt In Bottomsheet - Pressed')).toEqual([]);
});

test('what the opener wants takes the place of the rewards, and only after a join', async () => {
  const doAfterClosing = jest.fn();
  const { app, press } = await open('rewards', { doAfterClosing });
  await press('Join for free');
  expect(doAfterClosing).toHaveBeenCalledTimes(1);
  expect(app.navigator.screens.at(-1)).toBe('back');

  const second = await open('rewards-au', { doAfterClosing, logParams });
  await second.press('Close');
  expect(doAfterClosing).toHaveBeenCalledTimes(1);
  expect(second.app.navigator.screens.at(-1)).toBe('back');
  expect(eventsNamed('Loyalty V2 - Close Opt In Bottomsheet - Pressed')).toEqual([
    { currentScreen: 'Hub' },
  ]);
});

test('a join whose answer was lost is a join', async () => {
  const doAfterClosing = jest.fn();
  const { app, press } = await open('rewards', { doAfterClosing });
  app.backEnd.fail(JOIN, 'lost after accepted');
  await press('Join for free');
  expect(app.backEnd.callsOf(JOIN)).toHaveLength(1);
  expect(getIsEnrolled(app.getState())).toBe(true);
  expect(doAfterClosing).toHaveBeenCalledTimes(1);
});

test.each(['no connection', '500', 'no answer'] as const)(
  'after "%s" the sheet says so, can be asked again, and leaves nothing behind',
  async fault => {
    const doAfterClosing = jest.fn();
    const { app, press } = await open('rewards', { doAfterClosing });
    app.backEnd.fail(JOIN, fault);
    await press('Join for free');
    if (fault === 'no answer') await app.waitOut();
    expect(app.backEnd.callsOf(JOIN)).toHaveLength(1);
    screen.getByText(FAILED);

    await press('Close');
    expect(doAfterClosing).not.toHaveBeenCalled();
    expect(app.navigator.screens).toEqual(['loyaltyOptInBottomSheet', 'back']);
    expect(getLoyaltyStatus(app.getState()).errorMessage).toBeNull();
  },
);

test.each([
  ['a member', 'jordan', {}],
  ['somebody held out', 'rewards-none', {}],
  ['who has no program', 'rewards', { 'loyalty-program-v2': false }],
])('%s is sent back at once, without a trace', async (_who, name, flags) => {
  const { app } = await open(name, {}, flags);
  expect(app.navigator.screens).toEqual(['loyaltyOptInBottomSheet', 'back']);
  expect(eventsNamed('Loyalty V2 - Close Opt In Bottomsheet - Pressed')).toEqual([]);
});
