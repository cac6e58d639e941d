import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { LMLoadingContainer } from '#/core/sharedComponents/containers/LMLoadingContainer';
import { useAppSelector } from '#/core/state/hooks';
import { s, sizes } from '#/core/styles/tachyons';
import { getOrderDisputeDetailState } from '../../selectors';
import { DisputeBanner } from './DisputeBanner';
import { MakePaymentButton } from './MakePaymentButton';
import { shadow } from './styles';
import type { OrderDetail } from './useOrderDetail';
import { ViewInStoreButton } from './ViewInStoreButton';

interface Props {
  detail: OrderDetail;
  /** Whether a page without the bar keeps its end clear of the phone's own strip. */
  hasEndSpace?: boolean;
  children: ReactNode;
}

/** The order scrolls between its dispute, if it has one, and the bar of what can be done. */
export const OrderPage = ({ detail, hasEndSpace = true, children }: Props) => {
  const { order, makePayment, viewInStore } = detail;
  const dispute = useAppSelector(getOrderDisputeDetailState(order?.id));
  const merchantName = order?.merchantInfo?.name;
  const isLoading = detail.isLoading || !order;
  const hasBar = !isLoading && !!(makePayment ?? viewInStore);
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[s.flx_i, s.bg_white]}>
      <LMLoadingContainer scroll isLoading={isLoading} style={s.pa0}>
        {dispute ? (
          <DisputeBanner dispute={dispute} merchantName={merchantName} />
        ) : (
          <View style={s.pt3} />
        )}
        {children}
        {bottom > 0 && hasEndSpace && !hasBar ? <View style={s.pb5} /> : null}
      </LMLoadingContainer>
      {hasBar ? (
        <View
          style={[s.bg_white, s.ph3, s.pt3, { paddingBottom: Math.max(bottom, sizes.pb3) }, shadow]}
        >
          <View style={[s.flx_row, s.minh3]}>
            {viewInStore ? (
              <ViewInStoreButton
                merchantName={merchantName}
                narrow={!!makePayment}
                onPress={viewInStore}
              />
            ) : null}
            {viewInStore && makePayment ? <View style={s.mr2} /> : null}
            {makePayment ? (
              <MakePaymentButton narrow={!!viewInStore} onPress={makePayment} />
            ) : null}
          </View>
        </View>
      ) : null}
    </View>
  );
};
