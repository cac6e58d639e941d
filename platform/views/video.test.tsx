import { render } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';

const mockPlayer = { play: jest.fn(), pause: jest.fn(), audioMixingMode: 'doNotMix' };

jest.mock('expo', () => ({ useEventListener: () => {} }));
jest.mock('expo-video', () => ({
  VideoView: () => null,
  useVideoPlayer: (_source: string, setUp: (player: typeof mockPlayer) => void) => {
    setUp(mockPlayer);
    return mockPlayer;
  },
}));

const { Video } = jest.requireActual<typeof import('./video')>('./video.tsx');

test.each([
  [{}, 1],
  [{ paused: true }, 0],
  // Its viewer may have paused it.
  [{ controls: true }, 0],
])('a video with %j: back in the app it is told to play %i times', (props, times) => {
  let change = (_state: AppStateStatus) => {};
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_name, listener) => {
    change = listener;
    return { remove: () => {} };
  });
  render(<Video source={{ uri: 'https://shop.example/v.mp4' }} {...props} />);
  mockPlayer.play.mockClear();
  change('background');
  change('active');
  expect(mockPlayer.play).toHaveBeenCalledTimes(times);
});

test('a muted video leaves the music of other apps alone', () => {
  render(<Video source={{ uri: 'https://shop.example/v.mp4' }} muted />);
  expect(mockPlayer.audioMixingMode).toBe('auto');
});
