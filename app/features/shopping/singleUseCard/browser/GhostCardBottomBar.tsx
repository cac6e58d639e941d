import type { ReactNode } from 'react';
import { KeyboardAvoidingView } from 'react-native';

import { isIOS } from '#/core/helpers/platform';
import { getStatusBarOffset, STATUS_BAR_EXTRA_OFFSET } from '#/core/helpers/screen';
import { LMInfoButton } from '#/core/sharedComponents/buttons/LMInfoButton';
import { s } from '#/core/styles/tachyons';
import { GuestInfoButton } from '#/features/shopping/inAppBrowser/bottomBar/GuestInfoButton';
import { PayBetterChip } from '#/features/shopping/inAppBrowser/bottomBar/PayBetterChip';
import { InAppBrowserBottomBar } from '#/features/shopping/inAppBrowser/chrome/InAppBrowserBottomBar';
import { hasNotch } from '#/platform/device/screen';

interface Props {
  isGuest: boolean;
  isOnPaymentPage: boolean;
  /** The card's button, which a guest isn't offered. */
  children: ReactNode;
  onGuestInfoPress: () => void;
  onInfoPress: () => void;
}

/** On a payment page it rides above the keyboard. */
export const GhostCardBottomBar = ({
  isGuest,
  isOnPaymentPage,
  children,
  onGuestInfoPress,
  onInfoPress,
}: Props) => (
  <KeyboardAvoidingView
    behavior="padding"
    enabled={isOnPaymentPage}
    keyboardVerticalOffset={
      getStatusBarOffset() - (isIOS && hasNotch() ? 0 : STATUS_BAR_EXTRA_OFFSET)
    }
  >
    <InAppBrowserBottomBar
      leftContent={isGuest ? <GuestInfoButton onPress={onGuestInfoPress} /> : null}
      centerContent={isGuest ? <PayBetterChip /> : children}
      rightContent={isGuest ? null : <LMInfoButton size={22} onPress={onInfoPress} />}
      style={s.ph3}
    />
  </KeyboardAvoidingView>
);
