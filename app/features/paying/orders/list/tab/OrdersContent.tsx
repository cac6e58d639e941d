import { useEffect, useState } from 'react';
import { LayoutAnimation, View } from 'react-native';

import { isIOS } from '#/core/helpers/platform';
import { useEffectEvent } from '#/core/helpers/useEffectEvent';
import { t } from '#/core/i18n/I18n';
import { ChipTabs } from '#/core/sharedComponents/buttons/ChipTabs';
import { LMTitleText } from '#/core/sharedComponents/text/LMTitleText';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { getShowInternalHardship } from '#/features/account/consumer/selectors';
import { listOrdersWithApiFilter } from '../../actions';
import { getIsListed, getOrdersState } from '../../selectors';
import { type Chip, CHIPS } from '../panel/chips';
import { OrdersPanel } from '../panel/OrdersPanel';
import { PaymentsDueHeader } from './PaymentsDueHeader';
import { usePaging } from './usePaging';

interface Props {
  /** Kept free for what floats over the list. */
  roomAbove: number;
  roomBelow: number;
  onRefresh: () => void;
}

export const OrdersContent = ({ roomAbove, roomBelow, onRefresh }: Props) => {
  const dispatch = useAppDispatch();
  const [chip, setChip] = useState(CHIPS[0]);
  const hasArrangement = useAppSelector(getShowInternalHardship);
  const { getRows, Header, Footer } = (hasArrangement && chip.hardshipContent) || chip.content;
  const rows = useAppSelector(getRows);
  const scrolling = usePaging(chip.filter, rows.length);
  const hasFailed = useAppSelector(state => Boolean(getOrdersState(state).errorMessage));
  const isListed = useAppSelector(state => !!chip.filter && getIsListed(state, chip.filter));

  const load = ({ filter }: Chip) => {
    if (filter) dispatch(listOrdersWithApiFilter(false, filter));
  };
  // The new try after a failure loads the first page of all orders.
  const loadMissing = useEffectEvent(() => {
    if (!isListed) load(chip);
  });
  useEffect(() => {
    if (!hasFailed) loadMissing();
  }, [hasFailed]);

  const handleFilterPress = (pressed: Chip) => {
    if (isIOS) LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    load(pressed);
    setChip(pressed);
  };

  return (
    <OrdersPanel
      {...scrolling}
      pinned={
        <View style={[s.ph3, s.pb3, { paddingTop: roomAbove }]}>
          <LMTitleText I18nId="orders.ordersManagement.title" />
          <PaymentsDueHeader />
        </View>
      }
      top={
        <>
          <ChipTabs
            chips={CHIPS}
            getText={({ label }) => t(label)}
            selected={chip}
            onPress={handleFilterPress}
          />
          {Header ? <Header /> : null}
        </>
      }
      rows={rows}
      footer={
        <View style={{ paddingBottom: roomBelow }}>
          <Footer />
        </View>
      }
      onRefresh={onRefresh}
    />
  );
};
