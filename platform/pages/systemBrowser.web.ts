import { setAppHidden } from '../device/appVisibility.web';
import { playsIPhone } from '../device/phoneChoice.web';
import { getInsets } from '../device/screen.web';
import { emitWorldEvent } from '../device/world.web';
import { recordCall } from '../measuring/calls.web';

const STYLES = `
.system-browser { display: flex; flex-direction: column; width: 100%; height: auto; max-width: none;
  max-height: none; margin: 0; border: 0; padding: 0; font: 14px system-ui, sans-serif; color: #15181F; }
.system-browser::backdrop { background: none; }
.system-browser header { display: flex; align-items: center; background: #EDEFF3; padding-right: 56px; }
.system-browser header span { flex: 1; text-align: center; }
.system-browser button { width: 56px; height: 48px; border: 0; background: none; font-size: 28px; cursor: pointer; }
.system-browser iframe { flex: 1; width: 100%; border: 0; }`;

const FADE_DURATION = 200;

let closeOpenView: (() => void) | undefined;

const drawView = (url: string) => {
  const view = document.createElement('dialog');
  view.className = 'system-browser';
  view.ariaLabel = 'Browser';
  view.style.top = `${getInsets().top}px`;
  view.innerHTML =
    `<style>${STYLES}</style><header>` +
    '<button aria-label="Close the browser">×</button><span></span></header>' +
    '<iframe title="Browser page" sandbox="allow-scripts allow-forms"></iframe>';
  view.querySelector('span')!.textContent = new URL(url).host;
  view.querySelector('iframe')!.src = url;
  document.body.append(view);
  view.showModal();
  return view;
};

/**
 * Covers the phone's screen with the page, as the system's view does. A frame can't follow a
 * link into the app, so the page hands such a link over as the message `{ appLink }`.
 */
export const openSystemBrowser = (url: string) =>
  new Promise<void>(resolve => {
    recordCall('systemBrowser', 'open', url);
    const view = drawView(url);
    // Android's view is another app's. An iPhone's lies inside this one, and stays when a link opens.
    const leavesApp = !playsIPhone();
    const listening = new AbortController();

    const close = () => {
      if (listening.signal.aborted) return;
      listening.abort();
      closeOpenView = undefined;
      if (leavesApp) setAppHidden(false);
      view.animate({ opacity: 0 }, FADE_DURATION).onfinish = () => {
        view.close();
        view.remove();
        resolve();
      };
    };
    const followLink = ({ source, data }: MessageEvent<{ appLink?: unknown } | null>) => {
      if (source !== view.querySelector('iframe')?.contentWindow) return;
      if (typeof data?.appLink !== 'string') return;
      if (leavesApp) close();
      emitWorldEvent('link', data.appLink);
    };

    window.addEventListener('message', followLink, { signal: listening.signal });
    view.querySelector('button')?.addEventListener('click', close);
    view.addEventListener('cancel', event => {
      event.preventDefault();
      close();
    });
    closeOpenView = close;
    if (leavesApp) setAppHidden(true);
  });

export const dismissSystemBrowser = () => closeOpenView?.();
