import type { FastifyReply } from 'fastify';

const ENTITIES: Record<string, string> = {
  '&': '&amp;',
  '<': '&lt;',
  '>': '&gt;',
  '"': '&quot;',
  "'": '&#39;',
};

export const escapeHtml = (text: string) => text.replace(/[&<>"']/g, sign => ENTITIES[sign]);

interface Document {
  locale: string;
  title: string;
  style: string;
  body: string;
}

export const sendDocument = (reply: FastifyReply, { locale, title, style, body }: Document) =>
  reply
    .type('text/html; charset=utf-8')
    .send(
      `<!doctype html><html lang="${locale}"><meta charset="utf-8"><meta name="viewport" content="width=device-width">` +
        `<title>${escapeHtml(title)}</title><style>${style}</style>${body}`,
    );

interface PageLink {
  text: string;
  url: string;
}

/** A page for the app's web views: a title, some text, and where to go from there. */
export const sendPage = (
  reply: FastifyReply,
  title: string,
  text: string,
  links: PageLink[] = [],
) =>
  reply
    .type('text/html; charset=utf-8')
    .send(
      '<!doctype html><meta charset="utf-8"><meta name="viewport" content="width=device-width">' +
        `<title>${escapeHtml(title)}</title>` +
        '<style>body{font:17px/1.5 sans-serif;margin:24px}a{display:block;margin:16px 0;padding:12px;' +
        'border-radius:24px;background:#111;color:#fff;text-align:center;text-decoration:none}</style>' +
        `<h1>${escapeHtml(title)}</h1><p>${escapeHtml(text)}</p>` +
        links
          .map(({ text: label, url }) => `<a href="${escapeHtml(url)}">${escapeHtml(label)}</a>`)
          .join(''),
    );
