/*
 * Describes the requests for order problems, returns, and billing and purchase agreements. Most
 * members go through core and so follow the region given in their first call; the two for purchase
 * agreements use sendToCore with a null region instead. The four calls that open, cancel, accept
 * or reject a dispute switch the timeout off, while the reads keep the usual one. Cancelling and
 * accepting share one address and differ only in the action and note they send.
 */
import type { ReturnAnswer } from '#/features/paying/orderReturn/types';
import type { DisputeAnswer, PpaDoc, RenderedPpa } from '#/features/paying/orders/answers';
import type {
  PurchaseAgreementAnswer,
  PurchaseAgreementList,
} from '#/features/paying/purchaseAgreement/types';
import type {
  AgreementOrder,
  BillingAgreementRecord,
} from '#/features/paying/recurringPayments/types';
import { path } from '../urlParts';
import { core, del, get, getList, post, put, sendToCore } from './call';
import type { Id } from './call';

/**
 * The id picks the order in the address and is kept out of the body; the other three fields are
 * the whole body.
 */
interface OrderReturn {
  orderReturnedId: Id;
  /**
   * Typed unknown, like the two fields below, because the values are passed on without being read
   * here.
   */
  orderReturned?: unknown;
  returnDate?: unknown;
  returnReason?: unknown;
}

/**
 * Builds the query for one page of a list. The result carries its own question mark or is empty,
 * so it can be added directly to an address. It is added outside the path tag, whose escaping
 * would spoil the ? and & signs.
 */
const pageQuery = (offset?: number, limit?: number) => {
  // Zero and undefined are both falsy and get filtered out. An offset of 0 therefore sends no
  // offset, and a limit of 0 sends no limit.
  const pairs = [offset && `offset=${offset}`, limit && `limit=${limit}`].filter(Boolean);
  // With 20 and 10 this gives ?offset=20&limit=10; with 0 and 10 just ?limit=10.
  return pairs.length > 0 ? `?${pairs.join('&')}` : '';
};

/** Problems with orders, returns, and the agreements behind payments. Photos may take their time. */
export const disputeEndpoints = {
  doReportProblemRequest: core((orderId: Id, formData: FormData) =>
    post(path`consumers/orders/${orderId}/create-dispute`, undefined, {
      formData,
      timeout: 'none',
    }),
  ),
  doCancelDisputeRequest: core((disputeId: Id) =>
    post(
      path`consumers/disputes/${disputeId}/process`,
      { action: 'CONSUMER_CANCEL', note: 'Dispute cancelled' },
      { timeout: 'none' },
    ),
  ),
  doAcceptDisputeRequest: core((disputeId: Id) =>
    post(
      path`consumers/disputes/${disputeId}/process`,
      { action: 'CONSUMER_CONFIRM_RECEPTION', note: 'Dispute accepted' },
      { timeout: 'none' },
    ),
  ),
  doRejectDisputeRequest: core((disputeId: Id, formData: FormData) =>
    post(path`consumers/disputes/${disputeId}/comment`, undefined, { formData, timeout: 'none' }),
  ),
  doFetchOrderDisputeDetails: core((orderId: Id) =>
    get<DisputeAnswer>(path`consumers/orders/${orderId}/dispute`),
  ),
  doFinaliseOrderReturn: core(
    ({ orderReturnedId, orderReturned, returnDate, returnReason }: OrderReturn) =>
      post<ReturnAnswer | null>(path`consumers/orders/${orderReturnedId}/notify-return`, {
        orderReturned,
        returnDate,
        returnReason,
      }),
  ),

  doGetBillingAgreementsRequest: core((offset?: number, limit?: number) =>
    getList<BillingAgreementRecord[] | null>(
      `consumers/billing-agreements${pageQuery(offset, limit)}`,
    ),
  ),
  doGetBillingAgreementByIdRequest: core((agreementId: Id) =>
    get<BillingAgreementRecord | null>(path`consumers/billing-agreements/${agreementId}`),
  ),
  doCancelBillingAgreementRequest: core((agreementId: Id) =>
    del<BillingAgreementRecord | null>(path`consumers/billing-agreements/${agreementId}`),
  ),
  doGetOrdersForBillingAgreementRequest: core((agreementId: Id, offset?: number, limit?: number) =>
    getList<AgreementOrder[] | null>(
      path`consumers/billing-agreements/${agreementId}/orders` + pageQuery(offset, limit),
    ),
  ),
  doBillingAgreementChangePaymentMethod: core(
    (
      agreementId: Id,
      cardId?: Id,
      paymentSourceId?: Id,
      tindlePaymentMethodId?: Id,
      bankAccountId?: Id,
    ) =>
      put(path`consumers/billing-agreements/${agreementId}/payment-method`, {
        cardId,
        paymentSourceId,
        tindlePaymentMethodId,
        bankAccountId,
      }),
  ),

  /** These two always ask the default region. */
  doFetchPurchaseAgreements: (accessToken?: string | null) => () =>
    sendToCore(get<PurchaseAgreementList>('consumers/purchase-agreements'), null, accessToken),
  // The first call takes only the token, unlike the members made with core, which take a region
  // too. The null handed to sendToCore stands in the place of that region.
  doFetchPurchaseAgreement: (accessToken?: string | null) => (agreementId: Id) =>
    sendToCore(
      get<PurchaseAgreementAnswer>(path`consumers/purchase-agreements/${agreementId}`),
      null,
      accessToken,
    ),
  doGetPpaDocIdsRequest: core((orderId: Id) =>
    get<{ ppaDocs?: PpaDoc[] }>(path`consumers/orders/${orderId}/ppa`),
  ),
  doGetRenderedPpaRequest: core((docId: Id) => get<RenderedPpa>(path`consumers/ppa/${docId}`)),
};
