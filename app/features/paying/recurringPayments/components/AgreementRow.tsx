import dayjs from 'dayjs';
import { TouchableOpacity, View } from 'react-native';

import { dateFormatter } from '#/core/i18n/dateFormatter';
import { NavigationService } from '#/core/navigation/NavigationService';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';
import { outlined } from '#/features/paying/orders/detail/screen/styles';
import { RowChevron } from '#/features/paying/orders/list/rows/RowChevron';
import type { BillingAgreementId, BillingAgreementRecord } from '../types';

const navigateToBillingAgreementDetails = (billingAgreementId: BillingAgreementId) =>
  NavigationService.navigate('recurringPaymentsDetails', { billingAgreementId });

export const AgreementRow = ({ agreement }: { agreement: BillingAgreementRecord }) => (
  <TouchableOpacity
    accessibilityRole="button"
    onPress={() => navigateToBillingAgreementDetails(agreement.id)}
    style={[s.flx_row, s.aic, s.pa3, s.mb2, outlined]}
  >
    <View style={s.flx_i}>
      <LMText style={[s.f5, s.b]}>{agreement.merchantName}</LMText>
      <LMText style={[s.f6, s.gray40]}>
        {dateFormatter.formatAsDate(dayjs(agreement.createdAt))}
      </LMText>
    </View>
    <RowChevron />
  </TouchableOpacity>
);
