import { useState } from 'react';
import { View } from 'react-native';
import { SafeAreaView, useSafeAreaInsets } from 'react-native-safe-area-context';

import { getMyLumoraTabEnabled, getOrphanedRefundEnabled } from '#/core/featureFlags/selectors';
import { getStatusBarOffset } from '#/core/helpers/screen';
import { useAppSelector } from '#/core/state/hooks';
import type { RootState } from '#/core/state/types';
import { s, sizes } from '#/core/styles/tachyons';
import { RefundsOrphanToast } from '#/features/paying/refunds/components/RefundsOrphanToast';
import { getShouldShowOrphanRefunds } from '#/features/paying/refunds/selectors';
import { getOrdersState } from '../../selectors';
import { LoadFailure } from './LoadFailure';
import { Notices } from './Notices';
import { OrdersContent } from './OrdersContent';
import { useOrdersLoading } from './useOrdersLoading';

const getFailure = (state: RootState) => {
  const { isFetching, errorMessage } = getOrdersState(state);
  return isFetching ? undefined : errorMessage;
};

/** A tab of its own, or a screen over the account tab. */
export const OrdersTab = () => {
  const refresh = useOrdersLoading();
  const hasHeader = useAppSelector(getMyLumoraTabEnabled);
  const failure = useAppSelector(getFailure);
  const offersRefunds = useAppSelector(getOrphanedRefundEnabled);
  const hasRefunds = useAppSelector(getShouldShowOrphanRefunds);
  const { bottom } = useSafeAreaInsets();
  const [noticesHeight, setNoticesHeight] = useState(0);
  const [refundToastHeight, setRefundToastHeight] = useState(0);

  return (
    <SafeAreaView
      edges={[hasHeader ? 'bottom' : 'top']}
      style={[s.flx_i, hasHeader ? s.bg_white : s.bg_gray96]}
    >
      <View style={[s.flx_i, s.bg_gray96]}>
        <View aria-hidden={!!failure} style={s.flx_i}>
          <OrdersContent
            roomAbove={noticesHeight + (hasHeader ? sizes.pt2 : sizes.pt3)}
            roomBelow={hasRefunds ? refundToastHeight + sizes.pb4 : sizes.pb3}
            onRefresh={refresh}
          />
        </View>
        {failure ? <LoadFailure message={failure} onRetry={refresh} /> : null}
      </View>
      <Notices top={hasHeader ? 0 : getStatusBarOffset()} onHeight={setNoticesHeight} />
      {offersRefunds ? (
        <RefundsOrphanToast
          setRefundToastHeight={setRefundToastHeight}
          bottomInset={hasHeader ? bottom : 0}
        />
      ) : null}
    </SafeAreaView>
  );
};
