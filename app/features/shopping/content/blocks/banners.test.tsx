/*
 * Checks banners that depend on time: a carousel that turns its own pages, and a countdown that
 * changes its link when it ends. Time is moved on by the test app, mostly second by second, and
 * the results are read from the scroll calls, the screen and the logged events.
 */
import { NavigationContext } from '@react-navigation/native';
import { fireEvent, screen } from '@testing-library/react-native';
import type { ContextType } from 'react';
import { FlatList } from 'react-native';

import { blocks, eventsNamed } from '#/test/content';
import { type RunningApp, startApp } from '#/test/startApp';
import { AD_CLICK_EVENT } from '../constants';

const image = 'https://pictures.example/a.png';

/** One long wait would draw only at its end. */
const passSeconds = async (app: RunningApp, seconds: number) => {
  // Each step lets the app render before the next second, so timers that hang on a render are set
  // in time.
  for (let left = seconds; left > 0; left -= 1) await app.pass(1000);
};

describe('the carousel', () => {
  // Replaced by a stub that only records, so the tests can read which page was asked for without a
  // laid-out list.
  const scrolls = jest.spyOn(FlatList.prototype, 'scrollToIndex').mockImplementation(() => {});
  // The pages scrolled to, in order, counted from zero.
  const pages = () => scrolls.mock.calls.map(([{ index }]) => index);
  const show = async (count: number, flags = {}) => {
    const app = await startApp('jordan', { flags });
    const banners = Array.from({ length: count }, () => ({ image }));
    await app.show(
      blocks(['Banner Carousel', { banners, isAutoScroll: true, animationDuration: 12 }]),
    );
    return app;
  };

  test('goes round at its own pace, until it is dragged', async () => {
    const app = await show(3);
    // At 12 seconds a page, 37 seconds hold three turns, at 12, 24 and 36: to page 1, to page 2
    // and round to 0.
    await passSeconds(app, 37);
    expect(pages()).toEqual([1, 2, 0]);
    fireEvent(screen.getByTestId('bannerCarousel'), 'scrollBeginDrag');
    // More than two further turns' time, yet the count stays at three.
    await app.pass(25_000);
    expect(pages()).toHaveLength(3);
  });

  test('waits while another screen is on show', async () => {
    // Read through a function, so that changing it later changes what the carousel is told,
    // without a new render of the provider.
    let isFocused = false;
    const navigation = { isFocused: () => isFocused } as ContextType<typeof NavigationContext>;
    const app = await startApp('jordan');
    await app.show(
      <NavigationContext value={navigation}>
        {blocks(['Banner Carousel', { banners: [{ image }, { image }], isAutoScroll: true }])}
      </NavigationContext>,
    );
    // Longer than the wait of five seconds that brings a turn below, so the lack of focus is what
    // holds it back.
    await passSeconds(app, 12);
    expect(pages()).toEqual([]);
    isFocused = true;
    await passSeconds(app, 5);
    expect(pages()).toEqual([1]);
  });

  // A single banner has nowhere to go, and the flag stops even three.
  test.each([
    [1, {}],
    [3, { 'auto-scroll-banner-carousels': false }],
  ])('stands still with %i banners and the flags %j', async (count, flags) => {
    await (await show(count, flags)).pass(25_000);
    expect(pages()).toEqual([]);
  });
});

// The heading has 46 characters, one more than the new design shows: 45 remain, followed by three
// dots.
test.each([
  [true, `${'a'.repeat(45)}...`],
  [false, 'a'.repeat(46)],
])('a long heading is cut only in the new design (%s)', async (isV2, shown) => {
  const app = await startApp('jordan', { flags: { 'banner-carousel-v2': isV2 } });
  // The banner's own isBannerCarouselV2 is set against the flag, which shows that the flag
  // decides. The ftp address must not become a link.
  const banner = { image, heading: 'a'.repeat(46), isBannerCarouselV2: !isV2, linkUrl: 'ftp://x' };
  await app.show(blocks(['Banner Carousel', { banners: [banner] }]));
  expect(screen.getByText(shown)).toBeTruthy();
  expect(screen.queryByRole('link')).toBeNull();
});

// The later link counts only together with a later picture: without one, the first link stays in
// use after the end.
test.each([
  [image, 'https://after.example/'],
  [undefined, 'https://before.example/'],
])('an ended countdown with the later picture %s leads to %s', async (postCountdownImage, last) => {
  const app = await startApp('jordan');
  const linkUrl = 'https://before.example/';
  await app.show(
    blocks([
      'Countdown Banner',
      {
        image,
        linkUrl,
        endTime: Date.now() + 3000,
        postCountdownImage,
        postCountdownlinkType: 'generic',
        postCountdownLinkUrl: 'https://after.example/',
      },
    ]),
  );
  // The countdown has 3 seconds. The first press comes after 1 second, while it runs, and the
  // second after 6 in all, when it is over.
  for (const wait of [1, 5]) {
    await passSeconds(app, wait);
    fireEvent.press(screen.getByTestId('countdownTouchableOpacity'));
  }
  // Either 2 or 3 seconds may be left at the first press, so the pattern allows both.
  expect(eventsNamed(AD_CLICK_EVENT)).toMatchObject([
    { linkUrl, isCountdown: true, countdownTime: expect.stringMatching(/^0d, 0h, 0m, [23]s$/) },
    { linkUrl: last, isCountdown: false, countdownTime: '0d, 0h, 0m, 0s' },
  ]);
});
