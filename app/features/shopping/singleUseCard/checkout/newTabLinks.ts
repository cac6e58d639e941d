import { recordError } from '#/platform/measuring/crashLog';
import { PAGE_BRIDGE } from '#/platform/pages/pageBridge';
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

export const openNewTabLink = (url: string) => {
  openURL(url).catch(recordError);
};
