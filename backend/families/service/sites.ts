import type { FastifyInstance } from 'fastify';

const toTitle = (path: string) => {
  const words = path
    .replace(/\/$/, '')
    .split('/')
    .at(-1)!
    .replace(/^\d+-|\.pdf$/g, '')
    .replace(/[-_]/g, ' ');
  return words.charAt(0).toUpperCase() + words.slice(1);
};

const escapeMarkup = (text: string) => text.replaceAll('&', '&amp;').replaceAll('<', '&lt;');

const PARAGRAPH =
  'This page stands in for the document of the same name on the web site. It has no legal meaning.';

/** The brands' web sites: every address shows a page named after it. */
export const sites = async (server: FastifyInstance) => {
  server.get<{ Params: { '*': string } }>('/sites/*', async ({ params }, reply) => {
    const title = escapeMarkup(toTitle(params['*']));
    return reply.type('text/html; charset=utf-8').send(`<!doctype html>
<meta name="viewport" content="width=device-width">
<title>${title}</title>
<style>body { font: 16px/1.5 system-ui, sans-serif; margin: 24px; color: #15181f }</style>
<h1>${title}</h1>
${`<p>${PARAGRAPH}</p>`.repeat(12)}`);
  });
};
