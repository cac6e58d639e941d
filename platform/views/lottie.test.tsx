import { render } from '@testing-library/react-native';
import { createRef } from 'react';

import type { LottieHandle } from './lottie.types';

interface PlayerProps {
  onAnimationFinish: (isCancelled: boolean) => void;
}

let mockFinish: PlayerProps['onAnimationFinish'];

jest.mock('lottie-react-native', () => ({
  __esModule: true,
  default: ({ onAnimationFinish }: PlayerProps) => {
    mockFinish = onAnimationFinish;
    return null;
  },
}));

const { Lottie } = jest.requireActual<typeof import('./lottie')>('./lottie.tsx');

const source = { v: '5.7.0', fr: 30, ip: 0, op: 90, w: 10, h: 10, layers: [] };

test.each([
  ['played to its end', 3010, false, 1],
  ['cut short', 2000, true, 0],
  // Android does so where animations are turned off.
  ['skipped', 40, false, 0],
])('a run that was %s', (_, time, isCancelled, times) => {
  jest.useFakeTimers();
  const onAnimationFinish = jest.fn();
  const player = createRef<LottieHandle>();
  render(
    <Lottie ref={player} source={source} loop={false} onAnimationFinish={onAnimationFinish} />,
  );
  player.current!.play();
  jest.advanceTimersByTime(time);
  mockFinish(isCancelled);
  expect(onAnimationFinish).toHaveBeenCalledTimes(times);

  // Android reports an end after each reset.
  player.current!.reset();
  mockFinish(false);
  expect(onAnimationFinish).toHaveBeenCalledTimes(times);
  jest.useRealTimers();
});
