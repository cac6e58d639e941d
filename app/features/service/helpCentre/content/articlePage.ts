import { settings } from '#/core/config/settings';
import { palette } from '#/core/styles/palette';

const TYPEFACE = 'Figtree';

const fontFace = (family: string, cut: string) => {
  const file = `${settings.siteHosts.lumoraFiles}/fonts/${TYPEFACE}-${cut}`;
  return `@font-face {
  font-family: '${family}'; font-display: swap; font-style: normal; font-weight: 400;
  src: url('${file}.woff2') format('woff2'), url('${file}.woff') format('woff');
}`;
};

/** The page around an article. */
export const INJECTED_HTML = (body: string) => `<!doctype html>
<html style="font-size: 16px; font-family: ${TYPEFACE}, Helvetica, Arial, sans-serif; line-height: 1.5; color: ${palette.black}">
<head>
<meta name="viewport" content="width=device-width, initial-scale=1, maximum-scale=1">
<style>
${fontFace(TYPEFACE, 'Regular')}
${fontFace(`${TYPEFACE} Bold`, 'Bold')}
img, iframe { max-width: 100%; }
img { height: auto; }
</style>
</head>
<body style="margin-left: 16px; margin-right: 16px">${body}</body>
</html>`;
