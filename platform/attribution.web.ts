import { ATTRIBUTION_HOSTS } from '../app/links/addresses/hosts';
import type { Attribution } from './attribution.types';
import { recordCall } from './calls.web';
import { onWorldEvent } from './world.web';

const service = 'attribution';

export const attribution: Attribution = {
  // The service would look the link up; here the link's query says what it was made with.
  onEvent: listener =>
    onWorldEvent('link', url => {
      const { hostname, searchParams } = new URL(url);
      if (!ATTRIBUTION_HOSTS.includes(hostname)) return;
      listener({ params: { ...Object.fromEntries(searchParams), '+clicked_branch_link': true } });
    }),
  setRequestMetadata: (key, value) => recordCall(service, 'setRequestMetadata', key, value),
  logCompleteRegistration: () => recordCall(service, 'logCompleteRegistration'),
  createShortUrl: async link => {
    recordCall(service, 'createShortUrl', link);
    return link.canonicalUrl;
  },
};
