import type { FastifyInstance } from 'fastify';
import { readFile } from 'node:fs/promises';
import { join } from 'node:path';

const ROOT = '/sites/lumora-files';
const FONTS = join(__dirname, '../../../node_modules/@expo-google-fonts/figtree');
const CUTS = { Regular: '400Regular', Bold: '700Bold' };

const PLACEHOLDER =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 96 96"><path d="M0 0h96v96H0z" fill="#E3E6EC"/>' +
  '<circle cx="33" cy="33" r="8" fill="#8D94A1"/><path d="M18 72l20-22 11 11 13-19 16 30z" fill="#8D94A1"/></svg>';

/** What pages and the app take from the static-file host. */
export const staticFiles = async (server: FastifyInstance) => {
  // Browsers tell a font's format by its content, not by its name.
  for (const [name, cut] of Object.entries(CUTS)) {
    server.get(`${ROOT}/fonts/Figtree-${name}.woff2`, async (_request, reply) =>
      reply.type('font/ttf').send(await readFile(join(FONTS, cut, `Figtree_${cut}.ttf`))),
    );
  }

  server.get(`${ROOT}/images/placeholder.svg`, async (_request, reply) =>
    reply.type('image/svg+xml').send(PLACEHOLDER),
  );
};
