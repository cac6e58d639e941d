/*
 * Builds the parts an instalment sheet needs from one schedule and puts the caller's payments in
 * the middle. Icon, status and wording come from the timeline helper and the numbers from
 * placeInPlan. The button goes back, and shows as loading while the cards state is posting.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { I18n } from '#/core/i18n/I18n';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { useGoBack } from '#/core/sharedComponents/containers/useGoBack';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { getIsPosting } from '#/features/paying/cards/selectors';
import type { PaymentScheduleRecord } from '../../types';
import { placeInPlan } from '../figures';
import { useTimeLineHelper } from '../timeline/useTimeLineHelper';

interface Props {
  schedule: PaymentScheduleRecord;
  hasDownPayment?: boolean;
  children: ReactNode;
}

/** What both instalment sheets hold around the payments: the status above, the place in the plan and the way out below. */
export const InstalmentFrame = ({ schedule, hasDownPayment, children }: Props) => {
  // The second argument asks for the sheet's wording, in which a partly paid instalment reads
  // "Partial payment" where the timeline has no text.
  const { labels, getStatus, getIcon } = useTimeLineHelper(I18n, true);
  const isPosting = useAppSelector(getIsPosting);
  const goBack = useGoBack();
  const status = getStatus(schedule);
  // A down payment is number 0 and is left out of the count: with one, the fifth of 13 instalments
  // is payment 4 of 12. Without one, the first is payment 1 of 13.
  const { number, count } = placeInPlan(schedule, hasDownPayment);
  return (
    <>
      <View style={[s.aic, s.pb3]}>
        {getIcon(schedule)}
        {status ? (
          <LMText accessibilityRole="header" style={[s.f4, s.b, s.tc, s.mt2]}>
            {status}
          </LMText>
        ) : null}
      </View>
      {children}
      <View accessible style={[s.flx_row, s.pv3, s.bt, s.b__gray90]}>
        <LMText style={[s.f6, s.b, s.flx_i, s.mr2]}>{labels.installmentPlan}</LMText>
        <LMText style={[s.f6, s.b]}>
          {number === 0 ? labels.downPayment : `${labels.payment} ${labels.XOFY(number, count)}`}
        </LMText>
      </View>
      <LMButton semiRounded type="primary-dark" loading={isPosting} onPress={goBack}>
        {labels.close}
      </LMButton>
    </>
  );
};
