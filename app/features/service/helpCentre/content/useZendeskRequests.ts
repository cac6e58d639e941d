import { useCallback, useRef, useState } from 'react';

import { isProdOrTpiInstance } from '#/core/config/buildInstance';
import { timeout } from '#/core/requests/timeout';
import type { Ticket } from '#/platform/services/helpDesk.types';
import { zendeskClient } from '../zendeskClient';
import { readTickets } from './records';

/** Only builds in which the help desk knows the consumer have tickets to list. */
export const useZendeskRequests = () => {
  const [tickets, setTickets] = useState<Ticket[]>([]);
  const [loading, setLoading] = useState(false);
  const [hasFailed, setHasFailed] = useState(false);
  const lastAsked = useRef(0);

  const refresh = useCallback(() => {
    if (!isProdOrTpiInstance()) return;
    lastAsked.current += 1;
    const asked = lastAsked.current;
    const hold = (answer?: Ticket[]) => {
      if (asked !== lastAsked.current) return;
      setTickets(answer ? readTickets(answer) : []);
      setHasFailed(!answer);
      setLoading(false);
    };
    setLoading(true);
    timeout(zendeskClient.getAllTickets()).then(hold, () => hold());
  }, []);

  return { tickets, loading, hasFailed, refresh };
};
