import { t } from '../../i18n/I18n';
import { openLinkingURL } from '../../links/openUrl';
import { frameDivider, ReceiptFrame } from '../../orders/detail/receipt/ReceiptFrame';
import { Line, Section } from '../../orders/detail/receipt/Section';
import { LMBlueLink } from '../../sharedComponents/buttons/LMBlueLink';
import { s } from '../../styles/tachyons';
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
