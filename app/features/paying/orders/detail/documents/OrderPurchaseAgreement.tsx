import { useFocusEffect } from '@react-navigation/native';
import { type ReactNode, useCallback, useEffect, useRef } from 'react';
import { View } from 'react-native';

import { t } from '#/core/i18n/I18n';
import { NavigationService } from '#/core/navigation/NavigationService';
import { LMBlueLink } from '#/core/sharedComponents/buttons/LMBlueLink';
import { LMDefaultErrorCard } from '#/core/sharedComponents/containers/LMDefaultErrorCard';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { s, sizes } from '#/core/styles/tachyons';
import { clearRenderedPpa, getOrderPpaDocIds, getRenderedPpa } from '../../actions';
import { getPpaDocIds, getRenderedPpaHtml } from '../../selectors';
import type { OrderId } from '../../types';

interface Props {
  orderId: OrderId;
  divider?: ReactNode;
}

const INSTALMENT_AGREEMENT = 'orders.orderDetails.ppaAgreement.installment_agreement';

const LINK_TEXTS = new Map([
  ['FINAL_PAYMENT_SCHEDULE', 'orders.orderDetails.ppaAgreement.final_payment_schedule'],
  ['LOAN_AGREEMENT', 'orders.orderDetails.ppaAgreement.loan_agreement'],
  ['PAYMENT_AUTHORISATION', 'orders.orderDetails.ppaAgreement.payment_authorisation'],
  ['CREDIT_SCORE_DISCLOSURE', 'orders.orderDetails.ppaAgreement.credit_score_disclosure'],
  ['FINAL_LOAN_AGREEMENT', 'orders.orderDetails.ppaAgreement.final_loan_agreement'],
]);

/** The card brings margins of its own. */
const edgeToEdge = { marginHorizontal: -sizes.ma3 };

/** Gives a way to ask for a document, which opens when it arrives, unless the consumer has gone on. */
const useOpenDocument = () => {
  const dispatch = useAppDispatch();
  const rendered = useAppSelector(getRenderedPpaHtml);
  const isRequested = useRef(false);

  useFocusEffect(
    useCallback(() => {
      dispatch(clearRenderedPpa());
      return () => {
        isRequested.current = false;
      };
    }, [dispatch]),
  );
  useEffect(() => {
    if (!isRequested.current || !rendered?.renderedHtml) return;
    isRequested.current = false;
    NavigationService.navigate('orderPpaWebview', { renderedHtml: rendered.renderedHtml });
  }, [rendered]);

  return (documentId: string) => {
    isRequested.current = true;
    dispatch(getRenderedPpa(documentId));
  };
};

export const OrderPurchaseAgreement = ({ orderId, divider }: Props) => {
  const dispatch = useAppDispatch();
  const documents = useAppSelector(state =>
    state.order.ppaDocsOrderId === String(orderId) ? getPpaDocIds(state) : undefined,
  );
  const open = useOpenDocument();
  return (
    <>
      {divider}
      {documents?.length ? (
        <View style={[s.pv2, s.aifs]}>
          {documents.map(({ documentId, docType }) => (
            <LMBlueLink
              key={documentId}
              I18nId={LINK_TEXTS.get(docType) ?? INSTALMENT_AGREEMENT}
              hitSlop={0}
              onPress={() => open(documentId)}
              style={[s.gray40, s.normal, s.underline, s.pv2]}
            />
          ))}
        </View>
      ) : (
        <View style={edgeToEdge}>
          <LMDefaultErrorCard
            errorMessage={t('orders.orderDetails.ppaAgreement.fetchError')}
            onPress={() => dispatch(getOrderPpaDocIds(orderId))}
          />
        </View>
      )}
    </>
  );
};
