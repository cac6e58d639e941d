/**
 * The shop and the tab In-Store each have a search and filters of their own. A slice holds those of the place that is
 * on show, and keeps the other's in `elsewhere`.
 */
import { action, type AppAction } from '#/core/state/actions';
import type { SearchPlace } from './types';

export const SEARCH_PLACE_OPENED = 'search/SEARCH_PLACE_OPENED';

/** An answer names its place, and changes that one's search alone, whichever is on show by then. */
export interface OfPlace {
  searchPlace?: SearchPlace;
}

declare module '#/core/state/actions' {
  interface ActionFields {
    [SEARCH_PLACE_OPENED]: { place: SearchPlace };
  }
}

export const openSearchPlace = (place: SearchPlace) => action(SEARCH_PLACE_OPENED, { place });

/** Gives a slice the fields of `inStore` twice: for the shop as the slice starts, for In-Store as they are here. */
export const inEachPlace = <State extends object, Own extends keyof State>(
  reduce: (state: State | undefined, action: AppAction) => State,
  inStore: Pick<State, Own>,
) => {
  type Slice = State & { place: SearchPlace; elsewhere: Pick<State, Own> };

  const turn = (state: Slice): Slice => {
    const left = Object.keys(inStore).map(key => [key, state[key as keyof State]]);
    return {
      ...state,
      ...state.elsewhere,
      place: state.place === 'shop' ? 'in-store' : 'shop',
      elsewhere: Object.fromEntries(left) as Pick<State, Own>,
    };
  };

  return (state: Slice | undefined, sent: AppAction): Slice => {
    if (!state) return { ...reduce(undefined, sent), place: 'shop', elsewhere: inStore };
    if (sent.type === SEARCH_PLACE_OPENED) return sent.place === state.place ? state : turn(state);
    const isElsewhere =
      'searchPlace' in sent && sent.searchPlace && sent.searchPlace !== state.place;
    // The inner reducer spreads the state, so both fields stay.
    if (!isElsewhere) return reduce(state, sent) as Slice;
    const there = turn(state);
    const changed = reduce(there, sent) as Slice;
    return changed === there ? state : turn(changed);
  };
};
