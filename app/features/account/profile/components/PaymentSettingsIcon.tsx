import { View } from 'react-native';

import { t } from '#/core/i18n/I18n';
import { ExclamationMarkIcon } from '#/core/icons/ExclamationMarkIcon';
import { PaymentMethodsIcon } from '#/core/icons/PaymentMethodsIcon';
import { useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { getHasUnlinkedAccount } from '#/features/paying/bankAccounts/selectors';

const corner = { top: -4, right: -4 };

/** Carries a mark while a bank account has to be linked again. */
export const PaymentSettingsIcon = () => {
  const hasUnlinkedAccount = useAppSelector(getHasUnlinkedAccount);
  return (
    <View>
      <PaymentMethodsIcon />
      {hasUnlinkedAccount ? (
        <View
          accessibilityRole="image"
          accessibilityLabel={t('bankAccount.error.unlinked.footer')}
          style={[s.absolute, corner]}
          testID="unlinkedMark"
        >
          <ExclamationMarkIcon style={{ width: 12 }} />
        </View>
      ) : null}
    </View>
  );
};
