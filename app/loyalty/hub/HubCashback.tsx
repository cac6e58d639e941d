import { getCashbackBalancesRoutine } from '../../cashback/actions';
import { CashbackBalance } from '../../cashback/components/CashbackBalance';
import {
  getCashbackCurrentBalance,
  getHasJoinedCashback,
  getIsCashbackEnabled,
} from '../../cashback/selectors';
import { useAppSelector } from '../../state/hooks';
import { useIsLoading } from '../../state/loading/useIsLoading';
import { s } from '../../styles/tachyons';

const margins = [s.mh3, { marginBottom: 24 }];

export const HubCashback = () => {
  const isEnabled = useAppSelector(getIsCashbackEnabled);
  const hasJoined = useAppSelector(getHasJoinedCashback);
  const balance = useAppSelector(getCashbackCurrentBalance);
  const isLoading = useIsLoading(getCashbackBalancesRoutine.REQUEST);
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
