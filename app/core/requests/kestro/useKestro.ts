import useSWR, { mutate as mutateCache } from 'swr';

import { getConsumerId } from '../context';
import { swrGlobalConfig } from '../swrGlobalConfig';
import { onForgetScreenData } from './screenCache';

const config = {
  ...swrGlobalConfig,
  // A call runs when its screen shows and when asked again, not at moments of the cache's choice.
  revalidateOnFocus: false,
  revalidateOnReconnect: false,
  shouldRetryOnError: false,
  dedupingInterval: 0,
  loadingTimeout: 0,
};

// This also drops the answers that are still on their way.
onForgetScreenData(() => void mutateCache(() => true, undefined, { revalidate: false }));

/** Runs a client's call for a screen. With null in place of the call nothing is asked. */
export const useKestro = <Input, Result>(
  call: ((input: Input) => Promise<Result>) | null,
  _list: readonly never[],
  input: Input,
) => {
  // Results outlive their screen, so they are kept apart by consumer too.
  const key = call && [call, input, getConsumerId()];
  const { data, error, mutate } = useSWR<Result, unknown>(key, call && (() => call(input)), config);
  return { data, error, mutate: () => mutate() };
};
