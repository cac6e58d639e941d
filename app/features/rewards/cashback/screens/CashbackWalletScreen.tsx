import { useEffect } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { goBackOnce } from '#/core/navigation/goBackOnce';
import type { ScreenProps } from '#/core/navigation/lazyScreen';
import { LMBackButton } from '#/core/sharedComponents/buttons/LMBackButton';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { useIsLoading } from '#/core/state/loading/useIsLoading';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';
import { getCountPromoWalletCashbackCoupons } from '#/features/account/consumer/selectors';
import { getCashbackBalancesRoutine, getCashbackCampaignsRoutine } from '../actions';
import { CashbackAvailablePromotion } from '../components/CashbackAvailablePromotion';
import { CashbackOffersList } from '../components/CashbackOffersList';
import { CashbackRedeemBalance } from '../components/CashbackRedeemBalance';
import { HowItWorksButton } from '../components/HowItWorksButton';
import { useOffersNearby } from '../useOffersNearby';

interface Props extends Pick<ScreenProps, 'navigation'> {
  logParams?: { context?: string; currentBalance?: string };
}

const BALANCE_REQUESTS = [getCashbackBalancesRoutine.REQUEST, getCashbackCampaignsRoutine.REQUEST];

export const CashbackWalletScreen = ({ navigation, logParams }: Props) => {
  const dispatch = useAppDispatch();
  const { top } = useSafeAreaInsets();
  const context = logParams?.context;
  const isBalanceLoading = useIsLoading(BALANCE_REQUESTS);
  const areOffersLoading = useOffersNearby({ start: true });
  const promotionCount = useAppSelector(getCountPromoWalletCashbackCoupons);

  useEffect(() => {
    dispatch(getCashbackBalancesRoutine.request({ shouldShowEarningsToast: true }));
    dispatch(getCashbackCampaignsRoutine.request());
  }, [dispatch]);

  return (
    <View style={[s.flx_i, s.bg_primary, { paddingTop: top }]}>
      <View style={[s.flx_row, s.aic]}>
        <LMBackButton color={palette.black} onPress={() => goBackOnce(navigation)} />
        <LMText
          accessibilityRole="header"
          I18nId="cashback.wallet.title"
          numberOfLines={1}
          style={[s.flx_i, s.f5, s.b, s.tc]}
        />
        <HowItWorksButton context={context} />
      </View>
      <View style={[s.flx_i, s.bg_white, s.of_hidden, s.br5, s.br__top]}>
        <CashbackOffersList
          above={
            <>
              <CashbackRedeemBalance context={context} isLoading={isBalanceLoading} />
              {promotionCount > 0 && !isBalanceLoading && !areOffersLoading ? (
                <CashbackAvailablePromotion
                  containerStyle={[s.ph3, s.pb3]}
                  numberOfPromotions={promotionCount}
                />
              ) : null}
            </>
          }
          context={context}
          isLoading={areOffersLoading}
        />
      </View>
    </View>
  );
};
