/*
 * Shows the notice for a pending order, with the store's name, in a bottom sheet. The body is
 * rendered as HTML, so the name is escaped first; an & or < in it would otherwise be read as
 * markup. The bottom padding is the safe-area inset, but at least sizes.pb3.
 */
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { escapeHtml } from '#/core/helpers/escapeHtml';
import { t } from '#/core/i18n/I18n';
import type { ScreenProps } from '#/core/navigation/lazyScreen';
import { LMBottomSheet } from '#/core/sharedComponents/sheets/LMBottomSheet';
import { LMHtmlText } from '#/core/sharedComponents/text/LMHtmlText';
import { sizes } from '#/core/styles/tachyons';

interface Props extends Pick<ScreenProps, 'navigation'> {
  storeName: string;
}

export const OrderAmountPendingBottomSheet = ({ storeName, navigation }: Props) => {
  const insets = useSafeAreaInsets();
  return (
    <LMBottomSheet
      hidePill
      showCloseButton
      navigation={navigation}
      title={t('orders.pendingOrder.title')}
    >
      <View style={{ paddingBottom: Math.max(insets.bottom, sizes.pb3) }}>
        <LMHtmlText html={t('orders.pendingOrder.body', { storeName: escapeHtml(storeName) })} />
      </View>
    </LMBottomSheet>
  );
};
