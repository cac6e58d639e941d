import { isOnShow } from '#/core/navigation/presence';
import type { Saga } from '#/core/state/types';

/** A second tap as the bank's page opens does nothing: it would wait for the page, and the page's end for it. */
export const unlessChallenged = <Requested>(worker: (requested: Requested) => Saga) =>
  function* work(requested: Requested): Saga {
    if (!isOnShow('addCard3DSWebView')) yield* worker(requested);
  };
