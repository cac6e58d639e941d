import { useState } from 'react';
import { type HostComponent, requireNativeComponent, UIManager } from 'react-native';

/** A native view of the shell, or undefined where the shell has none by that name: drawing that one would throw. */
export const nativeView = <Props>(name: string): HostComponent<Props> | undefined =>
  UIManager.hasViewManagerConfig(name) ? requireNativeComponent<Props>(name) : undefined;

export interface HeightProps {
  style: { height?: number; width?: number };
  onHeightChange: (event: { nativeEvent: { height: number } }) => void;
}

/** For a view that knows its height itself: React Native would give it none. */
export const useNativeHeight = (): HeightProps => {
  const [height, setHeight] = useState<number>();
  return { style: { height }, onHeightChange: ({ nativeEvent }) => setHeight(nativeEvent.height) };
};
