import { TouchableOpacity, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ChevronIcon } from '#/core/icons/ChevronIcon';
import { LMBottomSheet } from '#/core/sharedComponents/sheets/LMBottomSheet';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';
import type { OrderOption } from './getOrderOptionsList';
import { type MenuProps, useOrderMenu } from './useOrderMenu';

const TEXTS: Partial<Record<OrderOption, string>> = {
  changeMethod: 'orders.orderOptionsBottomSheet.changePaymentMethod',
  changeDate: 'orders.orderOptionsBottomSheet.changeNextPaymentDate',
  monthlyPlanNotice: 'orders.orderOptionsBottomSheet.changeNextPaymentDate',
  return: 'orders.orderOptionsBottomSheet.returningAnOrder',
  report: 'orders.orderOptionsBottomSheet.goodsNotReceived',
};

export const OrderOptionsBottomSheetNew = ({ navigation }: MenuProps) => {
  const { sheet, options, choose } = useOrderMenu('text', navigation);
  const { bottom } = useSafeAreaInsets();
  return (
    <LMBottomSheet ref={sheet} navigation={navigation} hidePill>
      <View style={{ paddingBottom: bottom }}>
        {options.map((option, position) => (
          <TouchableOpacity
            key={option}
            accessibilityRole="button"
            onPress={() => choose(option)}
            style={[s.flx_row, s.aic, s.pv3, s.b__lightGray, position > 0 && s.bt]}
            testID={`orderOptionsButton-${TEXTS[option]}`}
          >
            <LMText I18nId={TEXTS[option]} style={[s.f5, s.flx_i, s.mr2]} />
            <ChevronIcon color={palette.gray} size={16} />
          </TouchableOpacity>
        ))}
      </View>
    </LMBottomSheet>
  );
};
