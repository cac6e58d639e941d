/*
 * Checks the embedded media blocks from two sides. The address helpers are called directly with
 * good and misleading addresses, while the blocks run in a started app, where taps, focus and
 * messages from the embedded page are simulated and the logged events or the passed props are
 * read.
 */
import { NavigationContext } from '@react-navigation/native';
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ContextType } from 'react';

import { EmbeddedPage } from '#/platform/pages/embeddedPage';
import { Video } from '#/platform/views/video';
import { blocks, eventsNamed } from '#/test/content';
import { startApp } from '#/test/startApp';
import {
  convertYouTubeURL,
  extractIdFromUrl,
  getEmbedTikTokURL,
  TIK_TOK_ORIGIN,
} from './videoServices';

/**
 * Has 19 digits; the second row below adds one more and is refused.
 */
const CLIP = '1000000000000020024';

// The address may stand at the end of other text, but nothing may follow the id, not even a query.
// An empty string means no clip.
test.each([
  [`see ${TIK_TOK_ORIGIN}/@a/video/${CLIP}`, `${TIK_TOK_ORIGIN}/embed/v2/${CLIP}`],
  [`${TIK_TOK_ORIGIN}/@a/video/${CLIP}0`, ''],
  [`${TIK_TOK_ORIGIN}/@a/video/${CLIP}?lang=en`, ''],
  [`${TIK_TOK_ORIGIN}/@a/photo/${CLIP}`, ''],
  [`https://other.example/@a/video/${CLIP}`, ''],
])('the clip %s is embedded from "%s"', (url, embed) => {
  expect(getEmbedTikTokURL(url)).toBe(embed);
});

// Only "watch?v=" becomes an embed address. The other forms keep theirs and just get the suffix,
// though the id is found in all three.
test.each([
  ['https://www.youtube.com/watch?v=abcdefghijk', 'https://www.youtube.com/embed/abcdefghijk'],
  ['youtu.be/abcdefghijk&t=4', 'youtu.be/abcdefghijk&t=4'],
  ['youtube.com/watch?a=1&v=abcdefghijk', 'youtube.com/watch?a=1&v=abcdefghijk'],
])('the video %s plays from %s', (url, player) => {
  expect(extractIdFromUrl(url)).toBe('abcdefghijk');
  expect(convertYouTubeURL(url)).toBe(`${player}?&modestbranding=1`);
});

// The first id has 10 characters instead of 11. The other two hold a full id, but the known host
// is only part of the path or the start of a longer host name.
test.each([
  'https://youtube.com/watch?v=abcdefghij',
  'https://other.example/youtu.be/abcdefghijk',
  'https://youtube.com.other.example/v/abcdefghijk',
])('%s is no video', url => {
  expect(extractIdFromUrl(url)).toBeUndefined();
});

// Taps one and three are plays, tap two a pause, which makes 2. With the look-up failing, TikTok
// still logs both and YouTube none.
test.each([
  ['TikTok video block', `${TIK_TOK_ORIGIN}/@a/video/${CLIP}`, false, 2],
  ['TikTok video block', `${TIK_TOK_ORIGIN}/@a/video/${CLIP}`, true, 2],
  ['Youtube video block', 'youtu.be/store-20009', false, 2],
  ['Youtube video block', 'youtu.be/store-20009', true, 0],
])('three taps on a %s (%s, failing look-up: %s) log %i plays', async (name, url, fails, plays) => {
  const app = await startApp('jordan');
  if (fails) app.backEnd.fail('GET oembed', '500');
  await app.show(blocks([name, { url }]));
  for (let tap = 0; tap < 3; tap += 1) {
    fireEvent.press(screen.getByTestId('hostedPlayer'));
    // Lets the look-up finish before the next tap, so each play is logged with its own answer.
    await app.settle();
  }
  expect(eventsNamed('Builder - Editorial - Video Played')).toHaveLength(plays);
});

test.each([true, false])(
  'a video plays by itself only on the screen on show: %s',
  async isShown => {
    const app = await startApp('jordan');
    // Has addListener as well, since useIsFocused subscribes to focus changes and expects a
    // function to unsubscribe with.
    const navigation: unknown = { isFocused: () => isShown, addListener: () => () => {} };
    await app.show(
      <NavigationContext value={navigation as ContextType<typeof NavigationContext>}>
        {blocks(['Video block', { video: 'https://shop.test/v.mp4', autoPlay: true }])}
      </NavigationContext>,
    );
    expect(screen.UNSAFE_getByType(Video).props.paused).toBe(!isShown);
  },
);

test("a post's address can't leave its attribute, and only a real height is taken", async () => {
  const app = await startApp('jordan');
  // The quote in the address would end the attribute if it were written out as it is; the query
  // must be gone too.
  await app.show(blocks(['Instagram Post', { url: 'https://a"onclick="x.example/p/1?shared=1' }]));
  const page = () => screen.UNSAFE_getByType(EmbeddedPage).props;
  expect(page().source.html).not.toMatch(/"onclick|shared=/);

  const report = (payload: unknown, type = 'scrollHeight') => JSON.stringify({ type, payload });
  // In turn: no JSON, JSON without an object, a height that is no number, a negative one, and a
  // message of another type. The post stays hidden after all five.
  for (const odd of ['<html>', 'null', report('tall'), report(-1), report(300, 'other')]) {
    act(() => void page().onMessage(odd));
  }
  expect(screen.getByTestId('post')).toHaveStyle({ opacity: 0 });
  // A number sent as text is accepted, and reaches the style as the number 480.
  act(() => void page().onMessage(report('480')));
  expect(screen.getByTestId('post')).not.toHaveStyle({ opacity: 0 });
  expect(page().style).toContainEqual({ height: 480 });
});
