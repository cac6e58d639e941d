import type { RootState } from '../types';
import { getActionNameFromRequestAction, PENDING_STATE } from './reducer';

const names = new Map<string, string>();

/** Screens ask at every change of the store, so each name is worked out once. */
const nameOf = (type: string) => {
  let name = names.get(type);
  if (name === undefined) names.set(type, (name = getActionNameFromRequestAction(type)));
  return name;
};

/** Whether the request or flow that this action type starts is running. */
export const IsLoading = (state: RootState, type: string): boolean =>
  state.loading[nameOf(type)] === PENDING_STATE;

/** No other type has a failure that is kept. */
type Tracked = `${string}${'_' | '/'}REQUEST` | `${'INITIATE' | 'CONTINUE'}_${string}`;

/** Whether it failed the last time. */
export const HasFailed = (state: RootState, type: Tracked): boolean =>
  state.loading[nameOf(type)] === 'FAILURE';
