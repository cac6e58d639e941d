import { parsePageMessage } from '#/features/shopping/inAppBrowser/page/pageMessage';
import { recordError } from '#/platform/measuring/crashLog';
import { PAGE_BRIDGE } from '#/platform/pages/pageBridge';
import type { WebViewMessage } from '#/platform/pages/webView.types';
import { openURL } from '#/platform/system/linking';

/** Tells the app of links that ask for a new tab. In the portal's own view they would replace the checkout. */
export const NEW_TAB_SCRIPT = `document.addEventListener('click', function (event) {
  var element = event.target;
  var parent = element.parentElement || {};
  if (element.target !== '_blank' && parent.target !== '_blank') return;
  event.preventDefault();
  window.${PAGE_BRIDGE}.postMessage(
    JSON.stringify({ type: 'newTabLink', payload: element.href || parent.href }));
}); true;`;

/** A page may post without a tap, so it can't start just any app. */
const OPENABLE = /^(https?|mailto|tel):/i;

export const openNewTabLink = ({ data }: WebViewMessage) => {
  const { type, payload: url } = parsePageMessage(data) ?? {};
  if (type !== 'newTabLink' || typeof url !== 'string' || !OPENABLE.test(url)) return;
  openURL(url).catch(recordError);
};
