import { act, renderHook } from '@testing-library/react-native';

import { useActOnce } from './useActOnce';

const draw = (pay: () => unknown) => {
  const { result, rerender } = renderHook((isBusy: boolean) => useActOnce(pay, isBusy), {
    initialProps: false,
  });
  const tapTwice = () =>
    act(async () => {
      result.current[0]();
      result.current[0]();
    });
  return { tapTwice, setBusy: rerender, isActing: () => result.current[1] };
};

it('drops presses until the promise has settled', async () => {
  let end = () => {};
  const pay = jest.fn(() => new Promise<void>(resolve => (end = resolve)));
  const { tapTwice, isActing } = draw(pay);
  await tapTwice();
  await tapTwice();
  expect([pay.mock.calls.length, isActing()]).toEqual([1, true]);

  await act(async () => end());
  expect(isActing()).toBe(false);
  await tapTwice();
  expect(pay).toHaveBeenCalledTimes(2);
});

it('drops presses while its flow is busy, and takes one again afterwards', async () => {
  const pay = jest.fn();
  const { tapTwice, setBusy, isActing } = draw(pay);
  await tapTwice();
  setBusy(true);
  await tapTwice();
  expect([pay.mock.calls.length, isActing()]).toEqual([1, true]);

  setBusy(false);
  await tapTwice();
  expect(pay).toHaveBeenCalledTimes(2);
});
