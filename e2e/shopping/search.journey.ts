/*
 * Takes the search from its first suggestions to results, filters, stores and failures, and checks
 * what is remembered and for whom. Results are judged by the count they show, and paging by the
 * number of requests sent, so both are read only when the phone has settled or a text has
 * appeared. Some search words, such as "fail" and "last chance", bring about a failure. The last
 * journey keeps two searches alive at once, in the shop and in In-Store, and so picks its elements
 * by visibility.
 */
import assert from 'node:assert/strict';

import { press } from '../support/favorites';
import { closeBrowser, waitForPage } from '../support/inAppBrowser';
import { journey } from '../support/journey';
import { logIn } from '../support/logIn';
import type { Phone } from '../support/phone';
import { openRoute, waitForRoute } from '../support/routes';
import { openSearch, scrollToEnd } from '../support/shop';

const SEARCH_ERROR = 'Sorry, we had trouble with that search. Please try again';

const resultsOf = ({ page }: Phone) => page.getByTestId('product-results');
/**
 * Preflight requests go to the same path and would raise the count, so OPTIONS is left out. The
 * ending is compared with the whole path, so a call with a query after it wouldn't count.
 */
const callsOf = ({ requests }: Phone, end: string) =>
  requests.filter(({ method, path }) => method !== 'OPTIONS' && path.endsWith(end)).length;

/**
 * Reads the leading number, so "48 results" gives 48 and "1 result" gives 1. With no such line on
 * the screen it waits and then fails, instead of giving zero.
 */
const shownCount = async (phone: Phone) => {
  await phone.settle();
  return Number.parseInt(
    await resultsOf(phone)
      .getByText(/^\d+ results?$/)
      .innerText(),
    10,
  );
};

/**
 * Waits until the sheet is gone, so that the next press lands on the results and not on the sheet.
 */
const closeFilters = async ({ page }: Phone) => {
  await page.getByTestId('applyProductFilters').click();
  await page.getByTestId('applyProductFilters').waitFor({ state: 'detached' });
};

journey('typing suggests, and what was searched and seen is kept for its consumer', async world => {
  const phone = await world.openPhone({}, { signedInAs: 'jordan@mail.test' });
  const { page } = phone;
  await openSearch(phone);
  await phone.see('No recent searches');
  await phone.see('Trending Searches');

  // The field has the keyboard without a second tap.
  await page.keyboard.type('slip dre');
  const suggestions = page.getByTestId('suggestion-container');
  await page.getByTestId('sponsoredSuggestion').getByText('Sponsored').waitFor();
  await suggestions
    .getByRole('button', { name: /, Sponsored$/ })
    .first()
    .waitFor();
  await suggestions.getByText('Ad', { exact: true }).first().waitFor();
  await suggestions.getByRole('button', { name: 'Maya Sol', exact: true }).click();
  await waitForPage(phone, 'Maya Sol');
  await closeBrowser(phone);
  // Closing the browser leads back to the suggestions for the text typed before, so nothing is
  // typed again.
  await press(phone, 'slip dress');
  await waitForRoute(phone, 'productSearchResults');

  await resultsOf(phone)
    .getByRole('checkbox', { name: 'Favorite', checked: false })
    .first()
    .click();
  await page.getByText('Add to list').click();
  await waitForRoute(phone, 'addFavoriteToWishlistBottomSheet');
  await phone.escape();
  await waitForRoute(phone, 'productSearchResults');

  await page.getByTestId('clearSearchButton').click();
  await phone.see('Recently Viewed');
  await page.getByRole('button', { name: 'slip dress', exact: true }).waitFor();
  await phone.picture('search-start');

  await openRoute(phone, 'profile');
  await press(phone, 'Log out');
  await logIn(phone, 'margot@mail.test');
  // The same phone now has another consumer, so neither the text in the field nor the history may
  // be carried over.
  assert.equal(await (await openSearch(phone)).inputValue(), '');
  await phone.see('No recent searches');
  // An absence can be seen too early. Settling gives a history that loads late the time to show up
  // before the count.
  await phone.settle();
  assert.equal(await page.getByText(/^(Recently Viewed|slip dress)$/).count(), 0);
});

journey(
  'results page to their end, are narrowed, and tell of no match or a failure',
  async world => {
    const phone = await world.openPhone({ country: 'GB' }, { signedInAs: 'emma@mail.test' });
    const { page } = phone;
    const field = await openSearch(phone);
    await press(phone, 'dress');
    await page.getByTestId('seeAllProducts').click();
    const all = await shownCount(phone);
    await scrollToEnd(phone, 'product-results');
    // A page holds 24 products: 50 results take 3 calls, and 48 take just 2, with no extra call
    // for an empty page.
    assert.equal(callsOf(phone, 'product/search'), Math.ceil(all / 24));

    await page.getByTestId('searchFiltersButton').click();
    await press(phone, 'Brands');
    await page.getByRole('checkbox', { name: 'Fern & Thread' }).click();
    await closeFilters(phone);
    const ofBrand = await shownCount(phone);
    assert.ok(ofBrand < all);

    await page.getByTestId('searchFiltersButton').click();
    // Hovering brings the slider into view first; a box measured before that would give the mouse
    // the wrong place.
    await page.getByTestId('priceSlider').hover();
    const track = (await page.getByTestId('priceSlider').boundingBox())!;
    const middle = track.y + track.height / 2;
    // Takes hold of the upper handle 2 pixels inside the right end and drags it to 55% of the
    // track. For a track that starts at 20 and is 300 wide, that is from 318 to 185. The steps in
    // between give the slider moves to follow.
    await page.mouse.move(track.x + track.width - 2, middle);
    await page.mouse.down();
    await page.mouse.move(track.x + 0.55 * track.width, middle, { steps: 5 });
    await page.mouse.up();
    const title = await page.getByTestId('priceFilterTitle').innerText();
    // The limit is read from the title, not worked out from the mouse, so it is the price the
    // slider really settled on.
    const highest = Number(/to £(\d+)/.exec(title)![1]);
    await closeFilters(phone);
    assert.ok((await shownCount(phone)) < ofBrand);
    // Checks the cards themselves, as a smaller count alone wouldn't show that both filters hold
    // together.
    for (const card of await resultsOf(phone).getByTestId('productCard').allInnerTexts()) {
      assert.match(card, /Fern & Thread/);
      assert.ok(Number(/£([\d.]+)/.exec(card)![1]) <= highest, card);
    }

    // The filters outlive the new text, so kettles are hidden until the filters are cleared.
    await field.fill('kettle');
    await phone.see('No matches found');
    await press(phone, 'Clear filters');
    await resultsOf(phone)
      .getByText(/kettle/i)
      .first()
      .waitFor();

    await field.fill('fail');
    await resultsOf(phone).getByText(SEARCH_ERROR).waitFor();
    // The message has to stand near the top of the screen, where it is seen without scrolling.
    assert.ok((await resultsOf(phone).getByText(SEARCH_ERROR).boundingBox())!.y < 250);

    await field.fill('last chance');
    // The kettles must be gone first, or the count read next could still be theirs.
    await resultsOf(phone)
      .getByText(/kettle/i)
      .first()
      .waitFor({ state: 'detached' });
    await shownCount(phone);
    const before = callsOf(phone, 'product/search');
    await scrollToEnd(phone, 'product-results');
    await resultsOf(phone).getByText(SEARCH_ERROR).waitFor();
    // The failed next page may be asked for once; a list that stays at its end must not go on
    // asking.
    assert.equal(callsOf(phone, 'product/search'), before + 1);

    await page.getByTestId('searchBackButton').click();
    await field.fill('gifts');
    await press(phone, /^Stores 2\d/);
    await page.getByTestId('store-results').waitFor();
    await scrollToEnd(phone, 'store-results');
    // The count starts with a 2 on the tab and is in the forties after scrolling, which shows that
    // further stores were loaded.
    await page
      .getByTestId('store-results')
      .getByText(/^4\d results$/)
      .waitFor();

    await page.getByTestId('searchBackButton').click();
    await field.fill('fail all');
    await page.getByTestId('suggestion-container').waitFor({ state: 'detached' });
    await phone.see(SEARCH_ERROR);
  },
);

journey('the shop keeps its search while In-Store has another', async world => {
  const phone = await world.openPhone({}, { signedInAs: 'till@mail.test' });
  const { page } = phone;
  await openSearch(phone);
  await press(phone, 'dress');
  await page.getByTestId('seeAllProducts').click();
  await page.getByTestId('searchFiltersButton').click();
  await press(phone, 'Brands');
  await page.getByRole('checkbox', { name: 'Fern & Thread' }).click();
  await closeFilters(phone);
  const ofBrand = await shownCount(phone);

  await page.getByTestId('walletTab').click();
  await page.getByTestId('inStoreSearchBar').click();
  await phone.see('Search History');
  // Both tabs keep their search field in the page, so only the visible one is taken. The locator
  // is looked up at each use: here it is In-Store's field, and after the change of tab the shop's.
  const field = page.getByTestId('searchBarInput').filter({ visible: true });
  assert.equal(await field.inputValue(), '');
  await field.fill('kettle');
  await page.getByTestId('suggestion-container').filter({ visible: true }).waitFor();
  await page.getByTestId('searchBackButton').filter({ visible: true }).click();

  await page.getByTestId('shopDirectoryTab').click();
  // Count, text and badge together show that the search in In-Store touched neither the shop's
  // words nor its filter.
  assert.equal(await shownCount(phone), ofBrand);
  assert.equal(await field.inputValue(), 'dress');
  assert.equal(await page.getByTestId('searchFiltersBadge').innerText(), '1');

  // Pressed again, the tab leaves the search.
  await page.getByTestId('shopDirectoryTab').click();
  await waitForRoute(phone, 'shopDirectory');
});
