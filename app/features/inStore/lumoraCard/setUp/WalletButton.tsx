import { Image, TouchableOpacity, type ViewStyle } from 'react-native';

import { useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { getCountryCode } from '#/features/account/consumer/selectors';
import { getLumoraCardImage } from '../art/getLumoraCardImage';
import { PRETENDED_WALLET_TOKEN } from '../constants';
import { NFCPaymentMethods } from '../types';

/** The wallets' own words, in every language. */
export const WalletButtonLabels: Record<NFCPaymentMethods, string> = {
  [NFCPaymentMethods.ApplePay]: 'Add to Apple Wallet',
  [NFCPaymentMethods.GooglePay]: 'Add to Google Pay',
  [NFCPaymentMethods.SamsungPay]: 'Add to Samsung Pay',
  [NFCPaymentMethods.None]: 'Add to wallet',
};

interface Props {
  /** Without it, the platform's own. */
  wallet?: NFCPaymentMethods;
  onPress: () => void;
}

const size: ViewStyle = { height: 56 };

export const WalletButton = ({ wallet, onPress }: Props) => {
  const picture = getLumoraCardImage('addToWalletButton', useAppSelector(getCountryCode), wallet);
  return (
    <TouchableOpacity
      accessibilityLabel={WalletButtonLabels[wallet ?? PRETENDED_WALLET_TOKEN.walletProvider]}
      accessibilityRole="button"
      onPress={onPress}
      style={size}
      testID="requestBtn"
    >
      {picture ? (
        <Image resizeMode="contain" source={picture.image} style={[s.w_100, s.h_100]} />
      ) : null}
    </TouchableOpacity>
  );
};
