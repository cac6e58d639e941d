import { useState } from 'react';

import { I18n } from '#/core/i18n/I18n';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { s } from '#/core/styles/tachyons';
import { AnimatedView } from '#/platform/views/animatedView';
import { useOrderPaymentSchedules } from '../../hooks';
import { PaymentType } from '../../orderEnums';
import type { OrderRecord } from '../../types';
import { Rail } from './Rail';
import { TimeLineItem } from './TimeLineItem';
import { TimeLineMinimized } from './TimeLineMinimized';
import { useTimeLineHelper } from './useTimeLineHelper';

/** Pay in four shows every instalment; a monthly plan starts collapsed. */
export const TimeLine = ({ order }: { order: OrderRecord }) => {
  const { paymentSchedules } = useOrderPaymentSchedules(order.id);
  const { labels } = useTimeLineHelper(I18n);
  const [isExpanded, setIsExpanded] = useState(false);
  const isMonthlyPlan = order.paymentType === PaymentType.PCL;

  if (isMonthlyPlan && !isExpanded) {
    return <TimeLineMinimized order={order} handleViewAll={() => setIsExpanded(true)} />;
  }
  return (
    <>
      {paymentSchedules.map(schedule => (
        <TimeLineItem
          key={schedule.id}
          schedule={schedule}
          paymentType={order.paymentType}
          hasDownPayment={isMonthlyPlan && !!order.paymentUpFront}
          enterAnimation="fadeInUpwards"
          disableAnimation={!isMonthlyPlan}
        />
      ))}
      {isMonthlyPlan ? (
        <AnimatedView entering="fadeInUpwards" style={[s.flx_row, s.mt3]}>
          <Rail leadsOn={false} />
          <LMButton small semiRounded type="transparent-dark" onPress={() => setIsExpanded(false)}>
            {labels.viewLess}
          </LMButton>
        </AnimatedView>
      ) : null}
    </>
  );
};
