import { amplitudeClient } from '#/core/analytics/facade';
import { settings } from '#/core/config/settings';
import { logWebError } from './pageErrors';

const log = jest.spyOn(amplitudeClient, 'logEventWithProps').mockImplementation();

const failure = {
  url: 'https://shop.example/stores/9?merchant_id=8',
  redirectedUrl: 'https://shop.example/',
  errorMessage: 'ERR_FAILED',
  inAppBrowserType: 'InAppBrowser',
  merchantId: '1',
  storeId: '2',
} as const;

test.each([
  ['ERR_CACHE_MISS', 0],
  ['net::ERR_CACHE_MISS', 1],
  ['', 1],
])('the failure "%s" is reported %d times', (errorMessage, times) => {
  logWebError({ ...failure, errorMessage });
  expect(log).toHaveBeenCalledTimes(times);
});

test.each([
  ['stores/7/go?merchant_id=6&name=Fern', {}, ['6', 'Fern', '7']],
  ['go', {}, [undefined, undefined, '']],
  ['stores/7/go?merchant_id=6', { merchantName: 'Given' }, ['1', 'Given', '2']],
  ['', { url: failure.url }, ['1', undefined, '2']],
])("only the directory's own link %s names a merchant that wasn't given", (path, given, named) => {
  logWebError({ ...failure, url: settings.storeHost + path, ...given });
  const { merchantId, merchantName, storeId } = log.mock.lastCall![1]!;
  expect([merchantId, merchantName, storeId]).toEqual(named);
});
