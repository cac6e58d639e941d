import { act, renderHook } from '@testing-library/react-native';

import { someSchedules } from '#/test/orderFixtures';
import { useChoiceAmong } from './useChoiceAmong';

test("a choice outlives a reload of its instalments, and isn't carried to another order's", () => {
  const { result, rerender } = renderHook(
    (orderId: number) => useChoiceAmong(someSchedules({ orderId }, { orderId }), 'next'),
    { initialProps: 1001 },
  );
  act(() => result.current[1]('total'));
  rerender(1001);
  expect(result.current[0]).toBe('total');
  rerender(1002);
  expect(result.current[0]).toBe('next');
});
