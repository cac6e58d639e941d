import { View } from 'react-native';

import { getAllowTindleInStore, getIsDirectToWalletEnabled } from '#/core/featureFlags/selectors';
import { LineSeparator } from '#/core/sharedComponents/rows/LineSeparator';
import { useAppSelector } from '#/core/state/hooks';
import { ApplePayListItem } from '#/features/paying/applePay/components/ApplePayListItem';
import {
  getIsApplePayPreferredPaymentMethod,
  getIsApplePayStandardPossibleAndUsable,
} from '#/features/paying/applePay/selectors';
import { getPreferredPaymentMethod } from '#/features/paying/cards/getPreferredPaymentMethod';
import { CompactTindlePayListItem } from '#/features/paying/tindlePay/components/CompactTindlePayListItem';
import { getTindlePayTag, isTindlePayAvailable } from '#/features/paying/tindlePay/selectors';
import type { Picks } from './usePicks';

interface Props {
  picks: Picks;
  hasRowsAbove: boolean;
}

/** The rows of the two wallets. */
export const PaymentListFooter = ({ picks, hasRowsAbove }: Props) => {
  const hasTindlePay = useAppSelector(isTindlePayAvailable);
  const tindleTag = useAppSelector(getTindlePayTag);
  const isTindlePayPreferred = useAppSelector(getPreferredPaymentMethod) === 'TINDLE_PAY';
  const isTindlePayAllowed = useAppSelector(getAllowTindleInStore);
  const isWalletUsable = useAppSelector(getIsApplePayStandardPossibleAndUsable);
  const isWalletPreferred = useAppSelector(getIsApplePayPreferredPaymentMethod);
  const isDirectToWallet = useAppSelector(getIsDirectToWalletEnabled);

  return (
    <>
      {hasTindlePay ? (
        <View>
          {hasRowsAbove ? <LineSeparator /> : null}
          <CompactTindlePayListItem
            tindleTag={tindleTag}
            selectable
            selected={isTindlePayPreferred}
            disabled={!isTindlePayAllowed}
            onPress={picks.pickTindlePay}
          />
        </View>
      ) : null}
      {isWalletUsable ? (
        <View>
          {hasRowsAbove || hasTindlePay ? <LineSeparator /> : null}
          <ApplePayListItem
            selectable
            selected={isWalletPreferred}
            disabled={isDirectToWallet}
            onPress={picks.pickApplePay}
          />
        </View>
      ) : null}
    </>
  );
};
