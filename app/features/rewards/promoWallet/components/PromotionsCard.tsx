import { Pressable, TouchableOpacity, View, type ViewStyle } from 'react-native';

import { amplitudeClient } from '#/core/analytics/facade';
import { t } from '#/core/i18n/I18n';
import { ChevronIcon } from '#/core/icons/ChevronIcon';
import { NavigationService } from '#/core/navigation/NavigationService';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppSelector } from '#/core/state/hooks';
import { dropShadowStyle } from '#/core/styles/dropShadowStyle';
import { s } from '#/core/styles/tachyons';
import { getIsPromoWalletFetching } from '#/features/account/consumer/selectors';
import type { PromoWalletCoupon } from '#/features/account/consumer/types';
import { getHasNeverLoaded, useActiveCoupons } from '../activeCoupons';
import { openAddPromotion } from '../openAddPromotion';
import { CouponPicture } from './CouponPicture';

const MOST_PICTURES = 3;
const STEP = 24;
const WORDS_LEFT = 128;

const openWallet = () => {
  amplitudeClient.logEvent('Promotion Card - Clicked');
  NavigationService.navigate('promoWallet', { backTitle: t('tabBar.myLumora') });
};
const enterCode = () => openAddPromotion(t('tabBar.myLumora'));

const Heading = ({ count, loading }: { count: number; loading?: boolean }) => (
  <LMText
    I18nId="myLumora.promotions.heading"
    interpolationValues={{ count }}
    loading={loading}
    style={[s.f6, s.b]}
  />
);

/** The soonest to end lie on top. */
const Pictures = ({ coupons }: { coupons: PromoWalletCoupon[] }) =>
  coupons.map((coupon, index) => {
    const isLast = index === coupons.length - 1;
    const place: ViewStyle = { left: index * STEP, zIndex: coupons.length - index };
    return (
      <CouponPicture
        key={index}
        isPlain
        coupon={coupon}
        style={[s.absolute, s.bg_gray96, place, !isLast && dropShadowStyle]}
      />
    );
  });

/** The promotions on the account tab. */
export const PromotionsCard = () => {
  const coupons = useActiveCoupons();
  const isFetching = useAppSelector(getIsPromoWalletFetching);
  const hasNeverLoaded = useAppSelector(getHasNeverLoaded);
  const count = coupons.length;
  return (
    <View style={[s.bg_white, s.br4]}>
      <TouchableOpacity
        accessibilityRole="button"
        onPress={count > 0 || hasNeverLoaded ? openWallet : enterCode}
        style={[s.flx_row, s.aic, s.pa3]}
        testID="promotionsCard"
      >
        <LMText I18nId="myLumora.promotions.title" style={[s.f4, s.b, s.flx_i]} />
        {count > 0 ? (
          <View style={[s.ph2, s.br4, s.bg_primary]}>
            <LMText
              I18nId="myLumora.promotions.pill"
              interpolationValues={{ activePromos: count }}
              style={[s.f7, s.b]}
            />
          </View>
        ) : null}
        <ChevronIcon style={s.ml2} />
      </TouchableOpacity>
      {count > 0 ? (
        // "See active promos" does what the row above does, which is the one button for screen readers.
        <Pressable accessible={false} tabIndex={-1} onPress={openWallet} style={[s.ph3, s.pb3]}>
          <View style={{ minHeight: 64, paddingLeft: WORDS_LEFT, justifyContent: 'center' }}>
            <Pictures coupons={coupons.slice(0, MOST_PICTURES)} />
            <Heading count={count} />
            <LMText I18nId="myLumora.promotions.active.subHeading" style={[s.f6, s.gray50]} />
          </View>
        </Pressable>
      ) : (
        <View style={[s.ph3, s.pb3]}>
          {hasNeverLoaded && !isFetching ? null : (
            <>
              <Heading count={0} loading={isFetching} />
              <LMText
                I18nId="myLumora.promotions.none.subHeading"
                loading={isFetching}
                style={[s.f6, s.gray50, s.mt1]}
              />
            </>
          )}
          <LMButton
            semiRounded
            type="primary-dark"
            I18nId="myLumora.promotions.none.button"
            onPress={enterCode}
            style={s.mt3}
          />
        </View>
      )}
    </View>
  );
};
