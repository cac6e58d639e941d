/*
 * Rows for cashback: the wallet, the offers, and opting in and out. Most are seen by till, and a
 * few by till-au on an Australian phone, where the wording differs. Offer lists and locations are
 * reached by tapping through the app, the other screens by route.
 */
import { openCardTab } from '../support/cardTab';
import { openRoute } from '../support/routes';
import type { Screen } from '../support/screenTable';

const till = { consumer: 'till' };

/**
 * Both countries open the same offer, and the wording tells them apart: 'In-store offer (single
 * use only)' for till, 'In-store offer only (single use only)' for till-au.
 */
const OFFER = { offerId: 'offer-20001', merchantId: 'merchant-100001' };

/**
 * The pattern under failing takes in 'card-linked-offers/' followed by anything but 'opt-in', so
 * 'card-linked-offers/opt-in' stays out of it. The wallet must still show its two headings in that
 * row.
 */
export const screens: Screen[] = [
  {
    ...till,
    route: 'cashbackWallet',
    see: ['$25.40', 'Reach $50.00', 'Redeem', 'Fern & Thread'],
  },
  {
    ...till,
    route: 'cashbackWallet',
    failing: /card-linked-offers\/(?!opt-in)/,
    see: ['Earnings balance', 'Lifetime earnings'],
  },
  { ...till, route: 'cashbackRedeemBottomSheet', see: 'Get $20 off in-store or online' },
  {
    ...till,
    route: 'cashbackOffersListScreen',
    // The list is opened from the card tab through the button that starts with 'Your Lumora
    // in-store offers'.
    via: async phone => {
      await openCardTab(phone);
      await phone.page.getByRole('button', { name: /^Your Lumora in-store offers/ }).click();
    },
    see: 'North Loom',
  },
  {
    ...till,
    route: 'cashbackOfferDetailScreen',
    params: OFFER,
    see: ['20% back at Fern & Thread', 'In-store offer (single use only)', 'Activate offer'],
  },
  {
    consumer: 'till-au',
    phone: { country: 'AU' },
    route: 'cashbackOfferDetailScreen',
    params: OFFER,
    see: ['In-store offer only (single use only)', 'Fern & Thread terms and conditions'],
  },
  {
    ...till,
    route: 'cashbackLocationsBottomSheet',
    via: async phone => {
      await openRoute(phone, 'cashbackWallet');
      await phone.settle();
      const offers = phone.page.getByTestId('offerCard').filter({ hasText: 'Fern & Thread' });
      // The tab below may hold it too.
      await offers.filter({ visible: true }).last().click();
      // Without exact, text matches by substring and in either case, so 'Fern & Thread Locations'
      // would be found as well as the plain 'locations' link.
      await phone.page.getByText('locations', { exact: true }).click();
    },
    see: ['Fern & Thread Locations', /mi away$/],
  },
  { ...till, route: 'cashbackHowItWorks', see: ['How do I redeem my earnings?', 'Help Center'] },
  { ...till, route: 'cashbackOptInModal', see: ['See offers', /terms and conditions/] },
  {
    consumer: 'till-au',
    phone: { country: 'AU' },
    route: 'cashbackOptInModal',
    see: ['See offers', 'Terms and conditions'],
  },
  { ...till, route: 'inStoreSettingsScreen', see: ['Opt-out', /currently receiving/] },
  { ...till, route: 'cashbackOptOutBottomSheet', see: 'Keep Lumora in-store offers' },
  { ...till, route: 'cashbackOptOutConfirmed', see: ['You’ve opted out', 'Continue'] },
];
