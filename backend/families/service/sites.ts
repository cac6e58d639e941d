/*
 * Builds an HTML page for each address under `/sites/`. The path decides both the language and the
 * document; without a matching document, the title is made from the address and the notice stands
 * alone. Texts are escaped before they are put into the body.
 */
import type { FastifyInstance } from 'fastify';

import { escapeHtml, sendDocument } from '../../pages';
import { inLanguage, type Wording } from '../../shop/wording';
import { documents } from '../../webSites/documents';

const NOTICE: Wording = [
  'This page stands in for the document of the same name on the web site. It has no legal meaning.',
  'Cette page tient lieu du document du même nom sur le site web. Elle n’a aucune valeur juridique.',
  'Questa pagina sostituisce il documento omonimo del sito web. Non ha valore legale.',
  'Esta página sustituye al documento del mismo nombre del sitio web. No tiene validez legal.',
];

const STYLE =
  'body{font:16px/1.5 system-ui,sans-serif;margin:24px;color:#15181f}h1{font-size:26px;line-height:1.2}' +
  'h2{font-size:18px;margin:28px 0 4px}p{margin:0}aside{padding:12px 16px;border-radius:12px;background:#f3f4f6;font-size:14px}';

/** The English versions for the continent stand under their country's locale. */
const languageOf = (path: string) =>
  /-(france|italy|spain)$/.test(path) ? 'en' : (/\/(fr|it|es)(-\w\w)?\//.exec(path)?.[1] ?? 'en');

/**
 * Takes the last part of the path and drops a leading number: `legal/12-privacy-policy` becomes
 * `Privacy policy`.
 */
const titleOf = (path: string) => {
  const words = path
    .slice(path.lastIndexOf('/') + 1)
    .replace(/^\d+-/, '')
    .replace(/[-_]/g, ' ');
  return words.charAt(0).toUpperCase() + words.slice(1);
};

/** The brands' web sites. An address that is no document's shows a page named after it. */
export const sites = async (server: FastifyInstance) => {
  server.get<{ Params: { '*': string } }>('/sites/*', async ({ params }, reply) => {
    // With a closing slash left on, `titleOf` would find an empty last part.
    const path = params['*'].replace(/\/$/, '');
    const locale = languageOf(path);
    const say = (wording: Wording) => escapeHtml(inLanguage(wording, locale));
    // The first match wins, so narrower patterns belong before wider ones. A pattern must not
    // carry the `g` flag, which would make `test` remember its position from one request to the
    // next.
    const found = documents.find(document => document.path.test(path));
    const title = found ? inLanguage(found.title, locale) : titleOf(path);
    const sections = (found?.sections ?? []).map(
      ({ id, heading, text }) =>
        `<h2${id ? ` id="${id}"` : ''}>${say(heading)}</h2><p>${say(text)}</p>`,
    );
    const body = `<h1>${escapeHtml(title)}</h1><aside>${say(NOTICE)}</aside>${sections.join('')}`;
    return sendDocument(reply, { locale, title, style: STYLE, body });
  });
};
