/*
 * Serves the posts and video players that content pages embed, as small HTML documents, along with
 * a script and a description of a video. Posts have one fixed poster and vary by picture and
 * locale, while a player takes its store from the end of the video's id. Markup is put together
 * from strings, and sendMarkup sets the shared head before it. The embed script relies on the post
 * route, as it fetches that page and takes its article.
 */
import type { FastifyInstance, FastifyReply, FastifyRequest } from 'fastify';

import { videoUrlOf } from '../ads/video';
import { notFound } from '../errors';
import { hostOf, logoOf, pictureOf } from '../links';
import { audienceOf, lastOf } from '../records/audience';
import { SETTINGS } from '../shop/settings';
import { findStore, type Store } from '../shop/stores';
import { inLanguage, type Wording } from '../shop/wording';

const HEAD =
  '<!doctype html><meta charset="utf-8"><meta name="viewport" content="width=device-width">' +
  '<style>body{margin:0;font:14px/1.4 system-ui,sans-serif;color:#15181f}</style>';

/**
 * Looked up once, as the module loads. The store has to exist by then, because byline reads its
 * slug for each post.
 */
const POSTER = findStore(20_024)!;

const CAPTION: Wording = [
  'Packed and ready. Which one is coming with you?',
  'La valise est prête. Lequel part avec vous\u00a0?',
  'Valigia pronta. Quale viene con te?',
  'Maleta lista. ¿Cuál se va contigo?',
];

/**
 * Dots take the place of hyphens, so a slug like 'two-words' becomes 'two.words'.
 */
const handleOf = ({ slug }: Store) => slug.replaceAll('-', '.');

const byline = (store: Store, host: string) =>
  '<div style="display:flex;align-items:center;gap:10px;padding:12px">' +
  `<img alt="" src="${logoOf(store, host)}" style="width:28px;padding:4px;border-radius:50%;background:#f4f1ea">` +
  `<b>${handleOf(store)}</b></div>`;

/**
 * The subject names the picture, not a stored post. The article element matters: EMBED_SCRIPT
 * searches the fetched page for it and leaves the quote alone if there is none.
 */
const post = (subject: string, locale: string, host: string) =>
  `<article style="max-width:540px;margin:auto;border:1px solid #ddd;border-radius:16px;overflow:hidden">${byline(POSTER, host)}` +
  `<img alt="" src="${pictureOf(subject, 'square', host)}" style="display:block;width:100%;aspect-ratio:1">` +
  `<p style="margin:12px"><b>${handleOf(POSTER)}</b> ${inLanguage(CAPTION, locale)}</p></article>`;

/** Puts the post, as its own page has it, in the place of the quote. */
const EMBED_SCRIPT = `document.querySelectorAll('blockquote').forEach(async quote => {
  const page = await (await fetch(quote.querySelector('a').href)).text();
  const post = new DOMParser().parseFromString(page, 'text/html').querySelector('article');
  if (!post) return;
  document.body.style.cssText = 'margin:0;font:14px/1.4 system-ui,sans-serif;color:#15181f';
  document.documentElement.style.overflow = 'hidden';
  quote.replaceWith(post);
});`;

/**
 * The button covers the whole frame, so a tap anywhere reaches it. The class 'on' hides the cover
 * and the play sign while the video runs.
 */
const PLAYER_STYLE =
  'body{height:100vh;overflow:hidden;color:#fff}video,button,header,img.cover{position:absolute;inset:0;width:100%;height:100%}' +
  'img.cover{object-fit:cover}header{bottom:auto;height:auto;background:linear-gradient(#000a,#0000);padding-bottom:24px}' +
  'button{border:0;background:none;cursor:pointer}svg{width:64px}.on svg,.on .cover{display:none}';

/**
 * toggle returns true when it has just added 'on', so the first tap plays and the second pauses.
 * The parent page hears of both.
 */
const PLAYER_SCRIPT = `const video = document.querySelector('video');
document.querySelector('button').onclick = () => {
  if (document.body.classList.toggle('on')) video.play(); else video.pause();
  parent.postMessage({ tapped: true }, '*');
};`;

/** Every hosted video is the one that we have, behind a picture of its store. */
const player = (store: Store, shape: 'portrait' | 'wide', host: string) =>
  `<style>${PLAYER_STYLE}</style><body style="background:${SETTINGS[store.setting].floor}">` +
  `<video src="${videoUrlOf(host)}" preload="none" loop muted playsinline style="object-fit:cover"></video>` +
  `<img class="cover" alt="" src="${pictureOf(store.id, shape, host)}"><header>${byline(store, host)}</header>` +
  '<button aria-label="Play"><svg viewBox="0 0 64 64"><circle cx="32" cy="32" r="32" fill="#000a"/>' +
  `<path d="M25 19l22 13-22 13z" fill="#fff"/></svg></button><script>${PLAYER_SCRIPT}</script>`;

/** A video's id ends with that of its store. */
const storeOf = (text = '') => {
  // An id ending in 1000000000000020024 gives '20024', and so does a whole address with that
  // ending. Nothing may follow the id, or the last five characters no longer name the store.
  const store = findStore(text.slice(-5));
  if (!store) throw notFound('video');
  return store;
};

const sendMarkup = (reply: FastifyReply, markup: string) =>
  reply.type('text/html; charset=utf-8').send(HEAD + markup);

type With<Name extends string> = FastifyRequest<{ Params: Record<Name, string> }>;

/** Stand-ins for the services whose posts and videos the pages embed, each under its host name. */
export const embeds = async (server: FastifyInstance) => {
  // The id is taken from the path, so a query such as '?shared=1' doesn't alter the picture.
  server.get('/content/posts/:locale/:id', async (request: With<'locale' | 'id'>, reply) => {
    const { host, locale } = audienceOf(request, request.params.locale);
    return sendMarkup(reply, post(request.params.id, locale, host));
  });

  // The handlers don't read the service: every service name gets the same script and players.
  const base = '/content/embeds/:service';
  server.get(`${base}/embed.js`, async (_request, reply) =>
    reply.type('text/javascript').send(EMBED_SCRIPT),
  );
  server.get(`${base}/oembed`, async request => {
    // Without an address, storeOf falls back to an empty text.
    const store = storeOf(lastOf(request, 'url'));
    return { title: `A day with ${store.name}`, author_name: handleOf(store) };
  });
  // The two paths differ just in the shape of the cover. 'as const' keeps the shapes as literals,
  // which player's parameter type demands.
  for (const [path, shape] of [
    ['embed/v2', 'portrait'],
    ['embed', 'wide'],
  ] as const) {
    server.get(`${base}/${path}/:id`, async (request: With<'id'>, reply) =>
      sendMarkup(reply, player(storeOf(request.params.id), shape, hostOf(request))),
    );
  }
};
