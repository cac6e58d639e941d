import { type ComponentType, createElement } from 'react';

import { getStore } from '#/core/state/storeHolder';
import type { RootState } from '#/core/state/types';
import { type GetScreen, lazyScreenWithParams, type ScreenProps } from './lazyScreen';
import type { GetOptions, RouteOptions } from './presets';

/** One entry of a feature's `routes.ts`. The props of its screen are its params. */
export interface Route<Screen = unknown> {
  getComponent: GetScreen;
  /** How it opens over the tabs. Without these it is no route of the main stack. */
  mainOptions?: RouteOptions;
  initialParams?: object;
  links?: 'closed' | 'developmentOnly';
  /** Never set: it carries the screen's type. */
  screen?: Screen;
}

export type PropsOf<Screen> = Screen extends (props: infer Props) => void
  ? Props
  : Screen extends new (props: infer Props) => void
    ? Props
    : unknown;

/** A screen of one of the small stacks, which list their routes and say how each opens. */
export const route = <Screen>(load: () => Promise<Screen>): Route<Screen> => ({
  getComponent: lazyScreenWithParams(load as () => Promise<ComponentType<never>>),
});

/** A screen over the tabs. */
export const mainRoute = <Screen>(
  mainOptions: RouteOptions,
  load: () => Promise<Screen>,
): Route<Screen> => ({ ...route(load), mainOptions });

/** For a step of a flow, and for a screen that shows, loads or pays whatever its params say. */
export const closedToLinks = <Screen>(entry: Route<Screen>): Route<Screen> => ({
  ...entry,
  links: 'closed',
});

/** Links open it in development builds alone. */
export const developerOnly = <Screen>(entry: Route<Screen>): Route<Screen> => ({
  ...entry,
  links: 'developmentOnly',
});

/**
 * Two generations under one name, each with its own presentation. Only the chosen one loads, and it
 * stays until it is closed: a flag that changes meanwhile must not take away what was typed.
 */
export const byFlag = <On, Off>(
  isOn: (state: RootState) => boolean,
  { on, off }: { on: Route<On>; off: Route<Off> },
): Route<(props: PropsOf<On> & PropsOf<Off>) => void> => {
  const wasOnByKey = new Map<string, boolean>();
  const choose = ({ route: { key } }: ScreenProps) => {
    if (!wasOnByKey.has(key)) wasOnByKey.set(key, isOn(getStore().getState()));
    return wasOnByKey.get(key) ? on : off;
  };
  const Chosen = (props: object) =>
    createElement(choose(props as ScreenProps).getComponent(), props);
  const getOptions: GetOptions = props => {
    const { mainOptions = {} } = choose(props);
    return typeof mainOptions === 'function' ? mainOptions(props) : mainOptions;
  };
  return {
    getComponent: () => Chosen,
    mainOptions: (on.mainOptions ?? off.mainOptions) && getOptions,
    links: on.links ?? off.links,
  };
};
