/*
 * Serves reports of lost cards: one route says whether the consumer may report and lists the
 * cards, the other takes the tokens of the lost ones and removes them. Active orders and
 * agreements that were charged to a removed card move to the preferred card that is left. With
 * none left, due dates are put off instead and the answer carries the next one. The date of the
 * last report is held per consumer and decides both routes.
 */
import type { FastifyInstance } from 'fastify';

import { ApiError, notFound } from '../../errors';
import type { Consumer } from '../../state/consumers';
import { addDays, dateFromNow } from '../../state/dates';
import { isActive, isOverdue, type Order, owedOf } from '../../state/orders/ledger';
import { ordersOf } from '../../state/orders/orders';
import { billingAgreementsOf, purchaseAgreementsOf } from '../../state/paying/agreements';
import { cardPayment } from '../../state/paying/payWith';
import { removeCards, walletOf } from '../../state/paying/wallet';
import { perConsumer } from '../../state/perConsumer';
import { consumerOf } from '../../state/sessions';

const DAYS_FOR_NEW_CARDS = 14;

const lastReportOf = perConsumer(({ behaviour }) => ({
  date: behaviour === 'late-payment' ? dateFromNow(-90) : null,
}));

/**
 * No earlier report means yes. The dates are year-first text, so `<=` compares them by time: a
 * report 90 days ago blocks, one exactly 365 days ago does not.
 */
const mayReport = (consumer: Consumer) => {
  const { date } = lastReportOf(consumer);
  return date === null || date <= dateFromNow(-365);
};

/** Gives the date of the next payment. What is overdue stays so. */
const delayPayments = (orders: Order[]) => {
  const dates: string[] = [];
  for (const instalment of orders.flatMap(({ instalments }) => instalments)) {
    if (!instalment.dueDate || owedOf(instalment) === 0 || isOverdue(instalment)) continue;
    instalment.dueDate = addDays(instalment.dueDate, DAYS_FOR_NEW_CARDS);
    dates.push(instalment.dueDate);
  }
  // Such dates sort correctly as text. If instalments due on the 3rd and the 17th moved, the 17th
  // is returned, being the 3rd plus 14 days.
  return dates.toSorted().at(0) ?? dateFromNow(DAYS_FOR_NEW_CARDS);
};

const report = (consumer: Consumer, tokens: string[]) => {
  const wallet = walletOf(consumer);
  if (!mayReport(consumer))
    throw new ApiError(412, 'precondition_failed', 'Cards can be reported once a year');
  const isHeld = (token: string) => wallet.cards.some(card => card.token === token);
  // An empty list needs its own test, since `every` is true for it. One unknown token turns down
  // the whole report before anything has changed.
  if (tokens.length === 0 || !tokens.every(isHeld)) throw notFound('card');

  // Read first: they are seeded from the cards.
  const active = ordersOf(consumer).filter(isActive);
  const agreements = [...billingAgreementsOf(consumer), ...purchaseAgreementsOf(consumer)];
  // Set after the checks, so that a report that was turned down does not use up the year.
  lastReportOf(consumer).date = dateFromNow(0);
  removeCards(wallet, tokens);
  // Looked up after the removal, so that it cannot be one of the reported cards.
  const nextCard = wallet.cards.find(({ preferred }) => preferred);
  if (!nextCard) {
    // Noon is the same day in nearly every time zone.
    const dueDateOfAddCard = Date.parse(`${delayPayments(active)}T12:00:00Z`);
    return { status: 'SUCCESS', allCardsFlag: true, dueDateOfAddCard };
  }
  for (const charged of [...active, ...agreements.filter(({ status }) => status === 'ACTIVE')]) {
    if (tokens.includes(charged.payment?.token ?? '')) charged.payment = cardPayment(nextCard);
  }
  return { status: 'SUCCESS', allCardsFlag: false };
};

/** Lost and stolen cards. */
export const cardReports = async (server: FastifyInstance) => {
  server.get('/v1/consumers/cards/canceled/report', async request => {
    const consumer = consumerOf(request);
    const canCancel = mayReport(consumer);
    return { canCancel, creditCardList: canCancel ? walletOf(consumer).cards : [] };
  });

  server.post<{ Body: { sardoTokenList?: string[] } }>(
    '/v1/consumers/cards/canceled/confirm',
    async request => report(consumerOf(request), request.body.sardoTokenList ?? []),
  );
};
