import type { Screen } from '../support/screenTable';

const store = { id: '1', name: 'Sunday Linen', isSingleUseCardStore: true };
const [teaser, text, terms] = ['15% off', '15% off all bedding', 'One use per customer.'];
const older = { consumer: 'jordan', phone: { flagSet: 'older' } } as const;
const ofFeed = {
  route: 'offerBottomSheetForFeed',
  params: { fromCategory: false, store: { ...store, offer: { teaser, text, terms } } },
};

export const screens: Screen[] = [
  {
    route: 'offerBottomSheet',
    consumer: 'jordan',
    params: { storeId: '20001', sharing: 'true' },
    see: ['FERN20', /Minimum purchase/, 'Shop now'],
  },
  {
    route: 'offerBottomSheet',
    consumer: 'nobody',
    phone: { guest: true },
    params: { storeId: '20001', sharing: 'true' },
    see: 'FERN20',
  },
  { ...ofFeed, consumer: 'jordan', see: [text, 'Shop now'] },
  {
    ...older,
    route: 'offerBottomSheet',
    params: { store: { ...store, offerTeaser: teaser, offerText: text, offerTerms: terms } },
    see: [text, terms],
  },
  { ...older, ...ofFeed, see: [text, terms] },
];
