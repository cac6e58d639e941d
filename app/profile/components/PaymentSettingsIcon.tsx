/*
 * Draws the payment methods icon and lays a small exclamation mark over its corner while the store
 * reports an unlinked account. The mark carries its own label, so a screen reader gets the warning
 * as well.
 */
import { View } from 'react-native';

import { getHasUnlinkedAccount } from '../../bankAccounts/selectors';
import { t } from '../../i18n/I18n';
import { ExclamationMarkIcon } from '../../icons/ExclamationMarkIcon';
import { PaymentMethodsIcon } from '../../icons/PaymentMethodsIcon';
import { useAppSelector } from '../../state/hooks';
import { s } from '../../styles/tachyons';

/**
 * Negative offsets push the mark 4 units out past the top and right edges of the wrapping View.
 */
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
