/** The object whose `postMessage(text)` lets a page speak to the app. */
export const PAGE_BRIDGE = 'LumoraReactNativeWebView';

/**
 * A phone's web view knows its bridge under another name, and may supply it only after this has run. Where nobody
 * listens, Android's is there without its function.
 */
export const BRIDGE_ALIAS = `Object.defineProperty(window, '${PAGE_BRIDGE}', {
  configurable: true,
  get: function () {
    var bridge = window.ReactNativeWebView;
    return bridge && bridge.postMessage ? bridge : undefined;
  },
});`;
