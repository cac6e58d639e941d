/*
 * Serves one built-in portrait as an SVG, found under the digest of an e-mail address, and answers
 * not found for other keys. The digest is worked out once when the module loads, and each request
 * just compares its key with it.
 */
import type { FastifyInstance } from 'fastify';
import { createHash } from 'node:crypto';

import { notFound } from '../../errors';

/**
 * The key is the MD5 digest in lower-case hexadecimal. The comparison is exact, so the same digest
 * in capitals, or one of the address written differently, finds nothing.
 */
const KEY_WITH_PICTURE = createHash('md5').update('olivia@mail.test').digest('hex');

const PORTRAIT = `<svg xmlns="http://www.w3.org/2000/svg" width="200" height="200" viewBox="0 0 200 200">
<rect width="200" height="200" fill="#FBD9B5"/>
<path d="M50 92c0-38 22-58 50-58s50 20 50 58c0 22 6 40 10 58H40c4-18 10-36 10-58Z" fill="#5B3527"/>
<path d="M28 200c2-34 30-50 72-50s70 16 72 50Z" fill="#2F6F73"/>
<path d="M85 124h30v30a15 13 0 0 1-30 0Z" fill="#DDA07C"/>
<ellipse cx="100" cy="96" rx="35" ry="41" fill="#EDB893"/>
<path d="M62 94c0-30 16-46 38-46s38 16 38 46c-14-4-26-14-32-27-8 14-26 24-44 27Z" fill="#5B3527"/>
<circle cx="86" cy="100" r="3.5" fill="#33211B"/><circle cx="114" cy="100" r="3.5" fill="#33211B"/>
<path d="M89 116c6 7 16 7 22 0" fill="none" stroke="#A8503F" stroke-width="3.5" stroke-linecap="round"/>
</svg>`;

/** The avatar service, which knows people by the digest of their e-mail. */
export const avatars = async (server: FastifyInstance) => {
  server.get<{ Params: { key: string } }>('/avatars/avatar/:key', async ({ params }, reply) => {
    if (params.key !== KEY_WITH_PICTURE) throw notFound('avatar');
    return reply.type('image/svg+xml').header('cache-control', 'max-age=600').send(PORTRAIT);
  });
};
