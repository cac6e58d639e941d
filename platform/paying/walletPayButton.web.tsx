import { StyleSheet, Text, View } from 'react-native';

import type { WalletPayButtonProps, WalletPayButtonView } from './walletPayButton.types';

const LOOKS: Record<WalletPayButtonView, { text: string; isBlack: boolean; minWidth: number }> = {
  ApplePayButtonInStoreBlack: { text: 'Pay with Apple Pay', isBlack: true, minWidth: 220 },
  ApplePayButtonInStoreWhiteOutline: { text: 'Pay with Apple Pay', isBlack: false, minWidth: 220 },
  ApplePayButtonPlainWhiteOutline: { text: 'Pay', isBlack: false, minWidth: 40 },
  ApplePayButtonPlainBlackOutline: { text: 'Pay', isBlack: true, minWidth: 40 },
  ApplePayButtonSetUpBlack: { text: 'Set up Apple Pay', isBlack: true, minWidth: 220 },
};

/** Stands for the button that iOS draws. */
export const WalletPayButton = ({ view, style, testID }: WalletPayButtonProps) => {
  const { text, isBlack, minWidth } = LOOKS[view];
  return (
    <View testID={testID} style={[styles.button, isBlack && styles.black, { minWidth }, style]}>
      <Text style={[styles.text, isBlack && styles.onBlack]}>{text}</Text>
    </View>
  );
};

const styles = StyleSheet.create({
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 6,
    borderWidth: 1,
    backgroundColor: '#fff',
  },
  black: { backgroundColor: '#000' },
  text: { fontSize: 16, fontWeight: '600' },
  onBlack: { color: '#fff' },
});
