/*
 * Fills a notice sheet with a money image, a title on a single line that shrinks to fit, and a
 * body with the order amount. The amount is escaped because the body is HTML.
 */
import { escapeHtml } from '#/core/helpers/escapeHtml';
import { t } from '#/core/i18n/I18n';
import { MoneyHeader } from '#/core/icons/MoneyHeader';
import { LMHtmlText } from '#/core/sharedComponents/text/LMHtmlText';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';
import { NoticeSheet } from './NoticeSheet';

/**
 * Applies to the span elements in the translated body.
 */
const BOLD_AMOUNT = { span: { fontWeight: 'bold' } } as const;

export const SelvoOrderBottomSheet = ({ orderAmount }: { orderAmount: string }) => (
  <NoticeSheet header={<MoneyHeader />}>
    <LMText
      I18nId="orders.orderDetails.selvoToast.title"
      accessibilityRole="header"
      numberOfLines={1}
      adjustsFontSizeToFit
      style={[s.f5, s.b, s.mb2]}
    />
    <LMHtmlText
      html={t('orders.orderDetails.selvoToast.body', { money: escapeHtml(orderAmount) })}
      tagsStyles={BOLD_AMOUNT}
    />
  </NoticeSheet>
);
