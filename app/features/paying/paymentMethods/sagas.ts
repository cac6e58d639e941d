import { takeLatest } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import {
  CONFIRM_REPORT_CARDS_REQUEST,
  LIST_REPORT_CARDS_REQUEST,
} from '#/features/paying/cards/actions';
import { doConfirmReportCards, doListReportCards } from './report/sagas';

export function* paymentMethodsRoot(): Saga {
  yield* takeLatest(LIST_REPORT_CARDS_REQUEST, doListReportCards);
  yield* takeLatest(CONFIRM_REPORT_CARDS_REQUEST, doConfirmReportCards);
}
