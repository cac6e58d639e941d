import type { Consumer } from '../state/consumers';
import { seededOrderId } from '../state/orderSeeds/kinds';

const siteOf = ({ region }: Consumer) =>
  region === 'EUROPE' ? 'https://varnel.example' : 'https://lumora.example';

/** A web link of the consumer's brand, in their language. */
export const linkTo = (consumer: Consumer, path: string) =>
  `${siteOf(consumer)}/${consumer.preferredLocale}/${path}`;

/** The links that the page around the phone offers, one a line. Each opens a screen. */
export const linksFor = (consumer: Consumer): Record<string, string> => ({
  Inbox: linkTo(consumer, 'inbox'),
  'An order': linkTo(consumer, `order/${seededOrderId(consumer, 'plain')}`),
  'A monthly plan': linkTo(consumer, `order/${seededOrderId(consumer, 'monthlyPlan')}`),
  'Account tab': `${siteOf(consumer)}/my-lumora`,
  'Pay day offer': linkTo(consumer, 'align-pay-day-drawer'),
  'Carbon offsetting': linkTo(consumer, 'carbon-offset'),
});
