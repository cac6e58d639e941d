import { PAGE_BRIDGE } from '#/platform/pages/pageBridge';

/** Android's web view doesn't report the moves of a single-page site. */
export const LOCATION_CHANGE_SCRIPT = `(function () {
  if (window.tellsLumoraLocation) return;
  window.tellsLumoraLocation = true;
  var raise = function (name) { window.dispatchEvent(new Event(name)); };
  ['pushState', 'replaceState'].forEach(function (name) {
    var own = history[name];
    history[name] = function () {
      var result = own.apply(this, arguments);
      raise(name.toLowerCase());
      raise('locationchange');
      return result;
    };
  });
  window.addEventListener('popstate', function () { raise('locationchange'); });
  window.addEventListener('locationchange', function () {
    window.${PAGE_BRIDGE}.postMessage(JSON.stringify({ type: 'locationChange', payload: location.href }));
  });
})();`;

/** Tells the checkout's pages that they may ask for a log-in token. */
export const CAPABILITY_STATEMENT = 'window.canHandleLumoraTokenRequest = true;';

export const PAGE_HTML_REQUEST = `if (window.${PAGE_BRIDGE}) {
  window.${PAGE_BRIDGE}.postMessage(
    JSON.stringify({ type: 'innerHTML', payload: document.documentElement.innerHTML })
  );
}`;
