import { pictureOf } from '../links';
import { offersFor } from '../records/inboxMessages';
import type { Consumer } from '../state/consumers';
import { linkTo } from './links';
import type { Message } from './messages';

const FINE_PRINT: Partial<Record<string, string>> = {
  en: 'Until Sunday, in the shops that take part.',
  fr: 'Jusqu’à dimanche, dans les magasins participants.',
  it: 'Fino a domenica, nei negozi che aderiscono.',
  es: 'Hasta el domingo, en las tiendas que participan.',
};

/** Messages of the marketing service: two that it leaves to the app, and one that it shows by itself. */
export const marketingMessagesFor = (consumer: Consumer, host: string): Record<string, Message> => {
  const { title: headline, content: text, button } = offersFor(consumer);
  const url = linkTo(consumer, 'collections/summer-edit');
  const toMessage = (payload: object) => ({ type: 'MARKETING_MESSAGE', payload });
  return {
    'Marketing, in a sheet of the app': toMessage({
      customPayload: {
        customDisplay: true,
        headline,
        bodyContent: `<p>${text}</p>`,
        ctaTitle: button,
        ctaLink: url,
        heroImage: pictureOf('home', 'wide', host),
        finePrint: `<p>${FINE_PRINT[consumer.preferredLocale.slice(0, 2)]}</p>`,
      },
    }),
    'Marketing, a link alone': toMessage({ customPayload: { customDisplay: true, deepLink: url } }),
    'Marketing, shown by its service': toMessage({ title: headline, text, button, url }),
  };
};
