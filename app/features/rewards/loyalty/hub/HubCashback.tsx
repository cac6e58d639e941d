/*
 * Shows the cashback balance on the loyalty hub to those who have joined, and to others while the
 * balances load.
 */
import { useAppSelector } from '#/core/state/hooks';
import { useIsLoading } from '#/core/state/loading/useIsLoading';
import { s } from '#/core/styles/tachyons';
import { getCashbackBalancesRoutine } from '#/features/rewards/cashback/actions';
import { CashbackBalance } from '#/features/rewards/cashback/components/CashbackBalance';
import {
  getCashbackCurrentBalance,
  getHasJoinedCashback,
  getIsCashbackEnabled,
} from '#/features/rewards/cashback/selectors';

/**
 * Kept outside the component so that the same array is passed at each render.
 */
const margins = [s.mh3, { marginBottom: 24 }];

export const HubCashback = () => {
  const isEnabled = useAppSelector(getIsCashbackEnabled);
  const hasJoined = useAppSelector(getHasJoinedCashback);
  const balance = useAppSelector(getCashbackCurrentBalance);
  // The loading look is for when there is no balance yet; during a reload the old figure stays.
  const isLoading = useIsLoading(getCashbackBalancesRoutine.REQUEST);
  // Whoever isn't known to have joined sees the card during the load, and loses it if the load
  // ends without showing that they have.
  if (!isEnabled || !(hasJoined || isLoading)) return null;
  return (
    <CashbackBalance
      balance={balance}
      context="loyalty"
      loading={isLoading && !balance}
      style={margins}
    />
  );
};
