/*
 * Shows how a problem report ended, in one of three pages. Two of them refer the consumer
 * elsewhere and share a notice picture and an okay button; the third confirms that the report was
 * received. Each page's button returns to the order.
 */
import { t } from '../../i18n/I18n';
import { openLinkingURL } from '../../links/openUrl';
import { useReturnToOrder } from '../../orders/detail/useReturnToOrder';
import { useOrder } from '../../orders/hooks';
import type { OrderId } from '../../orders/types';
import { StepButton } from '../../sharedComponents/buttons/StepButton';
import { StepPage } from '../../sharedComponents/containers/StepPage';
import { OutcomeMark } from '../../sharedComponents/panels/OutcomeMark';
import { InlineLink } from '../../sharedComponents/text/InlineLink';
import { LMText } from '../../sharedComponents/text/LMText';
import { s } from '../../styles/tachyons';

interface Props {
  orderId: OrderId;
  /** With either of these no report was taken: the marketplace or the merchant deals with problems itself. */
  isAlibaba?: boolean;
  isCustomDecline?: boolean;
}

export const ReportResult = ({ orderId, isAlibaba, isCustomDecline }: Props) => {
  // An order that isn't found, or has no merchant name, gives an empty string, so the title still
  // gets a value to fill in.
  const merchantName = useOrder(orderId)?.merchantInfo?.name ?? '';
  const returnToOrder = useReturnToOrder(orderId);
  // Spread into both referral pages, which then add only their title and text.
  const referral = {
    picture: <OutcomeMark outcome="notice" />,
    button: <StepButton I18nId="orders.reportProblem.okay" onPress={returnToOrder} />,
  };

  // Tested first, so this page wins when both flags are set.
  if (isCustomDecline) {
    return (
      <StepPage
        {...referral}
        titleId="orders.reportProblem.customDecline"
        titleValues={{ merchantName }}
      />
    );
  }
  if (isAlibaba) {
    // The address comes from the translations and serves both as the link's text and as its
    // target, so a translation must hold a bare URL here.
    const url = t('orders.reportProblem.alibabaBody2');
    return (
      <StepPage {...referral} titleId="orders.reportProblem.alibaba">
        <LMText I18nId="orders.reportProblem.alibabaBody1" style={s.f5}>
          <InlineLink
            onPress={() => openLinkingURL({ url, forceExternalBrowser: true })}
            style={s.secondary}
          >
            {url}
          </InlineLink>
          {t('orders.reportProblem.alibabaBody3')}
        </LMText>
      </StepPage>
    );
  }
  // Reached when neither flag is set, which makes success the default: a caller that leaves out a
  // flag gets this page.
  return (
    <StepPage
      picture={<OutcomeMark outcome="done" />}
      titleId="orders.reportProblem.received"
      button={<StepButton I18nId="orders.reportProblem.done" onPress={returnToOrder} />}
    >
      <LMText I18nId="orders.reportProblem.receivedHint" style={s.f5} />
    </StepPage>
  );
};
