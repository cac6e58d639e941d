import { getUrlVars } from './query';
import { sanitizeUrl } from './urlText';

it.each([
  ['https://a.example/x?a=1&b=%20+#top', { a: '1', b: '%20+#top' }],
  ['https://a.example/k=v??a=1&&?b=&a=2', { a: '2', b: '' }],
  ['https://a.example/x&a=b=c?d=e', { a: 'b=c?d=e' }],
  ['https://a.example/x?alone&=1&a=1', { a: '1' }],
  ['https://a.example/x', {}],
  [undefined, {}],
])('the query of %s holds %j', (url, expected) => {
  expect(getUrlVars(url)).toEqual(expected);
});

it('reads a link with thousands of question marks at once', () => {
  const started = Date.now();
  expect(getUrlVars(`https://a.example/${'?'.repeat(3000)}&a=1`)).toEqual({ a: '1' });
  expect(getUrlVars(`https://a.example/${'?x'.repeat(60_000)}&a=1`)).toEqual({ a: '1' });
  expect(Date.now() - started).toBeLessThan(500);
});

it.each([undefined, null, 7])('cleaning leaves %s, which is no text, as it is', value => {
  expect(sanitizeUrl(value)).toBe(value);
});
