import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { Text } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { forgetCalls, recordedCalls } from '#/platform/measuring/calls.web';
import { METRICS } from '#/test/metrics';
import { LMBottomSheet, type LMBottomSheetHandle } from './LMBottomSheet';

beforeEach(() => {
  jest.useFakeTimers();
  forgetCalls();
});
afterEach(() => jest.useRealTimers());

const wait = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));

const draw = (props?: { goBack?: boolean }) => {
  const calls: string[] = [];
  const ref = createRef<LMBottomSheetHandle>();
  render(
    <SafeAreaProvider initialMetrics={METRICS}>
      <LMBottomSheet
        ref={ref}
        hidePill
        showCloseButton
        navigation={{ goBack: () => calls.push('back') }}
        onClose={() => calls.push('close')}
        {...props}
      >
        <Text>Sort by</Text>
      </LMBottomSheet>
    </SafeAreaProvider>,
  );
  return { calls, sheet: () => ref.current };
};

it('goes back once, however often it is closed', () => {
  const { calls, sheet } = draw();
  fireEvent.press(screen.getByLabelText('Close button'));
  fireEvent.press(screen.getByLabelText('Close button'));
  expect(sheet()?.closeBottomSheet()).toBe(true);
  sheet()?.closeBottomSheetAndDo();
  expect(calls).toEqual(['close']);
  wait(400);
  expect(calls).toEqual(['close', 'back']);
  expect(recordedCalls().flatMap(({ details }) => details)).toEqual([
    'Bottom sheet close - Clicked',
  ]);
});

it('stays on its route when told to', () => {
  const { calls, sheet } = draw({ goBack: false });
  sheet()?.closeBottomSheet();
  wait(400);
  expect(calls).toEqual(['close']);
});

it.each([
  [true, ['close', 'do', 'back']],
  [false, ['close', 'do']],
])('does something once it has closed, then goes back: %s', (goBack, order) => {
  const { calls, sheet } = draw();
  sheet()?.closeBottomSheetAndDo(() => calls.push('do'), goBack);
  wait(400);
  expect(calls).toEqual(order);
});
