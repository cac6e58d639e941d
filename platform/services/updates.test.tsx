import { render } from '@testing-library/react-native';
import { NativeModules } from 'react-native';

const notifyAppReady = jest.fn(async () => {});
Object.assign(NativeModules, { CodePushHelper: { notifyAppReady } });

const { withUpdates } = jest.requireActual<typeof import('./updates')>('./updates.ts');

test('an update counts as good once the app stands', () => {
  const Broken = withUpdates(() => {
    throw new Error('broken');
  });
  jest.spyOn(console, 'error').mockReturnValue();
  expect(() => render(<Broken />)).toThrow('broken');
  expect(notifyAppReady).not.toHaveBeenCalled();

  const Whole = withUpdates(() => null);
  const { rerender, unmount } = render(<Whole />);
  rerender(<Whole />);
  unmount();
  expect(notifyAppReady).toHaveBeenCalledTimes(1);
});
