import { ORDER_DECLINED_ACTIONS as REASONS } from '#/core/constants/payments';
import { getLumoraCardEnabled } from '#/core/featureFlags/selectors';
import { sentenceCase } from '#/core/helpers/strings';
import { t } from '#/core/i18n/I18n';
import { formatMoney, type Money } from '#/core/i18n/money';
import type { Action } from '#/core/state/actions';
import { put, select } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import type { notificationActions } from '#/features/account/notices/pushTypes';
import { failureToast } from '#/features/inStore/lumoraCard/errorToasts';
import { getActiveLumoraCardName } from '#/features/rewards/membership/activeMemberSelectors';
import { clearPreApproval } from '../actions';
import { remedyFor } from '../remedies';

const TEXTS = 'POS.card.orderDeclined.error';

const orderDeclinedCta = remedyFor(
  {
    pin: [REASONS.INCORRECT_PIN_ENTERED],
    helpCentre: [
      REASONS.FRAUD_CHECKER_DECLINE,
      REASONS.CONSUMER_FROZEN_REJECTION,
      REASONS.CONSUMER_INVALID_STATUS,
      REASONS.CONSUMER_PROFILE_INCOMPLETE,
      REASONS.EXCESSIVE_LATE_FEE_AMOUNT,
      REASONS.CREDIT_CHECK_DECLINE,
    ],
    paymentList: [
      REASONS.CARD_NOT_ENABLED,
      REASONS.UNSUPPORTED_CARD_ISSUER,
      REASONS.UNSUPPORTED_CARD_TYPE,
      REASONS.CONSUMER_CARD_EXPIRY,
      REASONS.INSUFFICIENT_FUNDS,
      REASONS.CONSUMER_APPLE_PAY_NOT_SUPPORTED,
      REASONS.CONSUMER_TINDLE_PAY_NOT_SUPPORTED,
      REASONS.EXCESSIVE_LATE_FEE_NUMBER,
      REASONS.CONSUMER_NO_CARD_ON_FILE,
    ],
    orders: [
      REASONS.MAX_ACTIVE_ORDERS_REACHED,
      REASONS.OVERDUE_PAYMENTS,
      REASONS.INVALID_AMOUNT,
      REASONS.OTB_EXCEEDED_PAYMENT_REQUIRED,
    ],
  },
  'cardTab',
);

const format = (money?: Money) => (money ? formatMoney(money) : 0);

/** The back-end has declined a purchase in a store, and gives its reason. */
export function* doOrderDeclined({
  payload,
}: Action<typeof notificationActions.ORDER_DECLINED>): Saga {
  if (!(yield* select(getLumoraCardEnabled))) return;
  const reason = payload?.reason ?? '';
  const read = (part: 'text' | 'label', values: object) =>
    t(`${TEXTS}.${reason}.${part}`, {
      ...values,
      defaults: [{ scope: `${TEXTS}.default.${part}` }],
    });

  const message = read('text', {
    minOrderAmount: format(payload?.minimum_order_amount),
    maxOrderAmount: format(payload?.maximum_order_amount),
    maxOtbAmount: format(payload?.maximum_otb_amount),
    authorise: t('authorise'),
    activeLMCardName: yield* select(getActiveLumoraCardName),
  });
  const label = read('label', { authorise: sentenceCase(t('authorise')) });
  yield* put(failureToast(message, label, () => orderDeclinedCta(reason)));
  yield* put(clearPreApproval());
}
