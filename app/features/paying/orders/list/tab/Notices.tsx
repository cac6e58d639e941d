import { View, type ViewStyle } from 'react-native';

import { t } from '#/core/i18n/I18n';
import { LMBlueLink } from '#/core/sharedComponents/buttons/LMBlueLink';
import { LMErrorNotification } from '#/core/sharedComponents/panels/LMErrorNotification';
import { useAppSelector } from '#/core/state/hooks';
import type { RootState } from '#/core/state/types';
import { palette } from '#/core/styles/palette';
import { s, sizes } from '#/core/styles/tachyons';
import { LMAccountDeactivatedNotification } from '#/features/account/consumer/components/LMAccountDeactivatedNotification';
import {
  getHasHardshipStatus,
  getIsAccountSelfDeactivated,
  getShowInternalHardship,
} from '#/features/account/consumer/selectors';
import { getHasOverdueOrders } from '../../selectors';
import { onPayOverdueOrder } from './onPayOverdueOrder';

// With the banner's own margin, its edges are the page's.
const stacked: ViewStyle = {
  position: 'relative',
  top: 0,
  width: 'auto',
  marginHorizontal: sizes.mh2,
  marginBottom: sizes.mb2,
};

const getShowsOverdue = (state: RootState) =>
  !!getHasOverdueOrders(state) && !getShowInternalHardship(state) && !getHasHardshipStatus(state);

interface Props {
  top: number;
  onHeight: (height: number) => void;
}

/** Float over the orders screen, one under the other. */
export const Notices = ({ top, onHeight }: Props) => {
  const showsOverdue = useAppSelector(getShowsOverdue);
  const isDeactivated = useAppSelector(getIsAccountSelfDeactivated);
  return (
    <View
      onLayout={event => onHeight(event.nativeEvent.layout.height)}
      style={[s.absolute, s.w_100, { top }]}
    >
      {showsOverdue ? (
        <LMErrorNotification
          color={palette.accessory5}
          buttonRight={
            <LMBlueLink
              I18nId="orders.ordersManagement.pay"
              onPress={onPayOverdueOrder}
              style={[s.white, s.underline]}
            />
          }
          style={stacked}
        >
          {t('orders.ordersManagement.overdue')}
        </LMErrorNotification>
      ) : null}
      {isDeactivated ? <LMAccountDeactivatedNotification style={stacked} /> : null}
    </View>
  );
};
