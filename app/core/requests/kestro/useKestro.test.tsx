import { act, renderHook } from '@testing-library/react-native';

import { setConsumerId } from '../context';
import { forgetScreenData } from './screenCache';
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

test('what was loaded, or was on its way, is gone once it is forgotten', async () => {
  const answers: ((answer: string) => void)[] = [];
  const call = () => new Promise<string>(resolve => answers.push(resolve));
  const open = () => renderHook(() => useKestro(call, [], undefined));
  const first = open();
  await act(async () => answers[0]('loaded'));
  expect(first.result.current.data).toBe('loaded');
  void first.result.current.mutate();
  await settle();
  first.unmount();

  forgetScreenData();
  await act(async () => answers[1]('late'));
  expect(open().result.current.data).toBeUndefined();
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
