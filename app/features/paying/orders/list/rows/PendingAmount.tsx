import { View } from 'react-native';

import { NavigationService } from '#/core/navigation/NavigationService';
import { LMInfoButton } from '#/core/sharedComponents/buttons/LMInfoButton';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';
import type { OrderRecord } from '../../types';
import { merchantNameOf } from './merchantName';

export const INFO_TOUCH_AREA = [s.aic, s.jcc, { width: 24, height: 24 }];

/** In place of the amount of a single-use-card order that the merchant may still change. */
export const PendingAmount = ({ order }: { order: OrderRecord }) => (
  <View style={[s.flx_row, s.aic]}>
    <LMText
      I18nId="orders.orderContainer.ghostCardPending"
      style={[s.f7, s.gray40, s.tr, s.mr1, { maxWidth: 100 }]}
    />
    <LMInfoButton
      size={16}
      style={INFO_TOUCH_AREA}
      onPress={() =>
        NavigationService.navigate('orderAmountPendingBottomSheet', {
          storeName: merchantNameOf(order),
        })
      }
    />
  </View>
);
