import isEqual from 'fast-deep-equal';
import { useCallback, useEffect, useState } from 'react';

import type { Region } from '#/core/constants/regions';
import { getRegion } from './context';
import { getCurrentValidAccessToken } from './validAccessToken';

type CoreEndpoint<Args extends unknown[], Result> = (
  accessToken: string,
  region: Region | null,
) => (...args: Args) => Promise<Result>;

interface RequestState<Result> {
  loading: boolean;
  data?: Result;
  error?: unknown;
}

/**
 * Calls one core endpoint for a screen, without the store: at once and whenever its arguments change, or,
 * when deferred, each time the screen triggers it. Give it the same endpoint function on every drawing.
 */
const useLumoraRequest = <Args extends unknown[], Result>(
  endpoint: CoreEndpoint<Args, Result>,
  args: Args,
  { defer }: { defer?: boolean } = { defer: false },
) => {
  const [{ loading, data, error }, setState] = useState<RequestState<Result>>({ loading: false });
  const [heldArgs, setHeldArgs] = useState(args);
  if (!isEqual(args, heldArgs)) setHeldArgs(args);

  const trigger = useCallback(
    (ownArgs?: Args) => {
      const run = async () => {
        setState({ loading: true });
        try {
          const accessToken = await getCurrentValidAccessToken();
          const request = endpoint(accessToken, getRegion());
          setState({ loading: false, data: await request(...(ownArgs ?? heldArgs)) });
        } catch (failure) {
          setState({ loading: false, error: failure });
        }
      };
      void run();
    },
    [endpoint, heldArgs],
  );

  useEffect(() => {
    if (defer === false) trigger();
  }, [defer, trigger]);

  return { loading, data, error, trigger };
};

export default useLumoraRequest;
