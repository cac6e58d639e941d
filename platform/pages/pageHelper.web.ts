import { PAGE_BRIDGE } from './pageBridge';

/** The helper works only in a frame of this name. */
export const FRAME_NAME = 'web-view';

/** What the helper tells the view, as `{ webView: report }`. Any page can forge it. */
export type PageReport =
  | { kind: 'arrived'; url: string; status?: number }
  | { kind: 'parsed' | 'scrolled' }
  | { kind: 'asks' | 'moved'; url: string; replaces: boolean }
  | { kind: 'message'; text: string };

/**
 * A frame tells its holder nothing. This script, at the head of a page, does what a phone's web view
 * does from outside: it offers the bridge, runs the app's scripts, and leaves every load but a posted form to the view.
 */
export const PAGE_HELPER = `<script>(() => {
  if (window.name !== '${FRAME_NAME}' || parent === window) return;
  const tell = report => parent.postMessage({ webView: report }, '*');
  const ask = (url, replaces) =>
    tell({ kind: 'asks', url: new URL(url, document.baseURI).href, replaces });
  const isText = location.protocol === 'about:';

  window.${PAGE_BRIDGE} = { postMessage: text => tell({ kind: 'message', text: String(text) }) };
  window.open = url => (url && ask(url, false), null);

  // A shop that frames this page under the same name mustn't run scripts in it.
  const isApp = origin =>
    isText ||
    (URL.canParse(origin) && ['localhost', '127.0.0.1'].includes(new URL(origin).hostname));
  const run = eval;
  const hear = event => {
    const script = event.data?.webViewScript;
    if (event.source !== parent || typeof script !== 'string') return;
    // The page hears nothing of it, as on a phone.
    event.stopImmediatePropagation();
    if (isApp(event.origin)) run(script);
  };
  addEventListener('message', hear, true);

  addEventListener('click', event => {
    const link = event.target.closest?.('a[href]');
    if (!link || event.defaultPrevented || link.protocol === 'javascript:') return;
    event.preventDefault();
    const address = link.getAttribute('href');
    if (address.startsWith('#')) document.getElementById(address.slice(1))?.scrollIntoView();
    else ask(link.href, false);
  });
  window.navigation?.addEventListener('navigate', event => {
    if (event.destination.sameDocument || event.formData || !event.cancelable) return;
    event.preventDefault();
    ask(event.destination.url, event.navigationType !== 'push');
  });
  window.navigation?.addEventListener('currententrychange', ({ navigationType }) =>
    tell({ kind: 'moved', url: location.href, replaces: navigationType !== 'push' }),
  );

  const status = performance.getEntriesByType('navigation')[0]?.responseStatus;
  tell({ kind: 'arrived', url: location.href, status });
  addEventListener('DOMContentLoaded', () => tell({ kind: 'parsed' }));
  addEventListener('scroll', () => tell({ kind: 'scrolled' }), { once: true });
  document.currentScript.remove();
})()</script>`;
