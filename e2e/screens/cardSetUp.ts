/*
 * Rows for setting up the Lumora Card, its PIN and its failures, opened directly by route as
 * jordan.
 */
import type { Screen } from '../support/screenTable';

const consumer = 'jordan';
/**
 * The two error screens are nested in the wallet tab, so their routes carry its path. ROUTE is
 * matched as a substring, so this prefix picks them out too.
 */
const TAB = 'tabRoot/walletTab';

/**
 * The SMS row wants the phone number masked: 141, four asterisks and four digits, so '141****0199'
 * passes and a number shown in full does not.
 */
export const screens: Screen[] = [
  { route: 'lumoraCardTutorial', consumer, see: 'Discover local deals & offers' },
  { route: 'lumoraCardAddToWallet', consumer, see: /add the Card to your Google Wallet/ },
  { route: 'lumoraCardSMSVerification', consumer, see: /we sent to 141\*{4}\d{4}/ },
  { route: 'cardProvisionScanFailure', consumer, see: /unable to activate your Lumora Card/ },
  { route: 'lumoraCardAddCardSuccessModal', consumer, see: 'Popular to shop in-store' },
  { route: 'lumoraCardPinNativeContainer', consumer, see: 'Choose a 4-digit PIN' },
  { route: 'lumoraCardPinWebViewContainer', consumer, see: /Set PIN for Card/i },
  { route: 'lumoraCardCVV', consumer, see: 'Enter the CVV for your card' },
  { route: 'lumoraCardRemoveCardModal', consumer, see: 'Remove old Card now' },
  { route: 'lumoraCardServicesBottomSheet', consumer, see: 'Services are here!' },
  { route: `${TAB}/lumoraCardIncompatible`, consumer, see: 'Uh oh, time to upgrade!' },
  { route: `${TAB}/lumoraCardTryAgainError`, consumer, see: 'Try again' },
];
