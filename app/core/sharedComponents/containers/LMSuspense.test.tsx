import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { LMSuspense } from './LMSuspense';

test("draws what has loaded, also where React's own retry never gets its turn", () => {
  jest.useFakeTimers();
  const unheard = new Promise(() => {});
  let hasLoaded = false;
  const Late = () => {
    if (!hasLoaded) throw unheard;
    return <Text>Loaded</Text>;
  };
  render(
    <LMSuspense fallback={<Text>Waiting</Text>}>
      <Late />
    </LMSuspense>,
  );
  act(() => jest.advanceTimersByTime(3000));
  expect(screen.getByText('Waiting')).toBeOnTheScreen();

  hasLoaded = true;
  act(() => jest.advanceTimersByTime(500));
  expect(screen.getByText('Loaded')).toBeOnTheScreen();
  expect(jest.getTimerCount()).toBe(0);
});
