/*
 * Shows the platform's own "set up" button, which dispatches the action that makes the saga open
 * the wallet app and log the press.
 */
import type { ViewStyle } from 'react-native';

import { LMApplePayButtonManager } from '#/core/sharedComponents/buttons/LMApplePayButtonManager';
import { useAppDispatch } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { openAppleWallet } from '../actions';

/**
 * Only the height is fixed; the width fills the parent.
 */
const size: ViewStyle = { height: 44 };

export const WalletSetUpButton = () => {
  const dispatch = useAppDispatch();
  return (
    <LMApplePayButtonManager
      buttonTypeStyle="setUpBlack"
      onPress={() => dispatch(openAppleWallet())}
      style={[s.mt3, s.w_100, size]}
    />
  );
};
