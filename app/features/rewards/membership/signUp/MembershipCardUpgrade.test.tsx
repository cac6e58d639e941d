import { act, screen } from '@testing-library/react-native';

import { REMOVE_CARD_CACHE } from '#/features/inStore/lumoraCard/actions';
import { showScreen } from '#/test/showScreen';
import { MembershipCardUpgrade } from './MembershipCardUpgrade';

// Where the steps take their time: a device's own driver is a stand-in here.
jest.mock('#/core/helpers/platform', () => ({
  ...jest.requireActual('#/core/helpers/platform'),
  isWeb: true,
}));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const TOAST_BEGINS = 375 + 3 * 600;

test.each([
  ['in the third step', TOAST_BEGINS - 900, false],
  ['while the toast fades in', TOAST_BEGINS + 450, true],
  ['after its end', TOAST_BEGINS + 800, true],
])('who leaves %s', (_when, time, isCacheDropped) => {
  const { find } = showScreen(<MembershipCardUpgrade />);
  act(() => jest.advanceTimersByTime(time));
  screen.unmount();
  expect(Boolean(find(REMOVE_CARD_CACHE))).toBe(isCacheDropped);
});
