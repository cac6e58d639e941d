import type { ParamListBase, RouteProp } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { type ComponentType, createElement, lazy } from 'react';

export interface ScreenProps {
  /** Other screens are opened through `NavigationService`, which knows their params. */
  navigation: Omit<
    StackNavigationProp<ParamListBase>,
    'navigate' | 'navigateDeprecated' | 'push' | 'replace' | 'popTo'
  >;
  route: RouteProp<ParamListBase>;
}

export interface GetScreen {
  (): ComponentType;
  /** Has the screen's script at hand, so that the screen is drawn at once when it opens. */
  preload?: () => Promise<void>;
}
type LoadScreen = () => Promise<ComponentType<never>>;

/** How to renew each component whose script didn't load: React never asks for the same one again. */
const failed = new Set<() => void>();

/** Has the screens that couldn't be loaded load anew when they are next drawn. */
export const renewFailedScreens = () => {
  failed.forEach(renew => renew());
  failed.clear();
};

const lazyComponent = <Props,>(load: LoadScreen) => {
  let ready: ComponentType<Props> | undefined;
  let current: ComponentType<Props> | undefined;

  const create = () =>
    lazy(async () => {
      try {
        return { default: (await load()) as ComponentType<Props> };
      } catch (error) {
        failed.add(renew);
        throw error;
      }
    });
  const renew = () => {
    current = undefined;
  };
  const preload = async () => {
    try {
      ready = (await load()) as ComponentType<Props>;
    } catch {
      // Opening the screen tries again.
    }
  };
  // A drawn screen keeps the component that it began with: another one would lose its state.
  const getScreen = () => (current ??= ready ?? create());
  return Object.assign(getScreen, { preload });
};

/** For a navigator's `getComponent`: its script loads when it is first opened. */
export const lazyScreen = (load: LoadScreen): GetScreen => lazyComponent<object>(load);

/** The same for a screen that takes each param of its route as a property. */
export const lazyScreenWithParams = (load: LoadScreen): GetScreen => {
  const getScreen = lazyComponent<object>(load);
  const WithParams = (props: Partial<ScreenProps>) =>
    createElement(getScreen(), { ...props.route?.params, ...props });
  return Object.assign(() => WithParams, { preload: getScreen.preload });
};
