import { fireEvent, screen } from '@testing-library/react-native';

import * as platform from '#/core/helpers/platform';
import * as opener from '#/features/service/links/openUrl';
import { startApp } from '#/test/startApp';
import * as documents from './documents';
import { PrivacyPolicyContainer } from './PrivacyPolicyContainer';

jest.mock('#/features/shopping/inAppBrowser/LMWebView', () => {
  const { Text } = jest.requireActual('react-native');
  return {
    LMWebView: ({ options: [{ url }] }: { options: { url: string | null }[] }) => (
      <Text testID="page">{url}</Text>
    ),
  };
});

test.each([
  [
    'jordan',
    <documents.TermsContainer key="" anchor="e-sign" />,
    /en-US\/terms-of-service.*#e-sign$/,
  ],
  ['margot', <documents.TermsContainer key="" />, /fr-CA\/terms-of-service[^#]*$/],
  ['jordan', <documents.CardAgreementContainer key="" />, /en-US\/card-agreement/],
  [
    'jordan',
    <documents.CardAgreementContainer key="" plus anchor="a" />,
    /crest-card-agreement.*#a$/,
  ],
  ['giulia', <documents.CookiesPolicyScreen key="" />, /it-IT\/cookie-policy$/],
  ['jordan', <documents.CookiesPolicyScreen key="" />, /^$/],
])('%s reads the page of her country (%#)', async (name, page, address) => {
  const app = await startApp(name);
  await app.show(page);
  expect(screen.getByTestId('page')).toHaveTextContent(address);
});

test.each([
  ['an iPhone', false, 0],
  ['Android, whose web view shows none', true, 1],
])('a PDF on %s: outside of the app %s', async (_phone, isAndroid, times) => {
  jest.replaceProperty(platform, 'isAndroid', isAndroid);
  const open = jest.spyOn(opener, 'openLinkingURL').mockReset().mockReturnValue(undefined);
  const app = await startApp('jordan');
  await app.show(<documents.InstallmentContainer />);
  expect(open).toHaveBeenCalledTimes(times);
  expect(screen.queryAllByTestId('page')).toHaveLength(1 - times);
  expect(app.navigator.screens).toEqual(isAndroid ? ['back'] : []);
});

test.each([
  ['jordan', [/en-US\/terms-of-service/, /en-US\/privacy-policy/, /en-US\/licenses/]],
  ['margot', [/fr-CA\/terms-of-service/, /fr-CA\/privacy-policy/]],
])('every row of the important things opens a page for %s', async (name, addresses) => {
  const open = jest.spyOn(opener, 'openLinkingURL').mockReset().mockReturnValue(undefined);
  const app = await startApp(name);
  await app.show(<PrivacyPolicyContainer />);
  for (const row of screen.getAllByRole('button')) fireEvent.press(row);
  expect(open.mock.calls.flat()).toEqual(
    addresses.map(address => ({
      url: expect.stringMatching(address),
      hideBrowserMenuAndControls: true,
    })),
  );
});
