import { act, screen } from '@testing-library/react-native';

import { NavigationService } from '#/core/navigation/NavigationService';
import { getToasts } from '#/core/sharedComponents/toast/selectors';
import { openDeepLink } from '#/features/service/links/openDeepLink';
import { emitWorldEvent } from '#/platform/device/world.web';
import { attribution } from '#/platform/measuring/attribution';
import * as share from '#/platform/system/share.web';
import { startApp } from '#/test/startApp';
import { eventsNamed } from '#/test/storeCards';
import { getOffers } from '../actions';
import { getOfferById } from '../offers/selectors';
import { OffersBottomSheetTooltip } from '../offerSheets/OffersBottomSheetTooltip';
import { getAffiliateOfferShareLink, getShareLink } from './offerLinks';
import { useDealSharingScreenshotListener } from './useDealSharingScreenshotListener';

const AVAILABLE = 9003;
const ACTIVATED = 9007;

afterEach(() => jest.restoreAllMocks());

const start = async (offerId: number) => {
  const app = await startApp('jordan');
  await app.send(getOffers(true, 'shopTab'));
  const offer = getOfferById(offerId)(app.getState())!;
  const open = jest
    .spyOn(share, 'openShareSheet')
    .mockResolvedValue({ success: true, channel: 'mail' });
  const Sheet = () => {
    useDealSharingScreenshotListener(offer);
    return null;
  };
  await app.show(<Sheet />);
  act(() => emitWorldEvent('screenshot', undefined));
  await app.settle();
  const [toast] = getToasts(app.getState());
  return { app, open, toast };
};

test.each([
  [AVAILABLE, false],
  [ACTIVATED, true],
])(
  'after a screenshot offer %d can be shared, and its link opens it',
  async (offerId, isAlreadyActive) => {
    const { app, open, toast } = await start(offerId);
    jest.spyOn(attribution, 'createShortUrl').mockRejectedValue(new Error('Down'));
    toast.onCtaPress?.();
    await app.settle();
    expect(eventsNamed('Loyalty - Offer share sheet - Successfully shared')).toEqual([
      { sharedChannel: 'mail', offerId, fromScreenshot: true, context: 'Individual offer' },
    ]);

    openDeepLink(open.mock.calls[0][0].url!);
    expect(app.navigator.screens).toEqual(['loyalty', 'loyaltyOfferBottomSheet']);
    expect(app.navigator.params()).toMatchObject({ offerId, isAlreadyActive });
  },
);

test.each([
  ['NZ', 'Active offers leaf page', /^https:\/\/lumora-anz\..*\/nuvraActiveOffers$/],
  ['FR', 'Available offers leaf page', /^https:\/\/varnel\..*\/nuvraAvailableOffers$/],
] as const)('in %s the page "%s" is shared by a link of the brand', (country, page, link) => {
  expect(getShareLink(page, country)).toMatch(link);
  expect(getShareLink(page, 'CA')).toBeUndefined();
});

test("the loyalty offers are shared under the country's brand, and not in Canada", () => {
  expect(getAffiliateOfferShareLink('FR')).toMatch(/^https:\/\/varnel\..*\/nuvraAvailableOffers$/);
  expect(getAffiliateOfferShareLink('CA')).toBeUndefined();
});

test.each([
  ['an offer’s own sheet', false],
  ['a shop that lies under another screen', true],
])('the tip at the share button, in %s', async (_place, isInShop) => {
  const app = await startApp('jordan');
  if (isInShop) NavigationService.navigate('inAppBrowser', { url: 'https://www.shop.example/' });
  NavigationService.navigate('inboxNotifications');
  await app.show(<OffersBottomSheetTooltip />);
  await app.send(getOffers(true));
  expect(Boolean(screen.queryByText(/share this deal/))).toBe(!isInShop);
});
