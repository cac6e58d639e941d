import { View, type ViewStyle } from 'react-native';

import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { s } from '#/core/styles/tachyons';
import { WalletSetUpButton } from '#/features/paying/applePay/components/WalletSetUpButton';
import type { Chooser } from './useChooser';

const atTheBottom: ViewStyle = { marginTop: 'auto' };

export const ConfirmArea = ({ chooser }: { chooser: Chooser }) => {
  const { selection, wallet } = chooser;
  const isWalletUnusable = selection.isApplePay && !wallet.canPay;
  const hasButton = !isWalletUnusable || (wallet.needsSetUp && chooser.cards.length > 0);
  const offersSetUp = wallet.needsSetUp && !(selection.isTindlePay && chooser.hasTindlePay);
  return (
    <View style={[s.pt4, atTheBottom]}>
      {hasButton ? (
        <LMButton
          semiRounded
          buttonV2
          disabled={chooser.shouldButtonBeDisabled || isWalletUnusable}
          onPress={() => chooser.handleContinuePressed()}
          testID="confirmPaymentMethodButton"
        >
          {chooser.texts.confirm}
        </LMButton>
      ) : null}
      {offersSetUp ? <WalletSetUpButton /> : null}
    </View>
  );
};
