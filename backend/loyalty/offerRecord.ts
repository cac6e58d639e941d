import { giftLogoOf, logoOf, pictureOf, storePageOf } from '../links';
import { linkTo } from '../phonePage/links';
import { inLanguage, type Wording } from '../shop/wording';
import type { Consumer } from '../state/consumers';
import { DAYS_TO_REDEEM, type LoyaltyOffer } from '../state/rewards/loyalty';

const TERMS: Wording = [
  'Once, for one order.',
  'Une fois, pour une commande.',
  'Una volta, per un ordine.',
  'Una vez, en un pedido.',
];

const discount = (percent: number): Wording => [
  `${percent}% off`,
  `-${percent} %`,
  `-${percent}%`,
  `-${percent} %`,
];

const anyShop: Wording = [
  'your next purchase, in any shop',
  'sur votre prochain achat, partout',
  'sul prossimo acquisto, in ogni negozio',
  'en tu próxima compra, en cualquier tienda',
];

const oneShop = (name: string): Wording => [
  `your next order at ${name}`,
  `sur votre prochaine commande chez ${name}`,
  `sul prossimo ordine da ${name}`,
  `en tu próximo pedido en ${name}`,
];

const shopFields = ({ store }: LoyaltyOffer, consumer: Consumer, host: string) =>
  store
    ? {
        channels: [
          ...(store.inStoreOnly ? [] : ['ONLINE']),
          ...(store.hasLocations ? ['IN_STORE'] : []),
        ],
        merchantIds: [store.merchantId],
        merchantName: store.name,
        merchantShopId: store.id,
        merchantShopLogoUrl: logoOf(store, host),
        merchantShopMainImageUrl: pictureOf(store.id, 'wide', host),
        // Their web site has nothing to buy.
        merchantShopUrl: store.inStoreOnly
          ? linkTo(consumer, `lumora-card-in-store/${store.id}`)
          : storePageOf(store, host, consumer.preferredLocale),
      }
    : {
        channels: ['ONLINE', 'IN_STORE'],
        merchantIds: [],
        merchantName: consumer.region === 'EUROPE' ? 'Varnel' : 'Lumora',
        merchantShopId: 0,
        merchantShopLogoUrl: giftLogoOf(host),
        merchantShopMainImageUrl: pictureOf('gifts', 'wide', host),
        merchantShopUrl: linkTo(consumer, ''),
      };

export const offerRecord = (offer: LoyaltyOffer, consumer: Consumer, host: string) => {
  const { store, percent, ...own } = offer;
  const say = (wording: Wording) => inLanguage(wording, consumer.preferredLocale);
  const title = say(discount(percent));
  const text = say(store ? oneShop(store.name) : anyShop);
  return {
    ...own,
    ...shopFields(offer, consumer, host),
    daysToRedeemAfterActivation: DAYS_TO_REDEEM,
    description: `${title} ${text}`,
    headlineShortTitle: title,
    headlineTitle: title,
    headlineText: text,
    locations: '',
    termsAndConditions: say(TERMS),
  };
};
