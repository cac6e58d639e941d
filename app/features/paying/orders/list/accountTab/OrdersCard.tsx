import { useEffect, useState } from 'react';
import { Pressable, View } from 'react-native';

import { amplitudeClient } from '#/core/analytics/facade';
import { numberWithCommas } from '#/core/i18n/money';
import { ChevronIcon } from '#/core/icons/ChevronIcon';
import { NavigationService } from '#/core/navigation/NavigationService';
import { LMHorizontalLoader } from '#/core/sharedComponents/text/LMHorizontalLoader';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import type { RootState } from '#/core/state/types';
import { s } from '#/core/styles/tachyons';
import {
  getAmountDueSummary,
  listOrdersWithApiFilter,
  listOwingPaymentSchedules,
} from '../../actions';
import { activeOrdersSelector, getOrdersState } from '../../selectors';
import { getIsLoadingWhatIsOwed, getOwingOrderCount } from '../selectors';
import { ActiveOrders } from './ActiveOrders';
import { AllPaidUpView } from './AllPaidUpView';

/** Quick replies would make the card flicker. */
const SHORTEST_LOADING = 800;
/** With it the shimmer is as high as most summaries: what follows would jump away under a thumb. */
const restOfSummary = { marginBottom: 98 };

/** Empty lists that a failure left say nothing of what is owed. */
const getIsAllPaidUp = (state: RootState) =>
  getOrdersState(state).hasDoneFirstOwingFetch &&
  getOwingOrderCount(state) === 0 &&
  activeOrdersSelector(state).length === 0;

const openOrders = () => {
  amplitudeClient.logEvent('Orders Card - Clicked');
  NavigationService.navigate('ordersManagement');
};

/** The account tab's summary of what is owed. It shimmers until it may load. */
export const OrdersCard = ({ mayLoad = true }: { mayLoad?: boolean }) => {
  const dispatch = useAppDispatch();
  const isLoading = useAppSelector(getIsLoadingWhatIsOwed);
  const count = useAppSelector(getOwingOrderCount);
  const Summary = useAppSelector(getIsAllPaidUp) ? AllPaidUpView : ActiveOrders;
  const [ready, setReady] = useState(false);

  useEffect(() => {
    if (!mayLoad) return undefined;
    dispatch(listOwingPaymentSchedules());
    dispatch(getAmountDueSummary());
    dispatch(listOrdersWithApiFilter());
    const timer = setTimeout(() => setReady(true), SHORTEST_LOADING);
    return () => clearTimeout(timer);
  }, [dispatch, mayLoad]);

  return (
    // A thumb may press anywhere. Keyboards and screen readers take the title, and so reach what is inside too.
    <Pressable
      accessible={false}
      tabIndex={-1}
      onPress={openOrders}
      style={[s.pa3, s.br4, s.bg_white]}
      testID="ordersCard"
    >
      <Pressable accessibilityRole="button" onPress={openOrders} style={[s.flx_row, s.aic, s.mb3]}>
        <LMText I18nId="myLumora.orders.title" style={[s.flx_i, s.f4, s.b]} />
        {count > 0 ? (
          <LMHorizontalLoader loading={isLoading}>
            <View style={[s.ph2, s.br4, s.bg_primary]}>
              <LMText
                I18nId="myLumora.orders.activeOrders"
                interpolationValues={{ activeOrders: numberWithCommas(count) }}
                style={[s.f7, s.b]}
              />
            </View>
          </LMHorizontalLoader>
        ) : null}
        <ChevronIcon style={s.ml2} />
      </Pressable>
      {ready && !isLoading ? (
        <Summary />
      ) : (
        <LMHorizontalLoader width="70%" height={28} style={restOfSummary} />
      )}
    </Pressable>
  );
};
