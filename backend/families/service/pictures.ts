import type { FastifyInstance } from 'fastify';

import { drawLogo } from '../../logos';
import { escapeHtml } from '../../pages';
import { findProduct } from '../../state/products';
import { findStore } from '../../state/stores';

const hueOf = (text: string) =>
  Array.from(text).reduce((sum, letter) => sum + letter.charCodeAt(0) * 37, 0) % 360;

const initialsOf = (name: string) =>
  name
    .split(/[^A-Za-z]+/)
    .filter(Boolean)
    .slice(0, 2)
    .map(word => word[0].toUpperCase())
    .join('');

const groundOf = (id: string) =>
  `<rect width="100%" height="100%" fill="hsl(${hueOf(id)} 45% 78%)"/>` +
  `<circle cx="80%" cy="20%" r="200" fill="hsl(${hueOf(id)} 50% 70%)"/>`;

const draw = (width: number, height: number, text: string, size: number, id: string, ground = '') =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">` +
  ground +
  `<text x="50%" y="50%" dy=".35em" text-anchor="middle" font-family="sans-serif" font-weight="600" ` +
  `font-size="${size}" fill="hsl(${hueOf(id)} 40% 22%)">${escapeHtml(text)}</text></svg>`;

/** Draws what the shops would have photographed. */
export const pictures = async (server: FastifyInstance) => {
  server.get<{ Params: { id: string } }>('/pictures/logos/:id.svg', async ({ params }, reply) => {
    const store = findStore(params.id);
    const logo =
      drawLogo(store?.slug) ?? draw(200, 200, initialsOf(store?.name ?? params.id), 120, params.id);
    return reply.type('image/svg+xml').send(logo);
  });
  server.get<{ Params: { id: string } }>('/pictures/:shape/:id.svg', async ({ params }, reply) => {
    const name = findProduct(params.id)?.name ?? findStore(params.id)?.name ?? params.id;
    return reply
      .type('image/svg+xml')
      .send(draw(600, 400, name, 44, params.id, groundOf(params.id)));
  });
};
