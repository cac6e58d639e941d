import { asApiError } from '#/core/errors/asApiError';
import { dayjs } from '#/core/i18n/dayjs';
import { t } from '#/core/i18n/I18n';
import { NavigationService } from '#/core/navigation/NavigationService';
import { closeScreens, isOnShow, type OpenRoute, watchLeaving } from '#/core/navigation/presence';
import { apiEndpoints } from '#/core/requests/apiEndpoints';
import { request } from '#/core/requests/request';
import type { ReadBack } from '#/core/requests/types';
import { showToast } from '#/core/sharedComponents/toast/actions';
import type { Action } from '#/core/state/actions';
import { ask, put, select, takeLeading } from '#/core/state/effects';
import type { RootState, Saga } from '#/core/state/types';
import { untilSignOut } from '#/features/comingIn/auth/untilSignOut';
import {
  getOrderDisputeDetails,
  ORDER_DISPUTE_DETAILS_SUCCESS,
} from '#/features/paying/orders/actions';
import type { DisputeRecord } from '#/features/paying/orders/answers';
import { forOrder } from '#/features/paying/orders/payment/flows/paymentScreens';
import { getCurrentOrderId, getOrderDisputeDetailState } from '#/features/paying/orders/selectors';
import { tellOf } from '#/features/paying/orders/tellOf';
import type { OrderId } from '#/features/paying/orders/types';
import { appendPhoto } from '#/platform/system/photoPicker';
import type { PickedPhoto } from '#/platform/system/photoPicker.types';
import * as types from './actions';
import * as selectors from './selectors';
import type { DisputeId } from './types';

const toForm = (texts: Record<string, string | null>, photos: PickedPhoto[] | null) => {
  const form = new FormData();
  for (const [name, text] of Object.entries(texts)) form.append(name, text ?? '');
  for (const photo of photos ?? []) appendPhoto(form, 'files', photo);
  return form;
};

function* readReport(): Saga<FormData> {
  const reason = yield* select(selectors.getReason);
  const reasonDetail = yield* select(selectors.getReasonDetail);
  const amount = yield* select(selectors.getAmount);
  const expected = dayjs.utc(yield* select(selectors.getExpectedDate), 'D/M/YYYY', true);
  const subject = yield* select(selectors.getSubject);
  const date = expected.isValid() && { expectItemDate: String(expected.valueOf()) };
  return toForm(
    { reason, reasonDetail, amount, subject, ...date },
    yield* select(selectors.getImageFileList),
  );
}

const getOrderOfDispute = ({ order }: RootState, disputeId: DisputeId) =>
  Object.entries(order.disputeDetails).find(([, held]) => held?.id === disputeId)?.[0];

const isClosed = ({ status }: DisputeRecord) => status === 'CLOSE';

const isWithShop = (dispute: DisputeRecord) =>
  !isClosed(dispute) && dispute.intent !== 'PENDING_CONSUMER_RESPONSE';

/** For a report or an answer: how the order's dispute looks once that has arrived. */
const readDispute = (
  orderId: OrderId | undefined,
  hasArrived: (dispute: DisputeRecord) => boolean,
): ReadBack | undefined =>
  orderId
    ? {
        load: () => ask(getOrderDisputeDetails(orderId), ORDER_DISPUTE_DETAILS_SUCCESS),
        find: state => {
          const dispute = getOrderDisputeDetailState(orderId)(state);
          return dispute && hasArrived(dispute);
        },
      }
    : undefined;

const reporting = forOrder(
  'selectReason',
  'merchantContact',
  'nonReceiptReason',
  'chooseAmount',
  'uploadContainer',
  'describeProblem',
);

function* doReportProblemRequest({ orderId }: Action<typeof types.REPORT_PROBLEM_REQUEST>): Saga {
  // Photos may take long.
  const hasLeft = watchLeaving();
  const subject = (yield* select(selectors.getSubject))?.trim();
  const outcome = yield* request({
    apiFunction: apiEndpoints.doReportProblemRequest,
    apiArgumentsArray: [orderId, yield* readReport()],
    successType: types.REPORT_PROBLEM_SUCCESS,
    failureType: types.REPORT_PROBLEM_FAILURE,
    changes: 'disputes',
    readBack: readDispute(
      orderId,
      dispute => !isClosed(dispute) && dispute.subject?.trim() === subject,
    ),
  });
  const isTaken = outcome.type === types.REPORT_PROBLEM_SUCCESS;
  if (hasLeft()) {
    const text = t(isTaken ? 'orders.reportProblem.received' : 'orders.reportProblem.failure');
    const content = yield* tellOf(orderId, text);
    yield* put(showToast({ content, type: isTaken ? 'SUCCESS' : 'FAILURE' }));
    yield* put(getOrderDisputeDetails(orderId));
  } else if (isTaken) {
    NavigationService.navigate('reportResult', { orderId, logParams: { context: 'default' } });
  } else {
    const errorCode = asApiError(outcome.error).json?.errorCode;
    NavigationService.navigate('reportFailure', { orderId, errorCode });
  }
  if (isTaken) closeScreens(reporting(orderId));
}

const forDispute =
  (screen: 'disputeDetails' | 'rejectReason', disputeId: DisputeId) =>
  ({ name, params = {} }: OpenRoute) => {
    const { data, id }: { data?: { id: DisputeId }; id?: DisputeId } = params;
    return name === screen && (data?.id ?? id) === disputeId;
  };

/** The result takes the dispute's place. Whoever has left the dispute keeps their screen, and is told by a toast. */
function* showResult(id: DisputeId, success?: object): Saga {
  if (isOnShow(forDispute('disputeDetails', id))) {
    NavigationService.replace('disputeResult', { success });
    return;
  }
  yield* put(
    success
      ? showToast({ content: t('orders.reportProblem.disputeSuccessBody'), type: 'SUCCESS' })
      : showToast({ content: t('orders.reportProblem.disputeFailureTitle'), type: 'FAILURE' }),
  );
  const orderId = yield* select(getCurrentOrderId);
  if (orderId) yield* put(getOrderDisputeDetails(orderId));
}

function* doCancelDisputeRequest({ id }: Action<typeof types.CANCEL_DISPUTE_REQUEST>): Saga {
  const outcome = yield* request({
    apiFunction: apiEndpoints.doCancelDisputeRequest,
    apiArgumentsArray: [id],
    successType: types.CANCEL_DISPUTE_SUCCESS,
    failureType: types.CANCEL_DISPUTE_FAILURE,
    changes: 'disputes',
    readBack: readDispute(yield* select(getOrderOfDispute, id), isClosed),
  });
  yield* showResult(id, outcome.type === types.CANCEL_DISPUTE_SUCCESS ? outcome : undefined);
}

function* doAcceptDisputeRequest({ id }: Action<typeof types.ACCEPT_DISPUTE_REQUEST>): Saga {
  const outcome = yield* request({
    apiFunction: apiEndpoints.doAcceptDisputeRequest,
    apiArgumentsArray: [id],
    successType: types.ACCEPT_DISPUTE_SUCCESS,
    failureType: types.ACCEPT_DISPUTE_FAILURE,
    changes: 'disputes',
    readBack: readDispute(yield* select(getOrderOfDispute, id), isClosed),
  });
  yield* showResult(id, outcome.type === types.ACCEPT_DISPUTE_SUCCESS ? outcome : undefined);
}

function* doRejectDisputeRequest({
  id,
  text,
  photos,
}: Action<typeof types.REJECT_DISPUTE_REQUEST>): Saga {
  const outcome = yield* request({
    apiFunction: apiEndpoints.doRejectDisputeRequest,
    apiArgumentsArray: [id, toForm({ id: String(id), content: text }, photos)],
    successType: types.REJECT_DISPUTE_SUCCESS,
    failureType: types.REJECT_DISPUTE_FAILURE,
    changes: 'disputes',
    readBack: readDispute(yield* select(getOrderOfDispute, id), isWithShop),
  });
  closeScreens(forDispute('rejectReason', id));
  yield* showResult(id, outcome.type === types.REJECT_DISPUTE_SUCCESS ? outcome : undefined);
}

export function* reportProblemRoot(): Saga {
  yield* takeLeading(types.REPORT_PROBLEM_REQUEST, untilSignOut(doReportProblemRequest));
  yield* takeLeading(types.CANCEL_DISPUTE_REQUEST, untilSignOut(doCancelDisputeRequest));
  yield* takeLeading(types.ACCEPT_DISPUTE_REQUEST, untilSignOut(doAcceptDisputeRequest));
  yield* takeLeading(types.REJECT_DISPUTE_REQUEST, untilSignOut(doRejectDisputeRequest));
}
