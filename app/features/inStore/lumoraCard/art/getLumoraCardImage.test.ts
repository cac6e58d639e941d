import type { CountryCode } from '#/core/constants/regions';
import * as platform from '#/core/helpers/platform';
import { I18n } from '#/core/i18n/I18n';
import { NFCPaymentMethods } from '../types';
import type { cardImageTable } from './cardImageTable';
import { getActivationArt } from './getActivationArt';
import { getLumoraCardImage } from './getLumoraCardImage';

jest.mock('#/core/helpers/platform', () => ({
  __esModule: true,
  ...jest.requireActual('#/core/helpers/platform'),
}));

const { None, ApplePay, GooglePay, SamsungPay } = NFCPaymentMethods;

type Case = [
  keyof typeof cardImageTable,
  string,
  'ios' | 'android',
  NFCPaymentMethods | undefined,
  boolean,
  string | null,
];

test.each<Case>([
  ['lumoraCard', 'en-GB', 'ios', undefined, false, 'varnel/en/varnelCard'],
  ['lumoraCard', 'en-AU', 'ios', undefined, true, 'membershipMasterCard'],
  ['lumoraCard', 'en-NZ', 'ios', undefined, true, null],
  ['addToWallet', 'fr-CA', 'ios', ApplePay, false, 'lumora/en/addLumoraCardToWallet_ios'],
  ['addToWallet', 'en-AU', 'android', GooglePay, false, 'addLumoraMasterCardToWallet_android'],
  ['addToWallet', 'en-AU', 'android', SamsungPay, false, 'addLumoraCardToWallet_samsungpay'],
  ['addToWallet', 'en-US', 'android', SamsungPay, true, 'addMembershipVisaCardToWallet_samsungpay'],
  ['addToWallet', 'en-GB', 'android', GooglePay, false, 'varnel/en/addLumoraCardToWallet_android'],
  ['addToWallet', 'en-US', 'android', None, false, null],
  ['addToWalletButton', 'en-US', 'android', undefined, false, 'googlePayButton'],
  ['addToWalletButton', 'en-US', 'ios', undefined, false, 'appleWalletButton'],
  ['howItWorksTopDeals', 'en-GB', 'ios', undefined, false, null],
])(
  '%s in %s on %s, for the wallet %s, member: %s',
  (identifier, locale, system, tag, isMember, picture) => {
    jest.spyOn(I18n, 'currentLocale').mockReturnValue(locale);
    jest.replaceProperty(platform, 'platformName', system);
    const found = getLumoraCardImage(identifier, locale.slice(-2) as CountryCode, tag, isMember);
    expect(JSON.stringify(found && found.image)).toMatch(picture ?? /^null$/);
  },
);

test.each([
  ['ios', 'educationCardActivate_ios'],
  ['android', '"layers"'],
] as const)('the activation in en-GB on %s', (system, art) => {
  jest.spyOn(I18n, 'currentLocale').mockReturnValue('en-GB');
  jest.replaceProperty(platform, 'platformName', system);
  expect(JSON.stringify(getActivationArt('GB'))).toMatch(art);
});
