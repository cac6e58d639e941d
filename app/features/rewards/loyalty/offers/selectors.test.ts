/*
 * Runs the offer selectors against whole states made by the app's root reducer, so the slices have
 * the shape that the selectors meet in use. Each test hands stateWith only the parts it is about
 * and mostly compares the ids that come back, in order. Locale and clock are fixed for the whole
 * file, because the coupon texts depend on the first and the dropping of ended coupons on the
 * second.
 */
import { setLocale } from '#/core/i18n/locale';
import type { AppAction } from '#/core/state/actions';
import type { RootState } from '#/core/state/types';
import type { PromoWalletCoupon } from '#/features/account/consumer/types';
import { rootReducer } from '#/shell/rootReducer';
import { aLoyaltyOffer, anAffiliateOffer, anAffiliateStore } from '#/test/loyaltyOffers';
import type { AffiliateOffersAnswer, LoyaltyOffer, LoyaltyState } from '../types';
import * as selectors from './selectors';

beforeAll(() => setLocale('en-US'));
// Date.now() stands still until a test moves it, so a coupon can be made to end at exactly the
// present moment.
beforeAll(() => jest.useFakeTimers({ now: new Date('2026-03-10T12:00:00Z') }));
afterAll(() => jest.useRealTimers());

interface Held {
  offers?: LoyaltyOffer[];
  affiliate?: Partial<AffiliateOffersAnswer>;
  coupons?: PromoWalletCoupon[];
  flags?: string[];
  isEnrolled?: boolean;
  claimable?: number;
  failed?: ('offers' | 'status' | 'nuvraAffiliateOffers')[];
}

/**
 * An undefined state makes the reducer answer with its initial one. The tests share this object,
 * so nothing may write to it.
 */
const start = rootReducer(undefined, {} as AppAction);

const stateWith = ({
  offers = [],
  affiliate,
  coupons = [],
  flags = [],
  isEnrolled = true,
  claimable = 0,
  failed = [],
}: Held): RootState => {
  // The slices that a test can change are copied one level deeper than the rest. The store with id
  // 12 is there by default, and the spread after it lets a test that gives only data keep that
  // store.
  const loyalty: LoyaltyState = {
    ...start.loyalty,
    status: { ...start.loyalty.status, isEnrolled },
    offers: { ...start.loyalty.offers, offers, availableOffersCurrentCycle: claimable },
    nuvraAffiliateOffers: {
      ...start.loyalty.nuvraAffiliateOffers,
      affiliateOffers: { data: [], included: [anAffiliateStore(12)], ...affiliate },
    },
  };
  // This writes into the copies made above. Were they the objects of the shared start state, a
  // failure set in one test would carry over to the next.
  failed.forEach(part => Object.assign(loyalty[part], { errorKey: 'defaultError' }));
  const records = Object.fromEntries(flags.map(flag => [flag, { enabled: true }]));
  const { consumer, featureFlags } = start;
  return {
    ...start,
    loyalty,
    consumer: { ...consumer, promoWallet: { ...consumer.promoWallet, coupons } },
    featureFlags: { ...featureFlags, flags: { ...featureFlags.flags, ...records } },
  };
};

const idsOf = (offers: readonly LoyaltyOffer[]) => offers.map(({ offerId }) => offerId);

/**
 * Ends one day after the faked clock. The end time is in seconds, hence the division, and no
 * merchant is named, so the coupon holds for every shop.
 */
const aCoupon = (fields: Partial<PromoWalletCoupon> = {}): PromoWalletCoupon => ({
  country: 'US',
  discount: { type: 'AMOUNT', discount: 10 },
  conditions: { minimumOrderAmount: 50, allowedChannels: ['ONLINE'] },
  endTime: Date.parse('2026-03-11T12:00:00Z') / 1000,
  ...fields,
});

/**
 * Shop id 0 together with no merchant ids marks an offer as valid at every shop.
 */
const atEveryShop = { merchantShopId: 0, merchantIds: [] };
const active = { status: 'ACTIVATED' } as const;

test("a shop's own offers come before those for every shop, and the active ones first", () => {
  // Offers 3, 1, 2 and 4 drop out: in store only, for shop 13, expired and redeemed. Of the rest,
  // 5 is active but comes last because it is not the shop's own, and 6 comes before 7 although it
  // is given after it.
  const state = stateWith({
    offers: [
      aLoyaltyOffer({ offerId: 5, ...active, ...atEveryShop }),
      aLoyaltyOffer({ offerId: 9 }),
      aLoyaltyOffer({ offerId: 7, ...active }),
      aLoyaltyOffer({ offerId: 6, ...active }),
      aLoyaltyOffer({ offerId: 3, ...active, channels: ['IN_STORE'] }),
      aLoyaltyOffer({ offerId: 1, ...active, merchantShopId: 13 }),
      aLoyaltyOffer({ offerId: 2, status: 'EXPIRED' }),
      aLoyaltyOffer({ offerId: 4, status: 'REDEEMED' }),
    ],
  });
  expect(idsOf(selectors.getInAppBrowserOffersByShopId(12)(state))).toEqual([6, 7, 9, 5]);
});

test('a coupon counts as an offer until it ends, unless cashback or the program gave it', () => {
  // In seconds, like the coupons' end times. A coupon that ends at this very moment already counts
  // as ended, since the selector asks for a strictly later end.
  const now = Date.now() / 1000;
  const state = stateWith({
    coupons: [
      aCoupon(),
      aCoupon({ endTime: now }),
      aCoupon({ nuvra: true }),
      aCoupon({ campaignGroups: ['CASHBACK'] }),
    ],
  });
  const getOffers = selectors.getAvailableAndActivatedOffersByShopId(12);
  const [coupon, ...others] = getOffers(state);
  expect(others).toEqual([]);
  expect(coupon).toMatchObject({
    description: '$10 off your online order of $50+',
    endDate: '2026-03-11T12:00:00.000Z',
    merchantName: 'Lumora',
    merchantShopId: 0,
    status: 'ACTIVATED',
  });
  // The spread makes a new state object, so the selector does run again. That the same list still
  // comes back shows that the coupons keep their reference while none has ended.
  expect(getOffers({ ...state })).toBe(getOffers(state));

  // Only the clock has moved, so a new state object is needed here too: for the same one the
  // memoised answer would come back.
  jest.setSystemTime(new Date('2026-03-12'));
  expect(getOffers({ ...state })).toEqual([]);
  jest.setSystemTime(new Date('2026-03-10T12:00:00Z'));
});

// With the flag off, a failed request for the offers empties the list. With it on, the failure of
// the codes' request decides instead, so offers still held in the state are shown. A failed status
// empties both.
test.each<[Held['failed'], number[], number[]]>([
  [[], [1], [1, 2]],
  [['offers'], [], [1, 2]],
  [['nuvraAffiliateOffers'], [1], []],
  [['status'], [], []],
])('after failures of %p a shop has the offers %p, and with codes %p', (failed, own, all) => {
  const held = {
    offers: [aLoyaltyOffer(active)],
    affiliate: { data: [anAffiliateOffer(2)] },
    failed,
  };
  const getOffers = selectors.getInAppBrowserOffersByShopId(12);
  expect(idsOf(getOffers(stateWith(held)))).toEqual(own);
  const state = stateWith({ ...held, flags: ['loyalty-affiliate-offers'] });
  expect(idsOf(getOffers(state))).toEqual(all);
});

test('an active offer of the shop is shown before the welcome offer, which goes before the rest', () => {
  // Offer 8 is for every shop, while the offer it competes with has the id 1 and belongs to shop
  // 12.
  const welcome = aLoyaltyOffer({ offerId: 8, isFreeToActivate: true, ...atEveryShop });
  const first = (...offers: LoyaltyOffer[]) =>
    selectors.getPrioritizedNuvraOffer(12)(stateWith({ offers }))?.offerId;
  expect(first(welcome, aLoyaltyOffer(active))).toBe(1);
  expect(first(welcome, aLoyaltyOffer())).toBe(8);
  expect(first(aLoyaltyOffer())).toBe(1);
  expect(first()).toBeUndefined();
});

test('a discount code takes its shop from the directory, and does without one', () => {
  // Store 99 is not in the directory, so the second code falls back to shop 0 and the service's
  // name. The first takes the banner as its image because its store has single-use payment, and
  // the address gains its protocol.
  const [known, unknown] = selectors.getNuvraShapedAffiliateOffers(
    stateWith({
      affiliate: {
        data: [anAffiliateOffer(1), anAffiliateOffer(2, { store_id: 99, expired: true })],
        included: [anAffiliateStore(12, { single_use_payment: true, banner_image_url: '//a/b' })],
      },
    }),
  );
  expect(known).toMatchObject({
    description: '5% off Hats',
    merchantIds: [112],
    merchantShopId: 12,
    merchantShopMainImageUrl: 'https://a/b',
    status: 'ACTIVATED',
    isSUP: true,
  });
  expect(unknown).toMatchObject({
    merchantIds: [],
    merchantName: 'Lumora',
    merchantShopId: 0,
    merchantShopUrl: '',
    status: 'EXPIRED',
    isSUP: false,
  });
});

test('an answer without discount codes may lack its stores too', () => {
  const state = stateWith({});
  const { nuvraAffiliateOffers } = state.loyalty;
  // Replaces the whole answer, since stateWith would put in an empty data list and a store.
  const shapedFrom = (affiliateOffers: AffiliateOffersAnswer) =>
    selectors.getNuvraShapedAffiliateOffers({
      ...state,
      loyalty: {
        ...state.loyalty,
        nuvraAffiliateOffers: { ...nuvraAffiliateOffers, affiliateOffers },
      },
    });
  expect(shapedFrom({})).toEqual([]);
  expect(shapedFrom({ data: [anAffiliateOffer(1)] })).toMatchObject([{ merchantShopId: 0 }]);
});

test('a discount code wins over an offer of the program with its id, once codes are on', () => {
  // The offer and the code both have the id 1, so only isAffiliateOffer tells which of them was
  // found.
  const held = { offers: [aLoyaltyOffer()], affiliate: { data: [anAffiliateOffer(1)] } };
  const isCode = (state: RootState) => selectors.getOfferById(1)(state)?.isAffiliateOffer;
  expect(isCode(stateWith(held))).toBe(false);
  expect(isCode(stateWith({ ...held, flags: ['loyalty-affiliate-offers'] }))).toBe(true);
  expect(selectors.getOfferById(7)(stateWith(held))).toBeUndefined();
});

describe("one merchant's offers", () => {
  const own = aLoyaltyOffer({ offerId: 1, ...active });
  const second = aLoyaltyOffer({ offerId: 2, ...active });
  const toClaim = aLoyaltyOffer({ offerId: 3 });
  const codes = (...ids: number[]) => ({ data: ids.map(id => anAffiliateOffer(id)) });

  // The numbers are the ids in each group, then those of the active offers left alone. For someone
  // not enrolled, offer 1 may not join code 11; the group would hold one offer and is dropped, so
  // both stand alone. Offer 3 is not active, so with nothing claimable it appears in neither list.
  test.each<[string, Held, number[][], number[]]>([
    ['a member combines one with a code', { offers: [own], affiliate: codes(11) }, [[1, 11]], []],
    [
      'who is no member combines codes alone',
      { offers: [own], affiliate: codes(11), isEnrolled: false },
      [],
      [1, 11],
    ],
    ['two codes combine', { affiliate: codes(11, 12) }, [[11, 12]], []],
    ['two of the program never do', { offers: [own, second] }, [], [1, 2]],
    ['one to claim takes no part', { offers: [toClaim], affiliate: codes(11) }, [], [11]],
    [
      'unless it can be claimed now',
      { offers: [toClaim], affiliate: codes(11), claimable: 1 },
      [[3, 11]],
      [],
    ],
  ])('%s', (_, held, groups, alone) => {
    const grouped = selectors.getGroupedStackableOffers(stateWith(held));
    expect(grouped.groupedStackableOffers.map(({ offers }) => idsOf(offers))).toEqual(groups);
    expect(idsOf(grouped.unstackableActiveOffers)).toEqual(alone);
  });
});

test('gift cards are those of the tiers reached, then tier by tier those ahead', () => {
  const card = (tierLevel: string) => ({
    id: tierLevel,
    link: '',
    merchantName: '',
    tierLevel,
    imageUrl: '',
    supplier: '',
  });
  const state = stateWith({});
  // Ids run from 1 to 4, so the current tier '2' is Gold: Mint and Gold are reached, Platinum and
  // Diamond lie ahead.
  const tiers = ['Mint', 'Gold', 'Platinum', 'Diamond'].map((tierName, index) => ({
    tierId: String(index + 1),
    tierName,
    eligiblePoints: index * 100,
    benefits: [],
  }));
  // Out of tier order on purpose: the cards within reach keep this order, Gold before Mint, while
  // those ahead are put in the order of the tiers.
  const giftCards = ['Diamond', 'Gold', 'Platinum', 'Mint'].map(card);
  state.loyalty = {
    ...state.loyalty,
    tiers,
    status: { ...state.loyalty.status, currentTier: '2' },
    giftCards: { ...state.loyalty.giftCards, giftCards },
  };
  const names = (cards: { tierLevel: string }[]) => cards.map(({ tierLevel }) => tierLevel);
  expect(names(selectors.getAvailableGiftCards(state).availableGiftCards)).toEqual([
    'Gold',
    'Mint',
  ]);
  expect(names(selectors.getNextTiersGiftCards(state).nextTiersGiftCards)).toEqual([
    'Platinum',
    'Diamond',
  ]);
});
