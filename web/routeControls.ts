/** What the browser's shell puts on `window`, for the console, `npm run look` and the journeys. */
export interface RouteControls {
  /** A route inside a navigator is named with the way to it: `launch/login`, `tabRoot/stores/storefronts`. */
  openRoute(path: string, params?: object): void;
  /** The route on show and the navigators around it, the outermost first. */
  shownRoutes(): string[];
  /** Remembers the screens that are open now. */
  markHome(): void;
  /** Closes what was opened since. */
  goHome(): void;
  routeNames(): string[];
  /** Those that anybody's link can open over the tabs. */
  linkableRoutes(): string[];
}
