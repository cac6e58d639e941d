/*
 * Lets the user match one refund to one of its candidate orders. Opening the screen starts a
 * look-up, and its status decides between a spinner, an error and the content. The content is a
 * picker with a submit button, or a note that no order was found. Submitting sends the match and
 * moves on to the result at once.
 */
import { useEffect, useState } from 'react';

import { amplitudeClient } from '#/core/analytics/facade';
import { getLogOrphanedRefundEvents } from '#/core/featureFlags/selectors';
import { t } from '#/core/i18n/I18n';
import { formatMoney } from '#/core/i18n/money';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { useActOnce } from '#/core/sharedComponents/buttons/useActOnce';
import { LMLoadingContainer } from '#/core/sharedComponents/containers/LMLoadingContainer';
import { pageMargins } from '#/core/sharedComponents/containers/pageMargins';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { useIsLoading } from '#/core/state/loading/useIsLoading';
import { s } from '#/core/styles/tachyons';
import {
  FINALISE_ORPHANED_ORDERS_REQUEST,
  finaliseOrphanedOrder,
  getOrphanedOrders,
  navigateToOrphanedResult,
} from '../actions';
import { Panel } from '../components/Panel';
import {
  RefundsOrphanSelectedOrder,
  RefundsOrphanSelectedRefund,
} from '../components/RefundsOrphanSelected';
import { RefundsPickerField } from '../components/RefundsPickerField';
import { RequestFailed } from '../components/RequestFailed';
import * as selectors from '../selectors';
import type { RefundCandidateOrder, OrphanedRefundItem } from '../types';

interface Props {
  refund: OrphanedRefundItem;
}

const labelOf = ({ merchantName, originalAmount }: RefundCandidateOrder) =>
  t('orders.refunds.orphan.order.picker', {
    name: merchantName,
    amount: formatMoney(originalAmount),
  });

/**
 * Mounted only with at least one loaded candidate. A new look-up replaces it with the spinner, so
 * the choice made for an earlier refund is lost with it.
 */
const OrderChoice = ({ refund }: Props) => {
  const dispatch = useAppDispatch();
  const orders = useAppSelector(selectors.getOrphanedOrders);
  const isSingle = useAppSelector(selectors.getHasSingleOrder);
  const logsEvents = useAppSelector(getLogOrphanedRefundEvents);
  const [chosen, setChosen] = useState<RefundCandidateOrder>();
  // A lone candidate is selected without a tap. With two or more this stays undefined, and the
  // button disabled, until one is picked.
  const selected = isSingle ? orders[0] : chosen;

  // Guards against a double tap: the request's loading state is handed to `useActOnce`, and
  // `isSubmitting` also disables the button.
  const [submit, isSubmitting] = useActOnce(
    () => {
      if (!selected) return;
      // Goes before the navigation, so that the result screen finds this match under way and not
      // the outcome of an earlier one.
      dispatch(finaliseOrphanedOrder(selected.id, refund.id));
      // Doesn't wait for the answer; the result screen shows a spinner until it comes.
      dispatch(navigateToOrphanedResult(refund.schemeMerchantName));
      if (logsEvents)
        amplitudeClient.logEventWithProps('Pressed - Orphan Refund Submit - V2', {
          category: 'Instore',
        });
    },
    useIsLoading(FINALISE_ORPHANED_ORDERS_REQUEST, true),
  );

  return (
    <>
      <RefundsPickerField
        items={orders}
        selected={selected}
        labelOf={labelOf}
        placeholder={t('orders.refunds.orphan.order.placeholder')}
        onSelected={setChosen}
      />
      <RefundsOrphanSelectedOrder order={selected} />
      <LMButton
        semiRounded
        testID="submitRefund"
        I18nId="orders.refunds.orphan.order.cta"
        disabled={!selected || isSubmitting}
        onPress={submit}
        style={s.mv4}
      />
    </>
  );
};

export const RefundsOrphanOrder = ({ refund }: Props) => {
  const dispatch = useAppDispatch();
  // Gives 'loading' on the first render too, when the effect hasn't run yet and the last look-up
  // was for another refund or there was none.
  const status = useAppSelector(state => selectors.getLookUpStatus(state, refund.id));
  // Says nothing about whose orders these are, so it counts only after the status checks below.
  const hasOrders = useAppSelector(selectors.getHasOrders);

  // Looks up again whenever the screen gets another refund.
  useEffect(() => {
    dispatch(getOrphanedOrders(refund.id));
  }, [dispatch, refund.id]);

  // Until this refund's request has succeeded, the held candidates are another's.
  if (status === 'loading') return <LMLoadingContainer isLoading />;
  if (status === 'failed') return <RequestFailed />;
  return (
    <LMLoadingContainer
      scroll
      header={t('orders.refunds.orphan.order.title')}
      subheader={t('orders.refunds.orphan.order.subtitle')}
      style={pageMargins}
    >
      <RefundsOrphanSelectedRefund refund={refund} />
      {hasOrders ? (
        <OrderChoice refund={refund} />
      ) : (
        <Panel>
          <LMText I18nId="orders.refunds.orphan.order.noResults" style={[s.f6, s.b]} />
        </Panel>
      )}
    </LMLoadingContainer>
  );
};
