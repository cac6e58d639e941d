/*
 * Shows the cashback balance and the offers carousel to consumers who have joined, where cashback
 * is enabled, and otherwise renders nothing. It takes no props and is memoised, so a parent's
 * render doesn't redraw it; changes reach it through its store reads.
 */
import { memo } from 'react';
import { View } from 'react-native';

import { getCashbackBalancesRoutine } from '../../../cashback/actions';
import { CashbackBalance } from '../../../cashback/components/CashbackBalance';
import { CashbackOffersCarousel } from '../../../cashback/components/CashbackOffersCarousel';
import {
  getCashbackCurrentBalance,
  getHasJoinedCashback,
  getIsCashbackEnabled,
} from '../../../cashback/selectors';
import { t } from '../../../i18n/I18n';
import { NavigationService } from '../../../navigation/NavigationService';
import { useAppSelector } from '../../../state/hooks';
import { useIsLoading } from '../../../state/loading/useIsLoading';
import type { RootState } from '../../../state/types';
import { s } from '../../../styles/tachyons';

/**
 * Joins both conditions into one value, so the section renders again when the outcome changes, not
 * when one half does without effect.
 */
const getIsShown = (state: RootState) => getIsCashbackEnabled(state) && getHasJoinedCashback(state);

/**
 * Outside the component, so the carousel gets the same function at each render. The back title is
 * translated at the press.
 */
const openOffers = () =>
  NavigationService.navigate('cashbackOffersListScreen', { backTitle: t('tabBar.inStore') });

/** The consumer's earnings from in-store offers, and the offers nearby. */
export const CashbackSection = memo(function CashbackSection() {
  const isShown = useAppSelector(getIsShown);
  const balance = useAppSelector(getCashbackCurrentBalance);
  // Passed on as loading only while there is no balance, so a refresh leaves the earlier figure in
  // view.
  const isLoading = useIsLoading(getCashbackBalancesRoutine.REQUEST);
  // Has to come after the hooks, which React needs to run in the same order at each render.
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
