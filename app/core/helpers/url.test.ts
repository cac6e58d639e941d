import { cleanUrl } from './cleanUrl';
import {
  addOrUpdateUrlParam,
  addProtocolIfNotPresent,
  getHostname,
  getSanitisedUrl,
  getSearchParams,
} from './url';

test('completes an address without a scheme and leaves every other one alone', () => {
  expect(addProtocolIfNotPresent('//images.example/a.png')).toBe('https://images.example/a.png');
  expect(addProtocolIfNotPresent('http://images.example/a.png')).toBe(
    'http://images.example/a.png',
  );
  expect(addProtocolIfNotPresent('')).toBe('');
  expect(addProtocolIfNotPresent(null)).toBeNull();
});

test('two addresses of one product page have the same clean form, two shops of one host have not', () => {
  const clean = cleanUrl('https://shop.co.uk/shoes/1');
  expect(cleanUrl('http://me@www.shop.co.uk:8080/shoes/1?utm=x#top')).toBe(clean);
  expect(cleanUrl('https://one.eu.org/a')).not.toBe(cleanUrl('https://two.eu.org/a'));
  expect(cleanUrl('http://127.0.0.1/a')).toBe('127.0.0.1/a');
  expect(cleanUrl('shoes')).toBe('shoes');
});

test('reads the parts of an address', () => {
  const address = 'https://me:secret@www.shop.example:8443/a/b?a=1&b=x+y&a=2#top';
  expect(getSanitisedUrl(address)).toBe('https://www.shop.example:8443/a/b');
  expect(getHostname(address)).toBe('www.shop.example');
  expect(getSearchParams(address)).toEqual({ a: '2', b: 'x y' });
});

test('a text that is no address breaks nothing', () => {
  expect(getSanitisedUrl('shoes')).toBe('shoes');
  expect(getHostname('shoes')).toBeNull();
  expect(getSearchParams('shoes')).toBeNull();
});

test.each([
  ['/p', '/p?id=$1'],
  ['/p?grid=2', '/p?grid=2&id=$1'],
  ['/p?id=old&x=1', '/p?id=$1&x=1'],
  ['/p?id=', '/p?id='],
])('sets the parameter of %s', async (url, changed) => {
  expect(await addOrUpdateUrlParam(url, 'id', '$1')).toBe(changed);
});
