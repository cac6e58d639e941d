import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useKeyboardStatus } from '#/core/helpers/useKeyboardStatus';
import { t } from '#/core/i18n/I18n';
import { LMKeyboardAvoidingView } from '#/core/sharedComponents/containers/LMKeyboardAvoidingView';
import { LMBottomSheet } from '#/core/sharedComponents/sheets/LMBottomSheet';
import { s } from '#/core/styles/tachyons';
import { type PartialPaymentProps, PartialPaymentV1 } from './PartialPaymentV1';

export const CustomPaymentsBottomSheet = ({ order, navigation }: PartialPaymentProps) => {
  const { bottom } = useSafeAreaInsets();
  const isKeyboardShown = useKeyboardStatus();
  return (
    <LMKeyboardAvoidingView style={s.flx_i}>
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
    </LMKeyboardAvoidingView>
  );
};
