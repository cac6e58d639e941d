/*
 * Rows for the browser inside the app, all of which start by visiting the store Fern & Thread; the
 * menu and the explanation are then opened with the browser's own buttons.
 */
import { browserButton, visitStore } from '../support/inAppBrowser';
import type { Phone } from '../support/phone';
import type { Screen } from '../support/screenTable';

const visit = (phone: Phone) => visitStore(phone, 'Fern & Thread');

const openMenu = async (phone: Phone) => {
  await visit(phone);
  await browserButton(phone, 'Browser menu').click();
};

export const screens: Screen[] = [
  {
    route: 'inAppBrowser',
    consumer: 'jordan',
    via: visit,
    see: ['fern-thread.localhost', /to spend/, /Tap the heart/],
  },
  {
    route: 'inAppBrowser',
    consumer: 'nobody',
    phone: { guest: true },
    // A guest opens the explanation from the store's page, which stays beneath it, so 'Pay Better'
    // is looked for under the sheet.
    via: async phone => {
      await visit(phone);
      await phone.settle();
      await browserButton(phone, 'How it works').click();
    },
    see: 'Instant approval decision',
    under: 'Pay Better',
  },
  {
    route: 'inAppBrowserBottomSheet',
    consumer: 'jordan',
    via: openMenu,
    see: ['Refresh page', 'Open in browser'],
  },
];
