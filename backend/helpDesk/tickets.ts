import type { Comment } from '#/platform/services/helpDeskScreens/types';
import type { Consumer } from '../state/consumers';
import { ordersOf } from '../state/orders/orders';
import { perConsumer } from '../state/perConsumer';
import { textsOf } from './articles';
import type { HelpTexts } from './catalogue';

export interface StoredTicket {
  id: string;
  status: keyof HelpTexts['statuses'];
  comments: Comment[];
}

const DAY = 86_400;

export const secondsNow = () => Math.floor(Date.now() / 1000);

export const ticketIdOfReturn = (orderId: number) => orderId + 500_000;

/** One with an answer that is still to be read. */
export const answeredTicketIdOf = ({ number }: Consumer) => String(70_000 + number * 100 + 2);

const conversation = (
  { preferredLocale }: Consumer,
  topic: keyof HelpTexts['conversations'],
  agent: string,
  askedDaysAgo: number,
  wait = DAY,
): Comment[] => {
  const [question, answer] = textsOf(preferredLocale).conversations[topic];
  const time = secondsNow() - askedDaysAgo * DAY;
  return [
    { text: question, time },
    { text: answer, agent, time: time + wait },
  ];
};

const heldTicketsOf = perConsumer((consumer): StoredTicket[] =>
  consumer.hasHistory
    ? [
        {
          id: String(70_000 + consumer.number * 100 + 1),
          status: 'solved',
          comments: [
            ...conversation(consumer, 'mobile', 'Noor', 401),
            { text: textsOf(consumer.preferredLocale).thanks, time: secondsNow() - 399 * DAY },
          ],
        },
        {
          id: answeredTicketIdOf(consumer),
          status: 'open',
          comments: conversation(consumer, 'refund', 'Sam', 2),
        },
      ]
    : [],
);

/** With one for each order that is being returned. */
export const ticketsOf = (consumer: Consumer) => {
  const tickets = heldTicketsOf(consumer);
  for (const order of ordersOf(consumer).filter(({ isReturning }) => isReturning)) {
    const id = String(ticketIdOfReturn(order.id));
    if (tickets.some(ticket => ticket.id === id)) continue;
    tickets.push({ id, status: 'open', comments: conversation(consumer, 'return', 'Alex', 0, 0) });
  }
  return tickets;
};

let lastId = 900_000_000;

export const createTicket = (text: string): StoredTicket => ({
  id: String(++lastId),
  status: 'new',
  comments: [{ text, time: secondsNow() }],
});
