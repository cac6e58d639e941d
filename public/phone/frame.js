import { byId, onClick } from './dom.js';

const app = byId('app');

export const tell = (kind, detail) =>
  app.contentWindow.postMessage({ kind, detail }, location.origin);

export const setAway = isAway => {
  if (byId('away').hidden === !isAway) return;
  byId('away').hidden = !isAway;
  tell('appState', isAway ? 'background' : 'active');
};

/** Leaves no step in the browser's history: its "Back" would lead from the app to an empty phone. */
const lead = address => app.contentWindow.location.replace(address);

/** Closes the app, so that what it has stored can be changed. */
export const closeApp = () =>
  new Promise(resolve => {
    byId('starting').hidden = false;
    byId('failed').hidden = true;
    app.addEventListener('load', resolve, { once: true });
    lead('about:blank');
  });

/** The page's own query goes along: it may name another back-end. */
export const openApp = () => {
  lead(`/${location.search}`);
};

/** The listener gets the address of the app's back-end, each time that the app has started. */
export const onAppStart = listener =>
  app.addEventListener('load', () => {
    // A frame whose server is gone has no document that could be read.
    if (app.contentDocument?.URL === 'about:blank') return;
    const backEnd = app.contentDocument && app.contentWindow.backEnd;
    byId('starting').hidden = byId('away').hidden = true;
    byId('failed').hidden = Boolean(backEnd);
    if (backEnd) listener(backEnd);
  });

export const readCalls = () => (app.contentDocument && app.contentWindow.recordedCalls?.()) ?? [];

const MARGIN = 16;

export const fitPhone = () => {
  const { offsetWidth, offsetHeight, style } = byId('phone');
  const scale = Math.min(1, (innerHeight - 2 * MARGIN) / offsetHeight);
  style.setProperty('--scale', scale);
  byId('stand').style.cssText =
    `width: ${offsetWidth * scale}px; height: ${offsetHeight * scale}px`;
};

addEventListener('resize', fitPhone);
addEventListener('message', ({ source, data }) => {
  if (source === app.contentWindow && data?.kind === 'left') setAway(true);
});
onClick('back', () => tell('back'));
onClick('home', () => setAway(true));
onClick('background', () => setAway(true));
onClick('return', () => setAway(false));
