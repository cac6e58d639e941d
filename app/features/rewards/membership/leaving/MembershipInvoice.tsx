import type { ReactNode } from 'react';
import { Image, ScrollView, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { t } from '#/core/i18n/I18n';
import { formatMoney } from '#/core/i18n/money';
import { cardImages } from '#/core/icons/cardImages';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMSeparator } from '#/core/sharedComponents/text/LMSeparator';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { LMTitleText } from '#/core/sharedComponents/text/LMTitleText';
import { s } from '#/core/styles/tachyons';
import { recordError } from '#/platform/measuring/crashLog';
import { openURL } from '#/platform/system/linking';
import { InvoiceStatus } from '../constants';
import type { MembershipInvoiceRecord } from '../types';
import { formatInvoiceDate } from './formatInvoiceDate';

const getStatusText = ({ status, datePaid, dateDue }: MembershipInvoiceRecord) => {
  switch (status) {
    case InvoiceStatus.PAID:
      return t('membership.invoice.paidOn', { date: formatInvoiceDate(datePaid) });
    case InvoiceStatus.UNPAID:
      return t('membership.invoice.dueOn', { date: formatInvoiceDate(dateDue) });
    default:
      return undefined;
  }
};

const Field = ({ labelId, children }: { labelId: string; children: ReactNode }) => (
  <View style={s.mt3}>
    <LMText I18nId={labelId} style={[s.f5, s.b]} />
    <LMText style={[s.f5, s.mt1]}>{children}</LMText>
  </View>
);

const brand = { width: 40, height: 24 };

export const MembershipInvoice = ({ invoice }: { invoice: MembershipInvoiceRecord }) => {
  const { invoiceId, billingPeriodStartDate, billingPeriodEndDate, paymentMethod } = invoice;
  const statusText = getStatusText(invoice);
  const start = formatInvoiceDate(billingPeriodStartDate);
  return (
    <SafeAreaView edges={['bottom']} style={[s.flx_i, s.bg_white]}>
      <ScrollView contentContainerStyle={[s.ph3, s.pb3]} style={s.flx_i}>
        <LMTitleText I18nId="membership.invoice.title" interpolationValues={{ id: invoiceId }} />
        <LMText I18nId="membership.invoice.subTitle" style={[s.f5, s.mt2]} />
        {statusText ? <Field labelId="membership.invoice.status">{statusText}</Field> : null}
        <Field labelId="membership.invoice.invoiceDate">{start}</Field>
        <Field labelId="membership.invoice.billingPeriod">
          {`${start}-${formatInvoiceDate(billingPeriodEndDate)}`}
        </Field>
        <LMSeparator style={s.mt3} />
        <View style={[s.flx_row, s.jcsb, s.pv3]}>
          <LMText I18nId="membership.invoice.total" style={[s.f5, s.b]} />
          <LMText style={[s.f5, s.b]}>{formatMoney(invoice.amountDueMoney ?? {})}</LMText>
        </View>
        <LMSeparator />
        {paymentMethod ? (
          <View style={s.mt3}>
            <LMText I18nId="membership.invoice.payments" style={[s.f5, s.b]} />
            <View style={[s.flx_row, s.aic, s.mt2]}>
              <Image accessible={false} source={cardImages(paymentMethod.brand)} style={brand} />
              <LMText style={[s.f5, s.ml2]}>{`•••• ${paymentMethod.truncatedNumber}`}</LMText>
            </View>
          </View>
        ) : null}
      </ScrollView>
      <View style={s.pa3}>
        <LMButton
          type="primary-dark"
          semiRounded
          I18nId="membership.invoice.downloadPDF"
          onPress={() => openURL(invoice.pdfUrl).catch(recordError)}
        />
      </View>
    </SafeAreaView>
  );
};
