/*
 * Checks that withCrashReports records a drawing error once and still lets it through to the
 * caller.
 */
import { render } from '@testing-library/react-native';

import { recordedCalls } from '#/platform/measuring/calls.web';
import { withCrashReports } from './withCrashReports';

test('an app that fails to draw is reported, and ends all the same', () => {
  const Broken = withCrashReports(() => {
    throw new Error('broken');
  });
  // React prints caught drawing errors to the console, which would clutter the test's output.
  jest.spyOn(console, 'error').mockReturnValue();
  expect(() => render(<Broken />)).toThrow('broken');
  expect(recordedCalls('crashReporting').map(({ details }) => details)).toEqual([
    [{ message: 'broken' }],
  ]);
});
