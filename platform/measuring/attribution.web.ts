import { ATTRIBUTION_HOSTS } from '#/features/service/links/addresses/hosts';
import { onWorldEvent } from '../device/world.web';
import type { Attribution } from './attribution.types';
import { recordCall } from './calls.web';

const service = 'attribution';

/** Links with a name of their own, which the service holds. */
const NAMED_PAGES: Partial<Record<string, string>> = {
  '/nuvraActiveOffers': 'https://lumora.example/en-US/loyalty-active-offers',
  '/nuvraAvailableOffers': 'https://lumora.example/en-US/loyalty-available-offers',
};

export const attribution: Attribution = {
  // The service would look every link up; here the query of most says what they were made with.
  onEvent: listener =>
    onWorldEvent('link', url => {
      const { hostname, pathname, searchParams } = new URL(url);
      if (!ATTRIBUTION_HOSTS.includes(hostname)) return;
      const $canonical_url = NAMED_PAGES[pathname];
      const params = { $canonical_url, ...Object.fromEntries(searchParams) };
      listener({ params: { ...params, '+clicked_branch_link': true } });
    }),
  setRequestMetadata: (key, value) => recordCall(service, 'setRequestMetadata', key, value),
  logCompleteRegistration: () => recordCall(service, 'logCompleteRegistration'),
  createShortUrl: async link => {
    recordCall(service, 'createShortUrl', link);
    return link.canonicalUrl;
  },
};
