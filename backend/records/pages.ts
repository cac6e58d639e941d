import type { FastifyRequest } from 'fastify';

import { hostOf } from '../links';
import { queryOf } from './audience';

const PAGE_SIZE = 10;

/** One page of a list, with the address of the next one as long as there is one. */
export const pageOf = <Item>(request: FastifyRequest, items: Item[]) => {
  const query = queryOf(request);
  const size = Number(query.per_page ?? PAGE_SIZE);
  const page = Number(query.page ?? 1);
  const next = new URL(request.url, hostOf(request));
  next.searchParams.set('page', String(page + 1));
  // The app adds its filters to this address anew.
  for (const name of ['sort_by', 'has_in_store', 'has_offer', 'single_use_payment_capable']) {
    next.searchParams.delete(name);
  }
  return {
    items: items.slice((page - 1) * size, page * size),
    links: {
      self: `${hostOf(request)}${request.url}`,
      next: page * size < items.length ? next.href : null,
    },
    meta: { total: items.length },
  };
};
