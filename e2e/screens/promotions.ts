import { openRoute } from '../support/routes';
import type { Screen } from '../support/screenTable';

const COUPONS = /GET .*\/promotion\/coupons/;
const REFERRAL_CODE = /GET .*\/promo\/referral\/code/;

const phone = { country: 'FR' } as const;

export const screens: Screen[] = [
  {
    route: 'promoWallet',
    consumer: 'many',
    see: [
      /^\$5 off your in-store order/,
      /15% off your online Fern & Thread/,
      /^Use by .*11:59pm P/,
    ],
  },
  {
    route: 'promoWallet',
    consumer: 'ontime',
    see: "You don't have any active promotions right now",
  },
  { route: 'promoWallet', consumer: 'jordan', failing: COUPONS, see: 'Try again' },
  {
    route: 'promoWallet',
    consumer: 'camille',
    phone: { ...phone, small: true },
    see: [/réduction sur votre commande/, /23:59 \(CES?T\)/],
  },
  {
    route: 'promoWalletTermsBottomSheet',
    consumer: 'many',
    via: async visit => {
      await openRoute(visit, 'promoWallet');
      await visit.page.getByRole('button', { name: 'Terms apply.' }).first().click();
    },
    see: [/^\$5 off your in-store order/, /See promotions email/],
  },
  { route: 'addPromotion', consumer: 'many', see: ['Enter promo code', 'Submit'] },
  { route: 'referral', consumer: 'many', see: ['MORGAN127', 'Share', /RI, VT, ND/] },
  {
    route: 'referral',
    consumer: 'jordan',
    failing: REFERRAL_CODE,
    see: ['Something went wrong.', 'Try again'],
  },
  { route: 'referral', consumer: 'camille', phone: { ...phone, small: true }, see: 'Partager' },
  { route: 'referralTandC', consumer: 'many', see: 'Referral T&Cs' },
];
