import type { AppAction } from './actions';

/** The reducer of a slice, from a function that gives the fields an action changes, or nothing. */
export const reducerOf =
  <State extends object>(
    initialState: State,
    getChanges: (state: State, action: AppAction) => Partial<State> | undefined,
  ) =>
  (state: State | undefined = initialState, action: AppAction): State => {
    const changes = getChanges(state, action);
    return changes ? { ...state, ...changes } : state;
  };
