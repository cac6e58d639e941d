import { t } from '#/core/i18n/I18n';
import { LMBlueLink } from '#/core/sharedComponents/buttons/LMBlueLink';
import { s } from '#/core/styles/tachyons';
import { frameDivider, ReceiptFrame } from '#/features/paying/orders/detail/receipt/ReceiptFrame';
import { Line, Section } from '#/features/paying/orders/detail/receipt/Section';
import { openLinkingURL } from '#/features/service/links/openUrl';
import type { BillingAgreementRecord } from '../types';

export const MerchantBox = ({ merchant }: Pick<BillingAgreementRecord, 'merchant'>) => {
  const { id, tradingName, contactEmail, contactNumber, contactUrl } = merchant ?? {};
  return (
    <ReceiptFrame>
      <Section divider={frameDivider} titleId="orders.recurringPaymentsDetails.merchantHeader">
        <Line>{tradingName}</Line>
      </Section>
      <Section
        divider={frameDivider}
        titleId="orders.recurringPaymentsDetails.storeContactDetailsHeader"
      >
        {contactEmail ? <Line>{contactEmail}</Line> : null}
        {contactNumber ? <Line>{contactNumber}</Line> : null}
        {contactUrl ? (
          <LMBlueLink
            onPress={() => openLinkingURL({ url: contactUrl, merchantId: id })}
            style={s.pt2}
          >
            {t('orders.recurringPaymentsDetails.visitMerchantWebsite')}
          </LMBlueLink>
        ) : null}
      </Section>
    </ReceiptFrame>
  );
};
