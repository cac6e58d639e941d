import dayjs from 'dayjs';
import { TouchableOpacity, View } from 'react-native';

import { dateFormatter } from '../../i18n/dateFormatter';
import { NavigationService } from '../../navigation/NavigationService';
import { outlined } from '../../orders/detail/screen/styles';
import { RowChevron } from '../../orders/list/rows/OrdersListRowV2';
import { LMText } from '../../sharedComponents/text/LMText';
import { s } from '../../styles/tachyons';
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
