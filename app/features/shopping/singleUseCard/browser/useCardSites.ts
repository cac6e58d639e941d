import { useCallback, useRef, useState } from 'react';

import { getSite } from '#/core/helpers/cleanUrl';
import { isValidURL } from '#/features/service/links/addresses/urlText';
import type { PageState } from '#/platform/pages/webView.types';

interface State {
  /** Whether the page on show may be one that came over plain http. */
  isUnencrypted: boolean;
  /** Of the page on show, when that is sure. */
  site?: string;
  /** Those that the consumer chose for the card. */
  chosen: (string | undefined)[];
}

/** Pages of this machine travel over no network. */
const isInTheClear = (url: string) =>
  /^http:/i.test(url) && !/^http:\/\/([\w-]+\.)*localhost(:\d+)?(\/|$)/i.test(url);

const siteOf = (url: string) => (isValidURL(url) ? getSite(url) : undefined);

const obstacleOf = ({ isUnencrypted, site, chosen }: State) => {
  if (isUnencrypted) return 'notFilled';
  return site && chosen.includes(site) ? undefined : 'otherSite';
};

/**
 * Which pages get the live card: those of the site on which the consumer bought it, and of others once it is applied
 * there. A page can lead anywhere, and have fields that nobody sees.
 */
export const useCardSites = (openingUrl: string) => {
  const [state, setState] = useState<State>(() => {
    const site = siteOf(openingUrl);
    return { isUnencrypted: isInTheClear(openingUrl), site, chosen: [site] };
  });
  // A form may be reported before the next drawing.
  const latest = useRef(state);
  const change = (fields: Partial<State>) => {
    latest.current = { ...latest.current, ...fields };
    setState(latest.current);
  };

  return {
    follow: ({ url, isPending = false }: PageState) => {
      const { isUnencrypted, site } = latest.current;
      const next = siteOf(url);
      // A page can ask for another address, and stay.
      change({
        isUnencrypted: isInTheClear(url) || (isPending && isUnencrypted),
        site: isPending && next !== site ? undefined : next,
      });
    },
    /** A new card belongs to the site on show alone. */
    bindCard: () => change({ chosen: [latest.current.site] }),
    allowSite: () => change({ chosen: [...latest.current.chosen, latest.current.site] }),
    isSure: state.site !== undefined,
    /** Why the page on show doesn't get the card. */
    obstacle: obstacleOf(state),
    getObstacle: useCallback(() => obstacleOf(latest.current), []),
  };
};
