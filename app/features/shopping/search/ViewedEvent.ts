import { useEffect } from 'react';
import { shallowEqual } from 'react-redux';

import { amplitudeClient } from '#/core/analytics/facade';
import { useEffectEvent } from '#/core/helpers/useEffectEvent';
import { useAppSelector, useAppStore } from '#/core/state/hooks';
import type { RootState } from '#/core/state/types';

export interface ViewedEventProps {
  name: string;
  /** The values whose change counts as a new view; null while there is nothing to see. */
  watch: (state: RootState) => unknown[] | null;
  describe: (state: RootState) => Record<string, unknown>;
}

/** Logs what is on show. It is no hook, so that a typed letter redraws this and not the list. */
export const ViewedEvent = ({ name, watch, describe }: ViewedEventProps) => {
  const store = useAppStore();
  const watched = useAppSelector(watch, shallowEqual);
  const log = useEffectEvent(() =>
    amplitudeClient.logEventWithProps(name, describe(store.getState())),
  );
  useEffect(() => {
    if (watched) log();
  }, [watched]);
  return null;
};
