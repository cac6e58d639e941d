import type { ReactNode } from 'react';

import { LMInfoButton } from '#/core/sharedComponents/buttons/LMInfoButton';
import { LMKeyboardAvoidingView } from '#/core/sharedComponents/containers/LMKeyboardAvoidingView';
import { s } from '#/core/styles/tachyons';
import { GuestInfoButton } from '#/features/shopping/inAppBrowser/bottomBar/GuestInfoButton';
import { PayBetterChip } from '#/features/shopping/inAppBrowser/bottomBar/PayBetterChip';
import { InAppBrowserBottomBar } from '#/features/shopping/inAppBrowser/chrome/InAppBrowserBottomBar';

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
  <LMKeyboardAvoidingView enabled={isOnPaymentPage}>
    <InAppBrowserBottomBar
      leftContent={isGuest ? <GuestInfoButton onPress={onGuestInfoPress} /> : null}
      centerContent={isGuest ? <PayBetterChip /> : children}
      rightContent={isGuest ? null : <LMInfoButton size={22} onPress={onInfoPress} />}
      style={s.ph3}
    />
  </LMKeyboardAvoidingView>
);
