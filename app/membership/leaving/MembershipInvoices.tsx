import { FlatList, TouchableOpacity } from 'react-native';

import { ChevronIcon } from '../../icons/ChevronIcon';
import { NavigationService } from '../../navigation/NavigationService';
import { LMSeparator } from '../../sharedComponents/text/LMSeparator';
import { LMText } from '../../sharedComponents/text/LMText';
import { LMTitleText } from '../../sharedComponents/text/LMTitleText';
import { useAppSelector } from '../../state/hooks';
import { s } from '../../styles/tachyons';
import { getMembershipInvoices } from '../selectors';
import type { MembershipInvoiceRecord } from '../types';
import { formatInvoiceDate } from './formatInvoiceDate';

const InvoiceRow = ({ invoice }: { invoice: MembershipInvoiceRecord }) => (
  <>
    <TouchableOpacity
      accessibilityRole="button"
      onPress={() => NavigationService.navigate('membershipInvoice', { invoice })}
      style={[s.flx_row, s.aic, s.pv3]}
    >
      <LMText style={[s.f5, s.b, s.flx_i]}>
        {formatInvoiceDate(invoice.billingPeriodStartDate)}
      </LMText>
      <ChevronIcon size={16} />
    </TouchableOpacity>
    <LMSeparator />
  </>
);

const title = <LMTitleText I18nId="membership.invoices.title" style={s.mb3} />;
const noInvoices = <LMText I18nId="membership.invoices.noInvoices" style={s.f5} />;

export const MembershipInvoices = () => (
  <FlatList
    contentContainerStyle={[s.ph3, s.pb4]}
    data={useAppSelector(getMembershipInvoices)}
    keyExtractor={({ invoiceId }) => invoiceId}
    ListEmptyComponent={noInvoices}
    ListHeaderComponent={title}
    renderItem={({ item }) => <InvoiceRow invoice={item} />}
    style={s.bg_white}
  />
);
