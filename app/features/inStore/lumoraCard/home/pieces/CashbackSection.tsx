import { memo } from 'react';
import { View } from 'react-native';

import { t } from '#/core/i18n/I18n';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useAppSelector } from '#/core/state/hooks';
import { useIsLoading } from '#/core/state/loading/useIsLoading';
import type { RootState } from '#/core/state/types';
import { s } from '#/core/styles/tachyons';
import { getCashbackBalancesRoutine } from '#/features/rewards/cashback/actions';
import { CashbackBalance } from '#/features/rewards/cashback/components/CashbackBalance';
import { CashbackOffersCarousel } from '#/features/rewards/cashback/components/CashbackOffersCarousel';
import {
  getCashbackCurrentBalance,
  getHasJoinedCashback,
  getIsCashbackEnabled,
} from '#/features/rewards/cashback/selectors';

const getIsShown = (state: RootState) => getIsCashbackEnabled(state) && getHasJoinedCashback(state);

const openOffers = () =>
  NavigationService.navigate('cashbackOffersListScreen', { backTitle: t('tabBar.inStore') });

/** The consumer's earnings from in-store offers, and the offers nearby. */
export const CashbackSection = memo(function CashbackSection() {
  const isShown = useAppSelector(getIsShown);
  const balance = useAppSelector(getCashbackCurrentBalance);
  const isLoading = useIsLoading(getCashbackBalancesRoutine.REQUEST);
  if (!isShown) return null;
  return (
    <View>
      <CashbackBalance
        balance={balance}
        context="in-store"
        loading={isLoading && !balance}
        style={[s.mh3, s.mv2]}
      />
      <CashbackOffersCarousel onPress={openOffers} />
    </View>
  );
});
