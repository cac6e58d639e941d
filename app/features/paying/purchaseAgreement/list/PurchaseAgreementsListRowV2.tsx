import { amplitudeClient } from '#/core/analytics/facade';
import { formatMoney } from '#/core/i18n/money';
import { NavigationService } from '#/core/navigation/NavigationService';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';
import { PressableRow } from '#/features/paying/orders/list/rows/PressableRow';
import { RowChevron } from '#/features/paying/orders/list/rows/RowChevron';
import { title } from '../purchaseAgreementTitle';
import type { PurchaseAgreementRecord } from '../types';
import { PurchaseAgreementRowV2 } from './PurchaseAgreementRowV2';

interface Props {
  purchaseAgreement: PurchaseAgreementRecord;
}

export const PurchaseAgreementsListRowV2 = ({ purchaseAgreement }: Props) => {
  const { id, merchant, amountRemaining } = purchaseAgreement;
  const open = () => {
    amplitudeClient.logEventWithProps('Purchase Agreements - Purchase Agreement Row Selected', {
      store: merchant?.companyName,
    });
    NavigationService.navigate('purchaseAgreementMain', {
      backTitle: title(purchaseAgreement),
      purchaseAgreementId: id,
    });
  };
  return (
    <PressableRow onPress={open} testID={`purchaseAgreement-${id}`}>
      <PurchaseAgreementRowV2 purchaseAgreement={purchaseAgreement}>
        {amountRemaining?.amount ? (
          <LMText style={[s.f6, s.b]}>{formatMoney(amountRemaining)}</LMText>
        ) : null}
        <RowChevron />
      </PurchaseAgreementRowV2>
    </PressableRow>
  );
};
