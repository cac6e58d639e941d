import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useViewEvent } from '#/core/analytics/useViewEvent';
import { ChevronIcon } from '#/core/icons/ChevronIcon';
import type { ScreenProps } from '#/core/navigation/lazyScreen';
import { LMBottomSheet } from '#/core/sharedComponents/sheets/LMBottomSheet';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';

const CHANGE_METHOD = 'orders.orderOptionsBottomSheet.changePaymentMethod';

/** Its one row leads nowhere: the service has no request that changes a pre-order's method. */
export const PurchaseAgreementOptionsBottomSheet = ({
  navigation,
}: Pick<ScreenProps, 'navigation'>) => {
  const { bottom } = useSafeAreaInsets();
  useViewEvent('Purchase Agreement - Options');

  return (
    <LMBottomSheet navigation={navigation} hidePill showCloseButton>
      <View
        style={[s.flx_row, s.aic, s.pv3, { marginBottom: bottom }]}
        testID={`orderOptionsButton-${CHANGE_METHOD}`}
      >
        <LMText I18nId={CHANGE_METHOD} style={[s.f5, s.flx_i, s.mr2]} />
        <ChevronIcon color={palette.gray} size={16} />
      </View>
    </LMBottomSheet>
  );
};
