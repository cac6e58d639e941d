import type { FastifyRequest } from 'fastify';
import { URL } from 'node:url';

import { hostOf } from '../links';
import { lastOf } from './audience';

const PAGE_SIZE = 20;

const countOf = (text: string | undefined, otherwise: number) =>
  Number(text) >= 1 ? Math.floor(Number(text)) : otherwise;

export const pageNumberOf = (request: FastifyRequest) => countOf(lastOf(request, 'page'), 1);

/** One page of a list, with the address of the next one as long as there is one. */
export const pageOf = <Item>(request: FastifyRequest, items: Item[], overlap = 0) => {
  const size = countOf(lastOf(request, 'per_page'), PAGE_SIZE);
  const page = pageNumberOf(request);
  const next = new URL(request.url, hostOf(request));
  // The app adds its filters to this address anew: keep each once.
  next.search = new URLSearchParams({
    ...Object.fromEntries(next.searchParams),
    page: String(page + 1),
  }).toString();
  return {
    items: items.slice(Math.max((page - 1) * size - overlap, 0), page * size),
    links: {
      self: `${hostOf(request)}${request.url}`,
      next: page * size < items.length ? next.href : null,
    },
    meta: { total: items.length },
  };
};
