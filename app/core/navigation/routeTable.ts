import type { Route } from './route';

let table: Record<string, Route> | undefined;

/** Called by `navigators/routes.ts`, which stands above those who ask here. */
export const setRouteTable = (routes: Record<string, Route>) => {
  table = routes;
};

/** The entry of a name that may come from outside. Navigators have none. */
export const findRoute = (name: string): Route | undefined => {
  if (!table) throw new Error('A route was asked for before the routes were listed');
  return Object.hasOwn(table, name) ? table[name] : undefined;
};
