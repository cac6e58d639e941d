import { createElement } from 'react';
import type { HostComponent, ViewProps } from 'react-native';

import { nativeView } from '../nativeView';
import type { WalletPayButtonProps, WalletPayButtonView } from './walletPayButton.types';

const views = new Map<WalletPayButtonView, HostComponent<ViewProps> | undefined>();

const getView = (name: WalletPayButtonView) => {
  if (!views.has(name)) views.set(name, nativeView<ViewProps>(name));
  return views.get(name);
};

/** One of the native buttons that the iOS shell registers. */
export const WalletPayButton = ({ view, ...rest }: WalletPayButtonProps) => {
  const button = getView(view);
  return button ? createElement(button, rest) : null;
};
