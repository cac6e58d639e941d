import { FlatList, TouchableOpacity } from 'react-native';

import { ChevronIcon } from '#/core/icons/ChevronIcon';
import { NavigationService } from '#/core/navigation/NavigationService';
import { LMSeparator } from '#/core/sharedComponents/text/LMSeparator';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { LMTitleText } from '#/core/sharedComponents/text/LMTitleText';
import { useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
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
