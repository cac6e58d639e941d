/*
 * Shows one instalment in a sheet of fixed height: the shared frame around a scrolling list with
 * one row for each entry of its history. No down payment is passed on, so the place in the plan
 * counts the first instalment as payment 1.
 */
import { useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { I18n } from '#/core/i18n/I18n';
import { LMBottomSheetScrollView } from '#/core/sharedComponents/sheets/LMBottomSheetScrollView';
import { LMBottomSheetV3 } from '#/core/sharedComponents/sheets/LMBottomSheetV3';
import { s, sizes } from '#/core/styles/tachyons';
import type { PaymentScheduleRecord } from '../../types';
import { historyOf } from '../history';
import { useTimeLineHelper } from '../timeline/useTimeLineHelper';
import { getSheetHeight } from './getSheetHeight';
import { InstalmentFrame } from './InstalmentFrame';
import { PaymentScheduleEventItem } from './PaymentScheduleEventItem';

export const PBIPaymentScheduleDetails = ({ schedule }: { schedule: PaymentScheduleRecord }) => {
  const { getStatus } = useTimeLineHelper(I18n, true);
  const insets = useSafeAreaInsets();
  const history = historyOf(schedule);
  // The only snap point, so the height has to be known before layout. The status measured here
  // must be the one InstalmentFrame shows, which is why both pass true to the helper: an overdue
  // status with a fee has two lines and needs one line more.
  const height = getSheetHeight(getStatus(schedule), history.length, useWindowDimensions().height);
  return (
    <LMBottomSheetV3 snapPoints={[height]} topInset={insets.top}>
      <View style={[s.flx_i, s.pt3, { paddingBottom: Math.max(insets.bottom, sizes.pb3) }]}>
        <InstalmentFrame schedule={schedule}>
          <LMBottomSheetScrollView bounces={false} style={s.flx_i}>
            {history.map(({ event, key }) => (
              <PaymentScheduleEventItem key={key} history={event} />
            ))}
          </LMBottomSheetScrollView>
        </InstalmentFrame>
      </View>
    </LMBottomSheetV3>
  );
};
