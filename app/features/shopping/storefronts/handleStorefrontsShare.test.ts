/*
 * Checks sharing from the making of the link to the logged events, with the link service and the
 * share sheet replaced by mocks. Each row sets the error code that making the link fails with, if
 * any, whether the sheet reports success, and the link expected in the end.
 */
import { attribution } from '#/platform/measuring/attribution';
import * as share from '#/platform/system/share';
import { startApp } from '#/test/startApp';
import { aStore, eventsNamed } from '#/test/storeCards';
import { handleStorefrontsShare } from './handleStorefrontsShare';

/**
 * The space and the ampersand show how the alias is made: spaces go first, giving 'BigShop&Co',
 * then encoding gives 'BigShop%26Co'.
 */
const store = aStore({ name: 'Big Shop & Co', isSingleUseCardStore: true });

afterEach(() => jest.restoreAllMocks());

test.each([
  ['a new link', undefined, true, 'https://short.test/a'],
  ['a sheet that is closed', undefined, false, 'https://short.test/a'],
  ['a taken alias', 'DuplicateResourceError', true, 'https://links.lumora.example/BigShop%26Co'],
  ['no link', 'NetworkError', false, undefined],
])('sharing with %s', async (_, code, success, url) => {
  await startApp('jordan');
  const create = jest
    .spyOn(attribution, 'createShortUrl')
    .mockImplementation(() => (code ? Promise.reject({ code }) : Promise.resolve(url!)));
  const sheet = jest.spyOn(share, 'openShareSheet').mockResolvedValue({ success });

  await handleStorefrontsShare(store, {});

  expect(create.mock.calls[0][0]).toMatchObject({
    canonicalUrl: expect.stringMatching(/\/en-US\/storefronts\/20002\?sharing=true&isSUP=true$/),
    desktopUrl: expect.stringMatching(/\/en-US\/shop\/big%20shop%20%26%20co$/),
  });
  // Without a link the sheet must not open at all.
  expect(sheet.mock.calls.map(([content]) => content.url)).toEqual(url ? [url] : []);
  const clicks = eventsNamed('ShopDirectory - Storefront Page - Share Button Click');
  // The press is logged in each case, with an undefined link when none could be made.
  expect(clicks.map(({ shareUrl }) => shareUrl)).toEqual([url]);
  expect(eventsNamed('ShopDirectory - Storefront Page - Successful Share')).toHaveLength(+success);
});
