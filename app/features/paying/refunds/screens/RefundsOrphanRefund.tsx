/*
 * Lets the user pick which unmatched refund to deal with, then hands it on to the order screen.
 * The list comes from the store and may arrive or change while the screen is open, so the
 * selection is worked out afresh at each render. Nothing is requested here; the screen just
 * follows the state of a request started elsewhere.
 */
import { useState } from 'react';

import { getOrphanedRefundEnabled } from '#/core/featureFlags/selectors';
import { t } from '#/core/i18n/I18n';
import { formatMoney } from '#/core/i18n/money';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMLoadingContainer } from '#/core/sharedComponents/containers/LMLoadingContainer';
import { pageMargins } from '#/core/sharedComponents/containers/pageMargins';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { useRequestStatus } from '#/core/state/requestStatus/useRequestStatus';
import { s } from '#/core/styles/tachyons';
import { navigateToOrphanedOrders } from '../actions';
import { RefundsOrphanSelectedRefund } from '../components/RefundsOrphanSelected';
import { RefundsPickerField } from '../components/RefundsPickerField';
import { RequestFailed } from '../components/RequestFailed';
import { getOrphanedRefunds } from '../selectors';
import type { OrphanedRefundItem } from '../types';

/**
 * Names the merchant and the amount, to help tell one refund from another.
 */
const labelOf = ({ schemeMerchantName, refundAmount }: OrphanedRefundItem) =>
  t('orders.refunds.orphan.refund.picker', {
    name: schemeMerchantName,
    amount: formatMoney(refundAmount),
  });

export const RefundsOrphanRefund = () => {
  const dispatch = useAppDispatch();
  const refunds = useAppSelector(getOrphanedRefunds);
  const isEnabled = useAppSelector(getOrphanedRefundEnabled);
  const status = useRequestStatus('GET_ORPHANED_REFUNDS');
  // Keeps the id and not the refund, so the choice survives a reload that brings new objects. If 8
  // is picked from 3 and 8 and a reload leaves just 3, the id finds nothing and 3 becomes the
  // selection.
  const [selectedId, setSelectedId] = useState<OrphanedRefundItem['id']>();
  // A push message opens this screen before the list has come. If that holds one refund, the picker can't be opened.
  const selected =
    refunds.find(({ id }) => id === selectedId) ?? (refunds.length === 1 ? refunds[0] : undefined);

  // A failed reload doesn't take away refunds already held; the error shows only when there is
  // nothing to pick from.
  if (status?.hasFailed && refunds.length === 0) return <RequestFailed />;
  return (
    <LMLoadingContainer
      scroll
      // While the feature is off the request is never answered.
      isLoading={isEnabled && status?.isLoading}
      header={t('orders.refunds.orphan.refund.title')}
      subheader={t('orders.refunds.orphan.refund.subtitle')}
      style={pageMargins}
    >
      <RefundsPickerField
        items={refunds}
        selected={selected}
        labelOf={labelOf}
        placeholder={t('orders.refunds.orphan.refund.placeholder')}
        onSelected={({ id }) => setSelectedId(id)}
      />
      <RefundsOrphanSelectedRefund refund={selected} />
      <LMButton
        semiRounded
        I18nId="orders.refunds.orphan.refund.cta"
        disabled={!selected}
        onPress={() => selected && dispatch(navigateToOrphanedOrders(selected))}
        style={s.mv4}
      />
    </LMLoadingContainer>
  );
};
