import { amplitudeClient } from '#/core/analytics/facade';
import { asApiError } from '#/core/errors/asApiError';
import { dateFormatter } from '#/core/i18n/dateFormatter';
import { dayjs } from '#/core/i18n/dayjs';
import { t } from '#/core/i18n/I18n';
import { NavigationService } from '#/core/navigation/NavigationService';
import { returnTo, watchLeaving } from '#/core/navigation/presence';
import { apiEndpoints } from '#/core/requests/apiEndpoints';
import { request } from '#/core/requests/request';
import { showToast } from '#/core/sharedComponents/toast/actions';
import { type Action, action } from '#/core/state/actions';
import { put } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import * as actions from '#/features/paying/cards/actions';
import type { CardRecord, CardReportAnswer } from '#/features/paying/cards/types';
import { loadWhatIsOwed } from '#/features/paying/orders/loading/afterPurchase';
import { getCardWords } from '../cardTexts';

const showRefusal = () => NavigationService.navigate('reportCardBottomSheet', { canCancel: false });

/** A lost connection or a server's fault says nothing of how often a report may be made. */
const isRefusal = (error: unknown) => {
  const status = asApiError(error).error ?? 0;
  return status >= 400 && status < 500 && ![401, 408, 429].includes(status);
};

export function* doListReportCards({
  token,
}: Action<typeof actions.LIST_REPORT_CARDS_REQUEST>): Saga {
  const hasLeft = watchLeaving();
  const outcome = yield* request({
    successType: actions.LIST_REPORT_CARDS_SUCCESS,
    failureType: actions.LIST_REPORT_CARDS_FAILURE,
    apiFunction: apiEndpoints.doListReportCards,
  });
  if (hasLeft()) return;

  if (outcome.type === actions.LIST_REPORT_CARDS_FAILURE) {
    if (isRefusal(outcome.error)) showRefusal();
    else yield* put(showToast({ type: 'FAILURE', content: t('errors.default') }));
  } else if (outcome.data?.canCancel) {
    const data = outcome.data.creditCardList;
    NavigationService.navigate('reportCardContainer', { canCancel: true, data, token });
  } else {
    showRefusal();
    amplitudeClient.logEvent('Report Lost And Stolen Card Decline');
  }
}

const describeRemoval = (cards: CardRecord[], answer: CardReportAnswer) => {
  const dueDate = dayjs(Number(answer.dueDateOfAddCard));
  if (answer.allCardsFlag && answer.dueDateOfAddCard && dueDate.isValid())
    return t('payments.reportCard.allSetBodyAll', {
      dueDate: dateFormatter.formatAs(dueDate, 'MMMM DD, YYYY', dateFormatter.FORMAT_TYPE.LONG),
    });
  return cards.length === 1
    ? t('payments.reportCard.allSetBodyOne', getCardWords(cards[0]))
    : t('payments.reportCard.allSetBodyPartial');
};

export function* doConfirmReportCards({
  cardData,
  allCardsFlag,
}: Action<typeof actions.CONFIRM_REPORT_CARDS_REQUEST>): Saga {
  const outcome = yield* request({
    successType: actions.CONFIRM_REPORT_CARDS_SUCCESS,
    failureType: actions.CONFIRM_REPORT_CARDS_FAILURE,
    changes: ['cards', 'orders', 'preApprovals'],
    apiFunction: apiEndpoints.doConfirmReportCard,
    apiArgumentsArray: [cardData.map(({ token }) => token), allCardsFlag],
  });
  if (cardData.some(({ preferred }) => preferred))
    yield* put(action(actions.PREFERRED_METHOD_REMOVED));
  returnTo('paymentMethods', 'reportCardBottomSheet', 'reportCardContainer', 'paymentDetails');
  yield* put(actions.listCards());

  if (outcome.type === actions.CONFIRM_REPORT_CARDS_FAILURE || outcome.data?.status !== 'SUCCESS') {
    yield* put(showToast({ type: 'FAILURE', content: t('payments.reportCard.error') }));
    return;
  }
  yield* put(showToast({ type: 'SUCCESS', content: describeRemoval(cardData, outcome.data) }));
  amplitudeClient.logEvent(
    outcome.data.allCardsFlag ? 'Remove All Cards Success' : 'Remove Partial Cards Success',
  );
  // The payments have moved to another date or card.
  yield* loadWhatIsOwed();
}
