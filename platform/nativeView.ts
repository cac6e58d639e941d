import { type HostComponent, requireNativeComponent, UIManager } from 'react-native';

/** A native view of the shell, or undefined where the shell has none by that name: drawing that one would throw. */
export const nativeView = <Props>(name: string): HostComponent<Props> | undefined =>
  UIManager.hasViewManagerConfig(name) ? requireNativeComponent<Props>(name) : undefined;
