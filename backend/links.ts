import type { FastifyRequest } from 'fastify';

import type { Store } from './state/stores';

/** Where the caller reached us: pictures and links in answers need whole addresses. */
export const hostOf = (request: FastifyRequest) =>
  `${request.protocol}://${request.headers.host ?? 'localhost'}`;

export const logoOf = ({ id }: Pick<Store, 'id'>, host: string) =>
  `${host}/pictures/logos/${id}.svg`;

export const photoOf = (id: string | number, host: string) =>
  `${host}/pictures/photos/${encodeURIComponent(id)}.svg`;
