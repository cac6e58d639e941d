import type { ViewProps } from 'react-native';

export type WalletPayButtonView =
  | 'ApplePayButtonInStoreBlack'
  | 'ApplePayButtonInStoreWhiteOutline'
  | 'ApplePayButtonPlainWhiteOutline'
  | 'ApplePayButtonPlainBlackOutline'
  | 'ApplePayButtonSetUpBlack';

export interface WalletPayButtonProps extends ViewProps {
  view: WalletPayButtonView;
}
