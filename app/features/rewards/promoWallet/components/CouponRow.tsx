import { View, type ViewStyle } from 'react-native';
import { TouchableOpacity } from 'react-native';

import { amplitudeClient } from '#/core/analytics/facade';
import { t } from '#/core/i18n/I18n';
import { NavigationService } from '#/core/navigation/NavigationService';
import { HIT_SLOP } from '#/core/sharedComponents/buttons/hitSlop';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';
import type { PromoWalletCoupon } from '#/features/account/consumer/types';
import {
  composeEndTime,
  composeHeadline,
  composeTerms,
  getCouponValues,
  isCashbackCoupon,
} from '../couponTexts';
import { CouponPicture } from './CouponPicture';
import { MedalIcon } from './MedalIcon';

const badge: ViewStyle = {
  width: 28,
  height: 28,
  right: -8,
  bottom: -6,
  borderWidth: 2,
  borderRadius: 14,
};

const openTerms = (coupon: PromoWalletCoupon) => {
  NavigationService.navigate('promoWalletTermsBottomSheet', {
    title: composeHeadline(coupon),
    terms: composeTerms(coupon),
  });
  amplitudeClient.logEvent('Promo terms clicks');
};

export const CouponRow = ({ coupon }: { coupon: PromoWalletCoupon }) => {
  const isCashback = isCashbackCoupon(coupon);
  const headline = isCashback
    ? t('consumer.promoWallet.inStoreOfferHeadline', getCouponValues(coupon))
    : composeHeadline(coupon);
  return (
    <View style={[s.flx_row, s.pv3]}>
      <View style={s.asfs}>
        <CouponPicture coupon={coupon} style={isCashback ? s.bg_accessory6 : s.bg_gray96} />
        {coupon.nuvra ? (
          <View style={[s.absolute, s.aic, s.jcc, s.bg_primary, s.b__white, badge]}>
            <MedalIcon size={12} />
          </View>
        ) : null}
      </View>
      <View style={[s.flx_i, s.aifs, s.ml3]}>
        <LMText style={[s.f5, s.b]}>{headline}</LMText>
        <LMText style={[s.f7, s.gray50, s.mt1]}>{composeEndTime(coupon)}</LMText>
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel={`${t('referral.termsApply')} ${headline}`}
          hitSlop={HIT_SLOP}
          onPress={() => openTerms(coupon)}
          style={[s.bb, s.b__gray, s.mt1]}
        >
          <LMText I18nId="referral.termsApply" style={[s.f7, s.gray50]} />
        </TouchableOpacity>
      </View>
    </View>
  );
};
