import * as browser from 'expo-web-browser';
import { type EmitterSubscription, Linking } from 'react-native';

const mockPlatform = { isIOS: false };
jest.mock('#/core/helpers/platform', () => mockPlatform);
jest.mock('expo-web-browser');
let hear: (event: { url: string }) => void;
jest.spyOn(Linking, 'addEventListener').mockImplementation((_, listener) => {
  hear = listener;
  return { remove: () => {} } as EmitterSubscription;
});
// The entry loads it.
jest.requireActual('./earlyLink');
const { getInitialURL, openInBrowser } =
  jest.requireActual<typeof import('./linking')>('./linking.ts');

test('the link that comes before anybody listens counts as the one that started the app, once', async () => {
  jest.spyOn(Linking, 'getInitialURL').mockResolvedValue(null);
  hear({ url: 'https://lumora.example/early' });
  expect(await getInitialURL()).toBe('https://lumora.example/early');
  expect(await getInitialURL()).toBeNull();
});

test.each([
  ['the preferred browser', 'preferred', ['any', 'preferred'], 'preferred'],
  ['any browser, if none shows pages over an app', undefined, ['any'], 'any'],
])('Android is told to open %s, or it would choose ours', async (_, preferred, all, chosen) => {
  mockPlatform.isIOS = false;
  jest.mocked(browser.getCustomTabsSupportingBrowsersAsync).mockResolvedValue({
    preferredBrowserPackage: preferred,
    browserPackages: all,
    servicePackages: [],
  });
  const url = 'https://lumora.example/about';
  await openInBrowser(url);
  expect(browser.openBrowserAsync).toHaveBeenCalledWith(url, { browserPackage: chosen });
});

test('an iPhone opens the address itself', async () => {
  mockPlatform.isIOS = true;
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  await openInBrowser('https://lumora.example/about');
  expect(open).toHaveBeenCalledWith('https://lumora.example/about');
});
