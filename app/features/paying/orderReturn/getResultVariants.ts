import { dateFormatter } from '#/core/i18n/dateFormatter';
import { t } from '#/core/i18n/I18n';
import type { Outcome } from '#/core/sharedComponents/panels/OutcomeMark';
import type { RootState } from '#/core/state/types';
import type { ReturnHelpProps } from './components/ReturnHelp';
import * as codes from './constants';
import * as selectors from './selectors';

interface ResultVariant {
  outcome: Outcome;
  titleId: string;
  paragraphs: string[];
  help?: ReturnHelpProps;
  buttonId: string;
}

const PRECONDITION_FAILED = 412;

/** Why the back-end has left the next payment on its day. */
const REASON_TEXTS = new Map<string | null, string>([
  [codes.GIFT_OR_TRAVEL_CARD, 'orders.return.returnSuccess.dateNotPushed.giftOrTravelCard'],
  [codes.ORDER_PAID_OFF, 'orders.return.returnSuccess.dateNotPushed.orderPaidOff'],
  [codes.OVERDUE_PAYMENT, 'orders.return.returnSuccess.dateNotPushed.overduePayment'],
  [
    codes.UPCOMING_PAYMENT_CLOSE_TO_DUE_DATE,
    'orders.return.returnSuccess.dateNotPushed.upcomingPaymentCloseToDueDate',
  ],
]);

const pushed = (date: string): ResultVariant => ({
  outcome: 'done',
  titleId: 'orders.return.returnSuccess.datePushed.title',
  paragraphs: [
    t('orders.return.returnSuccess.datePushed.description1', {
      updateScheduleDate: dateFormatter.formatAs(
        date,
        'MMMM DD, YYYY',
        dateFormatter.FORMAT_TYPE.LONG,
      ),
    }) + t('orders.return.returnSuccess.datePushed.description2'),
  ],
  buttonId: 'orders.return.returnSuccess.datePushed.cta',
});

const notPushed = (reasonId?: string): ResultVariant => ({
  outcome: 'notice',
  titleId: 'orders.return.returnSuccess.dateNotPushed.title',
  paragraphs: [
    t('orders.return.returnSuccess.dateNotPushed.description'),
    ...(reasonId ? [t(reasonId)] : []),
  ],
  help: {
    textId: 'orders.return.returnSuccess.dateNotPushed.help.description',
    linkId: 'orders.return.returnSuccess.dateNotPushed.help.cta',
  },
  buttonId: 'orders.return.returnSuccess.dateNotPushed.cta',
});

const failed = (): ResultVariant => ({
  outcome: 'failed',
  titleId: 'orders.return.returnError.generic.title',
  paragraphs: [t('orders.return.returnError.generic.text')],
  buttonId: 'orders.return.returnError.generic.cta',
});

const refused = (message?: string | null): ResultVariant => ({
  outcome: 'failed',
  titleId: 'orders.return.returnError.preConditionFailed.title',
  paragraphs: message ? [message] : [],
  help: {
    textId: 'orders.return.returnError.preConditionFailed.help.description',
    linkId: 'orders.return.returnError.preConditionFailed.help.cta',
  },
  buttonId: 'orders.return.returnError.preConditionFailed.cta',
});

/** A success and a failure both hold when no reset lay between them. */
export const getResultVariants = (state: RootState) => {
  const variants: ResultVariant[] = [];
  if (selectors.getOrderReturnFinalised(state)) {
    const date = selectors.getUpdatedScheduleDueDate(state);
    const reason = selectors.getReturnNotifyNoUpdatePushDateReason(state);
    variants.push(date ? pushed(date) : notPushed(REASON_TEXTS.get(reason)));
  }
  if (selectors.getOrderReturnError(state)) {
    const isRefused = selectors.getOrderReturnErrorCode(state) === PRECONDITION_FAILED;
    variants.push(isRefused ? refused(selectors.getOrderReturnErrorMessage(state)) : failed());
  }
  return variants;
};
