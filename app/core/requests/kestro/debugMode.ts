import { useSyncExternalStore } from 'react';

import type { CallDefinition, Scenario } from './call';
import type { Middleware } from './createFetch';

interface DebugMode {
  isOn: boolean;
  picks: ReadonlyMap<CallDefinition, Scenario>;
}

let mode: DebugMode = { isOn: false, picks: new Map() };
const listeners = new Set<() => void>();

const setMode = (changes: Partial<DebugMode>) => {
  mode = { ...mode, ...changes };
  listeners.forEach(listener => listener());
};

export const toggleKestroInAppDebug = () => setMode({ isOn: !mode.isOn });

/** The scenario that answers the call while debug mode is on; picking it again lets the call out. */
export const togglePick = (call: CallDefinition, scenario: Scenario) => {
  const picks = new Map(mode.picks);
  if (picks.get(call) === scenario) picks.delete(call);
  else picks.set(call, scenario);
  setMode({ picks });
};

export const useDebugMode = () =>
  useSyncExternalStore(
    listener => {
      listeners.add(listener);
      return () => {
        listeners.delete(listener);
      };
    },
    () => mode,
  );

const exampleResponse = ({ response: { status = 200, body } = {} }: Scenario) =>
  new Response(status === 204 || body === undefined ? null : JSON.stringify(body), { status });

export const kestroDebug = (): Middleware => async (next, request) => {
  const scenario = mode.isOn && mode.picks.get(request.call);
  return scenario ? exampleResponse(scenario) : next(request);
};
