import { CASHBACK_COUNTRIES } from '../flagSets/cashback';
import { stores } from '../shop/stores';
import { type Consumer, findByEmail } from '../state/consumers';
import { seededOrderId } from '../state/orders/seeds/kinds';
import { seededShipmentId, type ShipmentKind } from '../state/orders/shipments';
import { referralCodeOf } from '../state/rewards/promoCodes';
import { challengeLinks } from './challengeLinks';

const siteOf = ({ region }: Consumer) =>
  region === 'EUROPE' ? 'https://varnel.example' : 'https://lumora.example';

/** A web link of the consumer's brand, in their language. */
export const linkTo = (consumer: Consumer, path: string) =>
  `${siteOf(consumer)}/${consumer.preferredLocale}/${path}`;

export const linkToTicket = (consumer: Consumer, id: string) =>
  `${siteOf(consumer)}/hc/requests/${id}`;

export const linkToShipment = (consumer: Consumer, kind: ShipmentKind) =>
  `${siteOf(consumer)}/shipment-tracking-details/${seededShipmentId(consumer, kind)}`;

/** Of somebody else, who has an account too. */
const friendsCode = ({ email }: Consumer) =>
  referralCodeOf(
    findByEmail(email === 'jordan@mail.test' ? 'ontime@mail.test' : 'jordan@mail.test')!,
  );

/** The links that the page around the phone offers, one a line. Each opens a screen. */
export const linksFor = (consumer: Consumer): Record<string, string> => ({
  Inbox: linkTo(consumer, 'inbox'),
  'An order': linkTo(consumer, `order/${seededOrderId(consumer, 'plain')}`),
  'A monthly plan': linkTo(consumer, `order/${seededOrderId(consumer, 'monthlyPlan')}`),
  'A pre-order': linkTo(consumer, `purchase-agreement/${consumer.number}51`),
  'Account tab': `${siteOf(consumer)}/my-lumora`,
  'Communication settings': linkTo(consumer, 'marketing-channel'),
  'Profile details': linkTo(consumer, 'account'),
  'Delivery addresses': linkTo(consumer, 'inbox?screenName=updateDeliveryAddress'),
  Packages: `${siteOf(consumer)}/shipment-tracking`,
  'A package': linkToShipment(consumer, 'inTransit'),
  'Payment methods': linkTo(consumer, 'payment-methods'),
  'A shared offer': linkTo(
    consumer,
    'affiliate-offer-bottom-sheet?storeId=20001&isSUP=false&sharing=true',
  ),
  'A content page': linkTo(consumer, 'builderPage/summer-week'),
  'A content page with broken blocks': linkTo(consumer, 'builderPage/odd-blocks'),
  'A content page of the web site': linkTo(consumer, 'builderPage/gift-guide'),
  'A content page for another country': `${siteOf(consumer)}/${consumer.preferredLocale === 'en-NZ' ? 'en-AU' : 'en-NZ'}/builderPage/summer-week`,
  'Pay day offer': linkTo(consumer, 'align-pay-day-drawer'),
  'A category': linkTo(consumer, 'categories/women'),
  'A collection': linkTo(consumer, 'collections/summer-edit'),
  'A group of collections': linkTo(consumer, 'collections-list/picked-for-you'),
  Favourites: linkTo(consumer, 'favorites'),
  "A favourite store's offer": linkTo(
    consumer,
    `favorites/stores/offers/${stores.find(({ offer }) => offer)?.id}`,
  ),
  'A shared storefront': linkTo(consumer, 'storefronts/20007?sharing=true&isSUP=false'),
  'Stores nearby, on a map': linkTo(consumer, 'stores/0/locations'),
  "One store's shops, on a map": linkTo(consumer, 'stores/20001/locations'),
  'Card tab': linkTo(consumer, 'card'),
  'A store with shops': linkTo(consumer, 'lumora-card-in-store/20058'),
  'A salon': linkTo(consumer, 'lumora-card-in-store/20015'),
  'Available to spend': linkTo(consumer, 'inbox?screenName=availableToSpendModal'),
  "The card's PIN": linkTo(consumer, 'card/set-pin'),
  'Remove an old card': linkTo(consumer, 'remove-card'),
  Promotions: linkTo(consumer, 'promo-wallet'),
  "A friend's promo code": linkTo(consumer, `promo-wallet?code=${friendsCode(consumer)}`),
  'A promo code to enter': linkTo(consumer, 'redeem-coupon?code=GLOW5'),
  'Invite a friend': linkTo(consumer, 'refer'),
  'Help centre': `${siteOf(consumer)}/hc/${consumer.preferredLocale}`,
  'A help article': `${siteOf(consumer)}/hc/${consumer.preferredLocale}/articles/4407266467993`,
  'Carbon offsetting': linkTo(consumer, 'carbon-offset'),
  'A shared rewards offer': linkTo(
    consumer,
    'loyalty-offer-bottom-sheet?sharedOfferId=9003&isAlreadyActive=true',
  ),
  "The rewards' benefits": linkTo(consumer, 'loyalty?scrollTo=benefits'),
  'Rewards offers to claim': linkTo(consumer, 'loyalty-available-offers'),
  'Claimed rewards offers': linkTo(consumer, 'loyalty-active-offers'),
  'Gift cards': linkTo(consumer, 'loyalty-gift-cards'),
  ...challengeLinks(consumer.countryCode, path => linkTo(consumer, path)),
  ...(['US', 'AU'].includes(consumer.countryCode) && {
    'Join the membership': linkTo(consumer, 'membership-signup'),
    'Manage the membership': linkTo(consumer, 'membership-management'),
  }),
  ...(CASHBACK_COUNTRIES.includes(consumer.countryCode) && {
    'Earnings from in-store offers': linkTo(consumer, 'in-store-offers-wallet'),
  }),
  ...(consumer.countryCode === 'US' && {
    'Identity check for the card': linkTo(
      consumer,
      'inbox?screenName=idvConfirmInfo&idvContext=IN-STORE&isLoadingAction=idv/CHECK_IDV_REQUEST',
    ),
  }),
});
