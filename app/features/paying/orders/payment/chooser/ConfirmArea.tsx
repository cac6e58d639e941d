import { useEffect, useState } from 'react';

import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { WalletSetUpButton } from '#/features/paying/applePay/components/WalletSetUpButton';
import { MethodNotes } from './MethodNotes';
import type { Chooser } from './useChooser';

/** Milliseconds. The screen before has "Confirm amount" in this place: a second press on it must not pay. */
const SECOND_PRESS = 500;

/** Stays on show under the list, with what there is to know before the press. */
export const ConfirmArea = ({ chooser }: { chooser: Chooser }) => {
  const { selection, wallet } = chooser;
  const [isDeaf, setIsDeaf] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setIsDeaf(false), SECOND_PRESS);
    return () => clearTimeout(timer);
  }, []);

  const isWalletUnusable = selection.isApplePay && !wallet.canPay;
  const hasButton = !isWalletUnusable || (wallet.needsSetUp && chooser.cards.length > 0);
  const offersSetUp = wallet.needsSetUp && !(selection.isTindlePay && chooser.hasTindlePay);
  return (
    <>
      <MethodNotes chooser={chooser} />
      {hasButton ? (
        <LMButton
          semiRounded
          buttonV2
          disabled={chooser.shouldButtonBeDisabled || isWalletUnusable}
          onPress={() => chooser.handleContinuePressed()}
          style={isDeaf && { pointerEvents: 'none' }}
          testID="confirmPaymentMethodButton"
        >
          {chooser.texts.confirm}
        </LMButton>
      ) : null}
      {offersSetUp ? <WalletSetUpButton /> : null}
    </>
  );
};
