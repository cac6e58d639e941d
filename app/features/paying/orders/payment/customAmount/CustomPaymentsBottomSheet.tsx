import { KeyboardAvoidingView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { isIOS } from '#/core/helpers/platform';
import { useKeyboardStatus } from '#/core/helpers/useKeyboardStatus';
import { t } from '#/core/i18n/I18n';
import { LMBottomSheet } from '#/core/sharedComponents/sheets/LMBottomSheet';
import { s } from '#/core/styles/tachyons';
import { type PartialPaymentProps, PartialPaymentV1 } from './PartialPaymentV1';

export const CustomPaymentsBottomSheet = ({ order, navigation }: PartialPaymentProps) => {
  const { bottom } = useSafeAreaInsets();
  const isKeyboardShown = useKeyboardStatus();
  return (
    <KeyboardAvoidingView behavior={isIOS ? 'padding' : undefined} style={s.flx_i}>
      <LMBottomSheet
        hidePill
        showCloseButton
        navigation={navigation}
        title={t('orders.installmentPayment.makeACustomPayment')}
        backgroundStyle={s.bg_lightestGray}
      >
        <View style={{ paddingBottom: isKeyboardShown ? 0 : bottom }}>
          <PartialPaymentV1 key={order.id} order={order} navigation={navigation} />
        </View>
      </LMBottomSheet>
    </KeyboardAvoidingView>
  );
};
