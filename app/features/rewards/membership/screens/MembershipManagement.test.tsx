import { fireEvent, screen } from '@testing-library/react-native';

import { startApp } from '#/test/startApp';
import { MembershipManagement } from './MembershipManagement';

// The browser's wallet on an Android phone holds the seeded cards from the start.
jest.mock('#/core/helpers/platform', () => ({
  ...jest.requireActual('#/core/helpers/platform'),
  isIOS: false,
  isAndroid: true,
}));

const open = async (name: string) => {
  const app = await startApp(name);
  await app.show(<MembershipManagement />);
  return app;
};

const isShown = (text: string | RegExp) => screen.queryByText(text) !== null;

test.each([
  ['member', /renews \w+, \w+ \d+ for \$9\.99/, ['renewal', 'change', 'cancel', 'card']],
  ['member-late', /^Pay your balance now/, ['change', 'card']],
  ['member-left', /is cancelled$/, ['change', 'card']],
  ['member-left-au', /was cancelled on \d+/, ['rejoin']],
  ['member-au', /^Renews/, ['renewal', 'change', 'cancel']],
  ['member-approved', /^Now continue to upgrade/, ['change', 'card']],
  ['member-nocard', /^Add your .* to the wallet/, ['change', 'cancel', 'card', 'trademark']],
  ['jordan', 'Invoice history', ['change', 'card']],
])('%s sees %s', async (name, message, parts) => {
  await open(name);
  expect(isShown(message)).toBe(true);
  const texts = {
    renewal: /renews \w+/i,
    rejoin: /you can signup again on \d+/,
    change: 'Change payment method',
    cancel: 'Cancel Lumora Crest Card',
    card: /issued by Sutton Bank/,
    trademark: /registered trademark/,
  };
  expect(Object.keys(texts).filter(key => isShown(texts[key as keyof typeof texts]))).toEqual(
    parts,
  );
});

test.each([
  ['member-late', 'Pay now', 'inAppBrowser'],
  ['member-leaving', 'Renew', 'lumoraCardInStore'],
  ['member-left', 'Renew', 'idvConfirmInfo'],
  ['member-approved', 'Continue', 'membershipConfirmation'],
  ['member-nocard', 'Set up the card', 'lumoraCardAddToWallet'],
  ['member', 'Invoice history', 'membershipInvoices'],
  ['member', 'Cancel Lumora Crest Card', 'membershipCancellation'],
])('%s presses "%s"', async (name, label, route) => {
  const app = await open(name);
  fireEvent.press(screen.getByText(label));
  await app.settle();
  expect(app.navigator.current()).toBe(route);
});

test('Australians can join again, but not renew', async () => {
  await open('member-left-au');
  expect(isShown('Renew')).toBe(false);
});
