/*
 * Tells in a notice sheet that the payment dates have moved. The new date arrives as a finished
 * string and goes into a plain text, so it needs no escaping.
 */
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';
import { NoticeSheet } from './NoticeSheet';

export const PushedOrderBottomSheet = ({ nextPaymentDate }: { nextPaymentDate: string }) => (
  <NoticeSheet
    header={
      <LMText
        I18nId="orders.return.pushedOrderModal.title"
        accessibilityRole="header"
        style={[s.f4, s.b, s.flx_i, s.mr3]}
      />
    }
  >
    <LMText
      I18nId="orders.return.returnSuccess.datePushed.description1"
      interpolationValues={{ updateScheduleDate: nextPaymentDate }}
      style={s.f5}
    />
  </NoticeSheet>
);
