import { gzip } from 'pako';

/** A call takes only so many arguments. */
const CHUNK = 0x2000;

const bytesToBase64 = (bytes: Uint8Array) => {
  let text = '';
  for (let start = 0; start < bytes.length; start += CHUNK) {
    text += String.fromCharCode(...bytes.subarray(start, start + CHUNK));
  }
  return btoa(text);
};

export const gzipInBase64 = (text: string) => bytesToBase64(gzip(text));

const removing = (pattern: RegExp) => (html: string) => html.replaceAll(pattern, '');

const removeStyles = removing(/<style[^>]*>.*?<\/style>/gis);
const removeScriptsWithoutProps = removing(/<script>.*?<\/script>/gis);
const removeNoScripts = removing(/<noscript[^>]*>.*?<\/noscript>/gis);
const removeLinks = removing(/<link[^>]*>/gi);
const removeComments = removing(/<!--.*?-->/gs);
const removeWhiteSpaces = (html: string) => html.replaceAll(/>\s+</g, '><');

const STEPS = [
  removeStyles,
  removeScriptsWithoutProps,
  removeNoScripts,
  removeLinks,
  removeComments,
  removeWhiteSpaces,
];

export const cleanHtml = (html: string) => STEPS.reduce((text, step) => step(text), html);

/** For a page that is sent on without what no reader sees. Favourites send it as it is. */
export const cleanHtmlAndCompress = (html: string) => gzipInBase64(cleanHtml(html));
