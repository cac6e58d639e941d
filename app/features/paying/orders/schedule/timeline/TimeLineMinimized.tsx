import { View } from 'react-native';

import { I18n } from '#/core/i18n/I18n';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { s } from '#/core/styles/tachyons';
import { AnimatedView } from '#/platform/views/animatedView';
import { useOrderPaymentSchedules } from '../../hooks';
import type { OrderRecord } from '../../types';
import { Rail } from './Rail';
import { TimeLineItem } from './TimeLineItem';
import { useTimeLineHelper } from './useTimeLineHelper';

interface Props {
  order: OrderRecord;
  handleViewAll: () => void;
}

/** The instalment that matters now and the last one, with the way to all of them in between. */
export const TimeLineMinimized = ({ order, handleViewAll }: Props) => {
  const { paymentSchedules } = useOrderPaymentSchedules(order.id);
  const { labels, isFinalPayment } = useTimeLineHelper(I18n);
  const next = paymentSchedules.find(({ isNextDue }) => isNextDue);
  const shown =
    next && isFinalPayment(next) ? paymentSchedules.at(-2) : (next ?? paymentSchedules.at(0));
  const plan = { paymentType: order.paymentType, hasDownPayment: !!order.paymentUpFront };
  return (
    <>
      <TimeLineItem schedule={shown} {...plan} />
      <View style={s.flx_row}>
        <Rail leadsOn isPaid={shown?.isPaid} />
        <AnimatedView entering="fadeInDownwards" style={s.pb3}>
          <LMButton
            small
            semiRounded
            type="transparent-dark"
            onPress={handleViewAll}
            testID="viewAllButton"
          >
            {labels.viewAll}
          </LMButton>
        </AnimatedView>
      </View>
      <TimeLineItem schedule={paymentSchedules.at(-1)} {...plan} />
    </>
  );
};
