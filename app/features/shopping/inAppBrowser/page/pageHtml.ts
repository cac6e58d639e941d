import { Deflate } from 'pako';

/** A call takes only so many arguments. */
const CHUNK = 0x2000;

const bytesToBase64 = (bytes: Uint8Array) => {
  let text = '';
  for (let start = 0; start < bytes.length; start += CHUNK) {
    // Phones take ten times as long to spread them.
    text += Reflect.apply(String.fromCharCode, null, bytes.subarray(start, start + CHUNK));
  }
  return btoa(text);
};

/** What a cheap phone packs in less than a tenth of a second. */
const PART = 0x4000;

/** A shop's page takes such a phone seconds, so after each part whatever else waits gets its turn. */
export const gzipInBase64 = async (text: string) => {
  const bytes = new TextEncoder().encode(text);
  const gzip = new Deflate({ gzip: true });
  for (let start = 0; start < bytes.length; start += PART) {
    gzip.push(bytes.subarray(start, start + PART));
    await new Promise(resolve => setTimeout(resolve));
  }
  gzip.push(new Uint8Array(), true);
  return bytesToBase64(gzip.result);
};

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
