import { useState } from 'react';
import {
  Animated,
  ScrollView,
  type TextStyle,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { formatMoney } from '#/core/i18n/money';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useBackButton } from '#/core/navigation/useBackButton';
import { LMCloseButton } from '#/core/sharedComponents/buttons/LMCloseButton';
import { ScrollViewSplitBackgroundBounce } from '#/core/sharedComponents/cards/ScrollViewSplitBackgroundBounce';
import { LMPaymentDateListVertical } from '#/core/sharedComponents/instalments/LMPaymentDateListVertical';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';
import { getCountryCode } from '#/features/account/consumer/selectors';
import { clearLaunchNotification } from '#/features/comingIn/launch/actions';
import type { ApprovedOrder } from '../types';
import { DiscountBanner } from './DiscountBanner';
import { PaymentTerms } from './PaymentTerms';
import { usePostCheckoutAds } from './usePostCheckoutAds';

interface Props {
  order: Partial<ApprovedOrder>;
  ppaDocId?: string;
}

const header: ViewStyle = { borderBottomLeftRadius: 20, borderBottomRightRadius: 20 };
const amount: TextStyle = { fontSize: 56, lineHeight: 68 };

export const LumoraCardPaymentSuccess = ({ order, ppaDocId = '' }: Props) => {
  const dispatch = useAppDispatch();
  const countryCode = useAppSelector(getCountryCode);
  const { height } = useWindowDimensions();
  const [offset] = useState(() => new Animated.Value(0));
  const schedules = order.paymentSchedules ?? [];
  usePostCheckoutAds(order);

  const close = () => {
    dispatch(clearLaunchNotification());
    NavigationService.navigate('walletTab');
  };
  useBackButton(close);

  return (
    <SafeAreaView edges={['top']} style={[s.flx_i, s.bg_primary]}>
      <ScrollViewSplitBackgroundBounce
        height={height}
        animatedValue={offset}
        topColor={palette.primary}
        bottomColor={palette.white}
      />
      <ScrollView
        onScroll={({ nativeEvent }) => offset.setValue(nativeEvent.contentOffset.y)}
        scrollEventThrottle={16}
        contentContainerStyle={[s.bg_white, { flexGrow: 1 }]}
      >
        <View style={[s.bg_primary, s.ph3, s.pt3, s.pb4, header]}>
          <View style={[s.flx_row, s.aic, s.mb4]}>
            <LMText
              I18nId="POS.card.lumoraCard.paymentSuccess.header"
              accessibilityRole="header"
              style={[s.flx_i, s.b, s.f4]}
            />
            <LMCloseButton relative type="thicker" color={palette.black} onPress={close} />
          </View>
          <LMText adjustsFontSizeToFit numberOfLines={1} style={[s.b, amount]}>
            {formatMoney(order.orderAmount ?? {})}
          </LMText>
          <LMText
            I18nId="POS.card.lumoraCard.paymentSuccess.desc"
            interpolationValues={{ merchantName: order.merchantName ?? '' }}
            style={s.f5}
          />
        </View>
        <View style={[s.ph3, s.pv4]}>
          <LMText
            I18nId="POS.card.lumoraCard.paymentSuccess.paymentSchedule"
            accessibilityRole="header"
            style={[s.b, s.f4, s.mb3]}
          />
          <DiscountBanner orderSummary={order.orderSummary} />
          <LMPaymentDateListVertical
            paymentDates={schedules.map(({ dueDate }) => dueDate)}
            paymentAmounts={schedules.map(({ paymentAmount }) => ({
              ...paymentAmount,
              amount: Number(paymentAmount?.amount),
            }))}
          />
          <PaymentTerms countryCode={countryCode} ppaDocId={ppaDocId} />
        </View>
      </ScrollView>
    </SafeAreaView>
  );
};
