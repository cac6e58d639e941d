import { amplitudeClient } from '../../analytics/facade';
import { formatMoney } from '../../i18n/money';
import { NavigationService } from '../../navigation/NavigationService';
import { RowChevron } from '../../orders/list/rows/OrdersListRowV2';
import { PressableRow } from '../../orders/list/rows/PressableRow';
import { LMText } from '../../sharedComponents/text/LMText';
import { s } from '../../styles/tachyons';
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
