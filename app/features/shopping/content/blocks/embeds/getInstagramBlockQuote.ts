import { escapeHtml } from '#/core/helpers/escapeHtml';
import { servedAt } from '#/platform/pages/embeds';

export const INSTAGRAM_ORIGIN = 'https://www.instagram.com';

const shape = (width: number, height: number, radius: number) =>
  `<div style="width:${width}px;height:${height}px;margin:3px;border-radius:${radius}px;background:#f4f4f4"></div>`;

const CAMERA =
  '<svg width="50" height="50" viewBox="0 0 24 24" fill="none" stroke="#000" stroke-width="1.6">' +
  '<rect x="3" y="3" width="18" height="18" rx="5"/><circle cx="12" cy="12" r="4"/></svg>';

/** A loading picture, and the service's script that puts the post in its place. */
export const getInstagramBlockQuote = ({ url }: { url: string }) => {
  const permalink = `${escapeHtml(url)}?utm_source=ig_embed&amp;utm_campaign=loading`;
  const link = (colour: string, content: string) =>
    `<a href="${permalink}" target="_blank" style="display:block;color:${colour};text-decoration:none">${content}</a>`;
  return (
    `<blockquote class="instagram-media" data-instgrm-captioned data-instgrm-permalink="${permalink}" data-instgrm-version="14"` +
    ' style="margin:1px;padding:16px;border:1px solid #ddd;border-radius:3px;background:#fff;font:14px sans-serif;text-align:center">' +
    link(
      '#3897f0',
      `<div style="display:flex;align-items:center">${shape(40, 40, 20)}<div>${shape(100, 14, 4)}${shape(60, 14, 4)}</div></div>` +
        `<div style="padding:30% 0">${CAMERA}<p>View this post on Instagram</p></div>`,
    ) +
    link('#c9c8cd', 'A post shared by Instagram (@instagram)') +
    `</blockquote><script async src="${servedAt(`${INSTAGRAM_ORIGIN}/embed.js`)}"></script>`
  );
};
