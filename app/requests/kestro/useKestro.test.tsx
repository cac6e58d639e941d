import { act, renderHook } from '@testing-library/react-native';

import { setConsumerId } from '../context';
import { useKestro } from './useKestro';

const settle = () => act(async () => {});

test('holds results by call, input and consumer, and asks again on demand', async () => {
  let answer = 1;
  const call = jest.fn(async ({ slug }: { slug: string }) => `${slug} ${answer}`);
  const { result, rerender } = renderHook(
    ({ slug }: { slug: string }) => useKestro(call, [], { slug }),
    { initialProps: { slug: 'a' } },
  );
  await settle();
  expect(result.current.data).toBe('a 1');

  rerender({ slug: 'b' });
  expect(result.current.data).toBeUndefined();
  await settle();
  expect(result.current.data).toBe('b 1');

  answer = 2;
  await act(async () => {
    await result.current.mutate();
  });
  expect(result.current.data).toBe('b 2');

  setConsumerId('next consumer');
  rerender({ slug: 'b' });
  expect(result.current.data).toBeUndefined();
  await settle();
});

test('a failure ends up in the error, and no call asks nothing', async () => {
  const call = () => Promise.reject('no');
  const failing = renderHook(() => useKestro(call, [], undefined));
  const idle = renderHook(() => useKestro(null, [], undefined));
  await settle();
  expect(failing.result.current.error).toBe('no');
  expect(idle.result.current).toMatchObject({ data: undefined, error: undefined });
});
