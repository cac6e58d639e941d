import { Pressable, View } from 'react-native';

import { numberWithCommas } from '#/core/i18n/money';
import { ShopLogoIcon } from '#/core/icons/ShopLogoIcon';
import { NavigationService } from '#/core/navigation/NavigationService';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppSelector } from '#/core/state/hooks';
import { s, sizes } from '#/core/styles/tachyons';
import { MerchantTile } from '#/features/paying/orders/list/rows/MerchantRow';
import { RowChevron } from '#/features/paying/orders/list/rows/RowChevron';
import { getActiveBillingAgreements, getIsFetching } from '../selectors';

const MOST_TILES = 4;

/** Leads from the active orders to the recurring payments. */
export const SubscriptionsCard = () => {
  const active = useAppSelector(getActiveBillingAgreements);
  const isFetching = useAppSelector(getIsFetching);
  return (
    <Pressable
      accessibilityRole="button"
      onPress={() => NavigationService.navigate('recurringPaymentsList')}
      style={({ pressed }) => [s.ph3, s.pt2, s.pb4, pressed && s.o_50]}
      testID="subscriptionsCard"
    >
      <View style={[s.flx_row, s.aic, s.jcsb]}>
        <View style={[s.flx_i, s.mr2]}>
          <LMText
            I18nId="orders.ordersManagement.recurringPaymentsHeader"
            loading={isFetching}
            style={[s.f4, s.b]}
          />
        </View>
        <View style={[s.ph2, s.pv1, s.br4, !isFetching && s.bg_primary]}>
          <LMText
            I18nId="myLumora.orders.activeOrders"
            interpolationValues={{ activeOrders: numberWithCommas(active.length) }}
            loading={isFetching}
            style={[s.f7, s.b]}
          />
        </View>
      </View>
      <View style={[s.flx_row, s.aic, s.mt3]}>
        <View style={[s.flx_i, s.flx_row, { gap: sizes.ma2 }]}>
          {active.slice(0, MOST_TILES).map(({ id }) => (
            <MerchantTile key={id}>
              <ShopLogoIcon />
            </MerchantTile>
          ))}
          {active.length > MOST_TILES ? (
            <MerchantTile>
              <LMText style={[s.f5, s.b]}>{`+${active.length - MOST_TILES}`}</LMText>
            </MerchantTile>
          ) : null}
        </View>
        <RowChevron />
      </View>
    </Pressable>
  );
};
