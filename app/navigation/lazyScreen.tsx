import type { ParamListBase, RouteProp } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { type ComponentType, lazy } from 'react';

export interface ScreenProps {
  navigation: StackNavigationProp<ParamListBase>;
  route: RouteProp<ParamListBase>;
}

export type GetScreen = () => ComponentType;
type LoadScreen = () => Promise<ComponentType<never>>;

const lazyComponent = <Props,>(load: LoadScreen) =>
  lazy(async () => ({ default: (await load()) as ComponentType<Props> }));

/**
 * For a route's `getComponent`: the screen's script loads when it is first opened.
 * `lazyScreen(() => import('../../orders/screens/OrdersTab').then(file => file.OrdersTab))`
 */
export const lazyScreen = (load: LoadScreen): GetScreen => {
  const Screen = lazyComponent<object>(load);
  return () => Screen;
};

/** The same for a screen that takes each param of its route as a property. */
export const lazyScreenWithParams = (load: LoadScreen): GetScreen => {
  const Screen = lazyComponent<object>(load);
  const WithParams = (props: Partial<ScreenProps>) => (
    <Screen {...props.route?.params} {...props} />
  );
  return () => WithParams;
};
