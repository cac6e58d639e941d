import { act, renderHook } from '@testing-library/react-native';

import { useHelpSlides } from './useHelpSlides';

const WIDTH = 400;

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const setUp = () => {
  const { result, rerender } = renderHook((playing: boolean) => useHelpSlides(playing, WIDTH), {
    initialProps: false,
  });
  const calls: string[] = [];
  result.current.players.forEach((player, slide) => {
    player.current = {
      play: () => calls.push(`play ${slide}`),
      reset: () => calls.push(`reset ${slide}`),
    };
  });
  const after = (milliseconds: number) => {
    act(() => jest.advanceTimersByTime(milliseconds));
    return calls.splice(0);
  };
  return { result, setPlaying: rerender, after };
};

test('a slide starts after a pause, and a closed sheet returns to the first', () => {
  const { result, setPlaying, after } = setUp();
  expect(after(1000)).toEqual([]);
  setPlaying(true);
  expect([after(249), after(1)]).toEqual([[], ['play 0']]);

  act(() => result.current.onStepPress(2));
  expect(after(250)).toEqual(['reset 0', 'reset 0', 'play 2']);
  act(() => result.current.show(1));
  setPlaying(false);
  expect(after(1000)).toEqual(['reset 2', 'reset 1']);
  expect(result.current.index).toBe(0);
});

test('its own scroll passes the slides between; a drag chooses one', () => {
  const { result, setPlaying } = setUp();
  setPlaying(true);
  const scroll = (x: number) => {
    act(() => result.current.onScroll(x));
    return result.current.index;
  };
  act(() => result.current.onStepPress(2));
  expect([100, 400, 800].map(scroll)).toEqual([2, 2, 2]);
  expect([1100, 650, 500, -300].map(scroll)).toEqual([2, 2, 1, 1]);

  act(() => result.current.onStepPress(2));
  result.current.onScrollBeginDrag();
  expect(scroll(0)).toBe(0);
});
