import { ungzip } from 'pako';

import { cleanHtml, gzipInBase64 } from './pageHtml';

const longPage = Array.from({ length: 40_000 }, (_, place) => place * place).join();

test.each(['', '<p>Crème brûlée 🍮</p>', longPage])(
  'text %# comes back from its gzip',
  async text => {
    const bytes = Uint8Array.from(atob(await gzipInBase64(text)), sign => sign.charCodeAt(0));
    expect(new TextDecoder().decode(ungzip(bytes))).toBe(text);
  },
);

test('a long page leaves turns to others while it is packed', async () => {
  const turn = jest.fn();
  const timer = setInterval(turn);
  await gzipInBase64(longPage);
  clearInterval(timer);
  expect(turn.mock.calls.length).toBeGreaterThan(10);
});

test.each([
  ['<p>a </p>\n  <p> b</p>', '<p>a </p><p> b</p>'],
  ['<STYLE media="x">\na{}</STYLE>a<style></style>', 'a'],
  ['<script src="a"></script><script>\nb()</script>', '<script src="a"></script>'],
  ['<noscript id="n">x</noscript><link rel="a"><b>kept</b>', '<b>kept</b>'],
  ['<!-- a\n -->b<!-- never closed', 'b<!-- never closed'],
])('cleans %j', (html, cleaned) => {
  expect(cleanHtml(html)).toBe(cleaned);
});
