import type { ComponentProps } from 'react';

import { NavigationService } from '#/core/navigation/NavigationService';
import { LMInfoButton } from '#/core/sharedComponents/buttons/LMInfoButton';
import { useAppSelector } from '#/core/state/hooks';
import { LoadingList } from '#/features/paying/orders/list/rows/LoadingList';
import { INFO_TOUCH_AREA } from '#/features/paying/orders/list/rows/PendingAmount';
import { SectionHeader } from '#/features/paying/orders/list/rows/SectionHeader';
import {
  getHasDoneFirstPurchaseAgreementFetch,
  getIsFetchingPurchaseAgreements,
  getPurchaseAgreementItemsList,
} from '../selectors';
import { PurchaseAgreementsListRowV2 } from './PurchaseAgreementsListRowV2';

const PurchaseAgreementsSectionHeader = ({ section }: ComponentProps<typeof SectionHeader>) => (
  <SectionHeader section={section}>
    <LMInfoButton
      size={16}
      style={INFO_TOUCH_AREA}
      onPress={() => NavigationService.navigate('purchaseAgreementInfoBottomSheet')}
    />
  </SectionHeader>
);

/** The pre-orders, under the active orders. */
export const PurchaseAgreementsSection = () => {
  const data = useAppSelector(getPurchaseAgreementItemsList);
  const isFirstLoad = useAppSelector(
    state =>
      getIsFetchingPurchaseAgreements(state) && !getHasDoneFirstPurchaseAgreementFetch(state),
  );
  return (
    <>
      <PurchaseAgreementsSectionHeader
        section={{ title: 'orders.ordersManagement.purchaseAgreements', data }}
      />
      {isFirstLoad ? <LoadingList list="purchaseAgreements" /> : null}
      {data.map(agreement => (
        <PurchaseAgreementsListRowV2 key={agreement.id} purchaseAgreement={agreement} />
      ))}
    </>
  );
};
