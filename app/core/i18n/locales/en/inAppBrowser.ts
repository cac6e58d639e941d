/*
 * Labels and messages for a browser inside the app, covering its navigation buttons, a failed page
 * load and two spending-balance captions.
 */
import type { LocaleTable } from '../LocaleTable';

export const inAppBrowser: LocaleTable = {
  inStore: 'In-Store',
  availableToSpend: {
    text: 'Available to spend',
    payin4Text: 'Pay in 4 Available to spend',
  },
  pageError: "This page couldn't be loaded.",
  labels: {
    back: 'Page back',
    forward: 'Page forward',
    menu: 'Browser menu',
    close: 'Close browser',
    loading: 'Loading the page',
    howItWorks: 'How it works',
  },
};
