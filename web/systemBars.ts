import { StatusBar } from 'react-native';

import { playsIPhone } from '#/platform/device/phoneChoice.web';
import { getInsets, hasNotch } from '#/platform/device/screen.web';

const SIGNS = `<svg width="62" height="12" fill="currentColor">
  <path d="M0 8h3v4H0zM4.5 6h3v6h-3zM9 3h3v9H9zM13.5 0h3v12h-3zM28 12l-7.5-9a12 12 0 0 1 15 0z"/>
  <rect x="40" y=".5" width="19" height="11" rx="3" fill="none" stroke="currentColor"/>
  <rect x="42" y="2.5" width="15" height="7" rx="1.5"/><path d="M60.5 4h1.5v4h-1.5z"/></svg>`;

const getStyles = (top: number) => `
  :host { position: fixed; inset: 0; z-index: 2147483647; pointer-events: none; color: #15181f; }
  .bar { display: flex; align-items: center; justify-content: space-between; height: ${top}px;
    padding: 0 ${hasNotch() ? 30 : 20}px; font: 600 ${hasNotch() ? 15 : 12}px system-ui, sans-serif; }
  .notch, .home { position: absolute; left: 50%; translate: -50%; border-radius: 16px; background: #000; }
  .notch { top: 9px; width: 112px; height: 30px; }
  .home { bottom: 8px; width: 134px; height: 5px; }`;

/** Draws the status bar over the app, and has the app keep clear of it as on a phone. */
export const showSystemBars = () => {
  const { top, bottom } = getInsets();

  // The safe-area library measures the padding of an element of its own, which a computer leaves at 0.
  // A phone's scrollbars lie over the screen; a computer's take room from it.
  const sheet = document.createElement('style');
  sheet.textContent = `body > [style*="safe-area-inset-top"] { padding: ${top}px 0 ${bottom}px !important; }
    * { scrollbar-width: none; }`;
  document.head.append(sheet);

  const bars = document.createElement('div');
  bars.ariaHidden = 'true';
  // Closed, so that its text is never taken for the app's.
  bars.attachShadow({ mode: 'closed' }).innerHTML = `<style>${getStyles(top)}</style>
    <div class="bar">${playsIPhone() ? '9:41' : '10:30'}${SIGNS}</div>
    ${hasNotch() ? '<div class="notch"></div>' : ''}${bottom > 0 ? '<div class="home"></div>' : ''}`;
  document.body.append(bars);

  StatusBar.setBarStyle = style => {
    bars.style.color = style === 'light-content' ? '#fff' : '';
  };
};
