import { t } from '#/core/i18n/I18n';
import { StepButton } from '#/core/sharedComponents/buttons/StepButton';
import { StepPage } from '#/core/sharedComponents/containers/StepPage';
import { OutcomeMark } from '#/core/sharedComponents/panels/OutcomeMark';
import { InlineLink } from '#/core/sharedComponents/text/InlineLink';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';
import { useReturnToOrder } from '#/features/paying/orders/detail/useReturnToOrder';
import { useOrder } from '#/features/paying/orders/hooks';
import type { OrderId } from '#/features/paying/orders/types';
import { openLinkingURL } from '#/features/service/links/openUrl';

interface Props {
  orderId: OrderId;
  /** With either of these no report was taken: the marketplace or the merchant deals with problems itself. */
  isAlibaba?: boolean;
  isCustomDecline?: boolean;
}

export const ReportResult = ({ orderId, isAlibaba, isCustomDecline }: Props) => {
  const merchantName = useOrder(orderId)?.merchantInfo?.name ?? '';
  const returnToOrder = useReturnToOrder(orderId);
  const referral = {
    picture: <OutcomeMark outcome="notice" />,
    button: <StepButton I18nId="orders.reportProblem.okay" onPress={returnToOrder} />,
  };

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
