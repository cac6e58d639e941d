import type { Phone } from '../support/phone';
import { openRoute } from '../support/routes';
import type { Screen } from '../support/screenTable';

const french = { country: 'FR', small: true } as const;

const cards = { route: 'loyaltyGiftCards' };
const benefit = { route: 'loyaltyBenefitDetail' };

/** The rewards tab loads the offers. */
const openShopOffers = async (phone: Phone) => {
  await openRoute(phone, 'tabRoot/loyalty');
  await phone.settle();
  await openRoute(phone, 'loyaltyInAppBrowserBottomSheetV2', { shopId: 20001 });
};

const openShopOffer = async (phone: Phone) => {
  await openShopOffers(phone);
  await phone.page.getByRole('button', { name: /FERN20/ }).click();
};

export const screens: Screen[] = [
  { ...cards, consumer: 'ontime', see: ["You've unlocked 10 gift cards with Gold", 'View all'] },
  { ...cards, consumer: 'jordan', phone: { flagSet: 'older' }, see: 'Exclusive gift cards' },
  {
    ...cards,
    consumer: 'jordan',
    failing: /GET .*\/gift_cards/,
    see: ['Something went wrong. Please try again.', 'Try again'],
  },
  { ...cards, consumer: 'camille', phone: french, see: /cartes cadeaux Gold/ },
  {
    ...benefit,
    consumer: 'many',
    params: { benefitTitle: 'paynothingupfront' },
    see: ['Pay nothing up front', 'Pay nothing up front:'],
  },
  {
    ...benefit,
    consumer: 'jordan',
    params: { benefitTitle: 'anotherdaytopay' },
    see: ['Another day to pay', 'See your orders'],
  },
  {
    route: 'loyaltyInAppBrowserBottomSheetV2',
    consumer: 'jordan',
    via: openShopOffers,
    see: ['2 offers', 'You can stack 2 Fern & Thread offers', 'Copy'],
  },
  {
    route: 'loyaltyInAppBrowserOfferBottomSheetV2',
    consumer: 'jordan',
    via: openShopOffer,
    see: ['Copy the discount code to use at checkout', 'FERN20'],
  },
];
