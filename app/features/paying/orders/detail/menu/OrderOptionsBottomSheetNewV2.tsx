import type { ComponentType } from 'react';
import { TouchableOpacity, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { t } from '#/core/i18n/I18n';
import { OrderMenuPaymentIcon } from '#/core/icons/OrderMenuPaymentIcon';
import { OrderMenuReportIcon } from '#/core/icons/OrderMenuReportIcon';
import { OrderMenuReturnIcon } from '#/core/icons/OrderMenuReturnIcon';
import { OrderMenuSupportIcon } from '#/core/icons/OrderMenuSupportIcon';
import { LMBottomSheet } from '#/core/sharedComponents/sheets/LMBottomSheet';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';
import type { OrderOption } from './getOrderOptionsList';
import { type MenuProps, useOrderMenu } from './useOrderMenu';

const ROWS: Partial<Record<OrderOption, { textId: string; Icon: ComponentType }>> = {
  changeDate: {
    textId: 'orders.orderOptionsBottomSheet.changeNextPaymentDate',
    Icon: OrderMenuPaymentIcon,
  },
  return: {
    textId: 'orders.orderOptionsBottomSheet.returningAnOrderNew',
    Icon: OrderMenuReturnIcon,
  },
  report: {
    textId: 'orders.orderOptionsBottomSheet.goodsNotReceivedNew',
    Icon: OrderMenuReportIcon,
  },
  support: { textId: 'orders.orderOptionsBottomSheet.contactSupport', Icon: OrderMenuSupportIcon },
};

export const OrderOptionsBottomSheetNewV2 = ({ navigation }: MenuProps & { paid?: boolean }) => {
  const { sheet, options, choose } = useOrderMenu('icon', navigation);
  const { bottom } = useSafeAreaInsets();
  return (
    <LMBottomSheet
      ref={sheet}
      navigation={navigation}
      hidePill
      title={t('orders.orderDetails.getHelp')}
      titleStyle={s.tc}
    >
      <View style={{ paddingBottom: bottom }}>
        {options.map(option => {
          const row = ROWS[option];
          return row ? (
            <TouchableOpacity
              key={option}
              accessibilityRole="button"
              onPress={() => choose(option)}
              style={[s.flx_row, s.aic, s.pv3, s.ph2]}
              testID={`orderOptionsButton-${row.textId}`}
            >
              <row.Icon />
              <LMText I18nId={row.textId} style={[s.f4, s.flx_i, s.ml3]} />
            </TouchableOpacity>
          ) : null;
        })}
      </View>
    </LMBottomSheet>
  );
};
