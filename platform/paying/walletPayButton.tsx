import { type ComponentType, createElement } from 'react';
import { requireNativeComponent, type ViewProps } from 'react-native';

import type { WalletPayButtonProps, WalletPayButtonView } from './walletPayButton.types';

const views = new Map<WalletPayButtonView, ComponentType<ViewProps>>();

const getView = (name: WalletPayButtonView) => {
  const known = views.get(name);
  if (known) return known;
  const view = requireNativeComponent<ViewProps>(name) as unknown as ComponentType<ViewProps>;
  views.set(name, view);
  return view;
};

/** One of the native buttons that the iOS shell registers. */
export const WalletPayButton = ({ view, ...rest }: WalletPayButtonProps) =>
  createElement(getView(view), rest);
