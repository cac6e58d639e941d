import { View } from 'react-native';

import { getAchAddBankEnabled } from '#/core/featureFlags/selectors';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { ApplePayListItemNew } from '#/features/paying/applePay/components/ApplePayListItemNew';
import { getIsApplePayStandardPossibleAndUsable } from '#/features/paying/applePay/selectors';
import { getHasListFailed } from '#/features/paying/cards/selectors';
import { WalletSetUp } from '../components/WalletSetUp';

interface Props {
  updatePreferredPaymentMethod?: () => void;
  isApplePayPreferredPaymentMethod: boolean;
  hasPaymentMethods: boolean;
  /** No row stands above that of wallet pay. */
  isOnlyMethod?: boolean;
}

export const PaymentListFooterV2 = (props: Props) => {
  const isWalletUsable = useAppSelector(getIsApplePayStandardPossibleAndUsable);
  const hasBankLinking = useAppSelector(getAchAddBankEnabled);
  // Cards that couldn't be loaded may well be there.
  const hasListFailed = useAppSelector(getHasListFailed);

  return (
    <>
      {isWalletUsable ? (
        <ApplePayListItemNew
          selected={props.isApplePayPreferredPaymentMethod}
          showPreferredLabel
          profilePaymentMethods
          marginVertical={false}
          isOnlyMethod={props.isOnlyMethod}
          onPress={props.updatePreferredPaymentMethod}
        />
      ) : null}
      {props.hasPaymentMethods || hasListFailed ? null : (
        <View style={[s.bg_tertiary, s.br3, s.pa3]}>
          <LMText I18nId="payments.list.noPaymentMethodsV2" style={s.f5} />
          {hasBankLinking ? (
            <LMText I18nId="payments.list.bankAccountNote" style={[s.f6, s.gray40, s.mt2]} />
          ) : null}
        </View>
      )}
      <WalletSetUp />
    </>
  );
};
