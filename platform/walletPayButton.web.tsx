import { View } from 'react-native';

import type { WalletPayButtonProps } from './walletPayButton.types';

/** The browser has no such button: its place stays empty. */
export const WalletPayButton = ({ view, ...rest }: WalletPayButtonProps) => (
  <View accessibilityLabel={view} {...rest} />
);
