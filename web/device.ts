import { AppState } from 'react-native';

import { readPhoneChoice } from '#/platform/device/phoneChoice.web';

const define = (target: object, name: string, get: () => unknown) =>
  Object.defineProperty(target, name, { configurable: true, get });

/** The browser pretends to be a phone with the chosen languages. Must run before the app's modules load. */
const { languages, system } = readPhoneChoice();
define(navigator, 'languages', () => languages);
define(navigator, 'language', () => languages[0]);

/** Ordinary monitors have a density of 1, at which every screen would take the layout of a very small phone. */
if (window.devicePixelRatio < 2) define(window, 'devicePixelRatio', () => 3);

if (system === 'ios') {
  // An iPhone is "inactive" on its way to the background, which is what the app waits for there.
  const listen = AppState.addEventListener.bind(AppState);
  AppState.addEventListener = (type, listener) =>
    listen(type, state => {
      if (state === 'background') listener('inactive');
      listener(state);
    });
}
