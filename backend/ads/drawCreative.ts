/*
 * Builds ad images as SVG text. The sheet gives the frame, the font and a default ink, picture and
 * words make the pieces laid on it, and the three drawings combine them with a campaign's wording
 * in the given locale. Pieces are joined in array order and later ones paint over earlier ones, so
 * backgrounds and art must come before the text.
 */
import { readFileSync } from 'node:fs';

import { escapeHtml } from '../pages';
import { inLanguage } from '../shop/wording';
import { type Campaign, callToAction, disclosure } from './campaigns';
import { coloursOf, DARK } from './colours';

const FONT = '@expo-google-fonts/figtree/700Bold/Figtree_700Bold.ttf';

/**
 * The font file as base64, kept for the life of the module so that one successful read serves all
 * later sheets.
 */
let font: string | undefined;

// A picture can load nothing: it carries its font and its drawing.
export const sheet = (width: number, height: number, ink: string, content: string[]) => {
  font ??= readFileSync(require.resolve(FONT)).toString('base64');
  // Content goes in as markup, so its text must be escaped beforehand, as words does. Pieces
  // without a fill of their own inherit ink from the group.
  return (
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">` +
    `<style>@font-face{font-family:Ad;src:url(data:font/ttf;base64,${font})}</style>` +
    `<g font-family="Ad,sans-serif" fill="${ink}">${content.join('')}</g></svg>`
  );
};

/**
 * Base64 keeps the inner drawing's quotes and tags from breaking the outer markup. There is no x,
 * so a caller that wants the picture elsewhere wraps it in a translated group.
 */
export const picture = (svg: string, y: number, width: number, height: number) =>
  `<image y="${y}" width="${width}" height="${height}" href="data:image/svg+xml;base64,${Buffer.from(svg).toString('base64')}"/>`;

/**
 * The text is escaped, but more lands in the tag as raw attributes and must be well-formed. The y
 * is the baseline of the letters, not their top.
 */
export const words = (text: string, x: number, y: number, size: number, more = '') =>
  `<text x="${x}" y="${y}" font-size="${size}" ${more}>${escapeHtml(text)}</text>`;

/** Words on the free half of the store's picture. Without a caption, the corner below is left to a countdown. */
export const drawBanner = ({ store, headline, caption }: Campaign, locale: string, art: string) =>
  sheet(716, 308, coloursOf(store).ink, [
    picture(art, -34, 716, 358),
    words(store.name.toUpperCase(), 32, 58, 20, 'letter-spacing="2.5"'),
    ...inLanguage(headline, locale)
      .split('\n')
      .map((line, index) => words(line, 31, 116 + index * 50, 46)),
    caption ? words(inLanguage(caption, locale), 32, 208, 21) : '',
    words(disclosure(locale), 696, 36, 20, 'text-anchor="end" opacity=".85"'),
  ]);

/** A storefront's banner, which is too low to put words on the picture. */
export const drawLowBanner = ({ store, headline }: Campaign, locale: string, art: string) =>
  sheet(716, 186, DARK, [
    `<rect width="716" height="186" fill="${coloursOf(store).glow}"/>`,
    `<g transform="translate(476)">${picture(art, -36, 240, 240)}</g>`,
    ...inLanguage(headline, locale)
      .split('\n')
      .map((line, index) => words(line, 32, 82 + index * 48, 42)),
    words(disclosure(locale), 460, 32, 20, 'text-anchor="end" opacity=".7"'),
  ]);

/** The banner network's strip. */
export const drawStrip = ({ store, headline }: Campaign, locale: string, art: string) => {
  // The button has no fill and so takes ink, while its label takes wall, the reverse of the strip
  // around it. The label's x of 627 is the button's middle: 556 + 142 / 2.
  const { wall, ink } = coloursOf(store);
  return sheet(716, 112, ink, [
    `<rect width="716" height="112" fill="${wall}"/>`,
    picture(art, -8, 128, 128),
    words(`${disclosure(locale)} · ${store.name}`, 148, 44, 20, 'opacity=".85"'),
    words(inLanguage(headline, locale), 148, 80, 26),
    '<rect x="556" y="30" width="142" height="52" rx="26"/>',
    words(callToAction(locale), 627, 64, 22, `text-anchor="middle" fill="${wall}"`),
  ]);
};
