import { getNotificationBadgeRightScale } from '#/shell/navigators/tabs/LMTabIconWithLabel';
import { getStepShare } from './LMStepBar';

test.each([
  [1, 4, 0.25],
  [5, 4, 1],
  [-1, 4, 0],
  [0, 0, 1],
])('step %i of %i', (step, total, share) => {
  expect(getStepShare(step, total)).toBe(share);
});

test.each([
  [2, 750 / 2 / 2.5],
  [3, 750 / 3 / 2.8],
  [4, 750 / 16 + 6],
  [5, 750 / 5 / 3.8],
])('places the badge of %i tabs', (tabs, right) => {
  expect(getNotificationBadgeRightScale(tabs)).toBeCloseTo(right);
});
