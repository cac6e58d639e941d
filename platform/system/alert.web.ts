import type { AlertButton, AlertOptions } from 'react-native';

export type { AlertButton };

const STYLES = `
.app-alert { border: 0; border-radius: 14px; padding: 24px 20px 12px; width: min(300px, 80vw);
  box-sizing: border-box; font: 15px/1.4 system-ui, sans-serif; color: #15181F; text-align: center; }
.app-alert::backdrop { background: rgba(21, 24, 31, 0.45); }
.app-alert h2 { font-size: 17px; margin: 0 0 8px; }
.app-alert p { margin: 0 0 16px; white-space: pre-line; }
.app-alert img { width: 100%; border-radius: 8px; margin: 0 0 12px; }
.app-alert button { display: block; width: 100%; min-height: 44px; border: 0; background: none;
  font: inherit; font-weight: 600; color: #3447C2; cursor: pointer; }
.app-alert button:focus-visible { outline: 2px solid #2B62C9; outline-offset: -2px; border-radius: 8px; }
.app-alert button[data-style=cancel] { font-weight: 400; }
.app-alert button[data-style=destructive] { color: #C22E3C; }`;

interface Waiting {
  title: string;
  message?: string;
  buttons: AlertButton[];
  options?: AlertOptions & { picture?: string };
}

const queue: Waiting[] = [];

const element = <Tag extends keyof HTMLElementTagNameMap>(tag: Tag, text?: string) => {
  const made = document.createElement(tag);
  if (text) made.textContent = text;
  return made;
};

const showNext = () => {
  const waiting = queue[0];
  if (!waiting) return;
  const { title, message, buttons, options } = waiting;

  const dialog = element('dialog');
  dialog.className = 'app-alert';
  dialog.setAttribute('role', 'alertdialog');
  dialog.setAttribute('aria-label', title || message || '');

  const close = (afterwards?: () => void) => {
    dialog.close();
    dialog.remove();
    queue.shift();
    afterwards?.();
    showNext();
  };

  dialog.append(element('style', STYLES), element('h2', title));
  if (options?.picture) {
    dialog.append(Object.assign(element('img'), { src: options.picture, alt: '' }));
  }
  if (message) dialog.append(element('p', message));
  for (const { text, style, onPress } of buttons) {
    const button = element('button', text ?? 'OK');
    button.dataset.style = style ?? 'default';
    button.onclick = () => close(() => onPress?.());
    dialog.append(button);
  }

  const dismiss = () => {
    if (options?.cancelable) close(options.onDismiss);
  };
  dialog.oncancel = event => {
    event.preventDefault();
    dismiss();
  };
  dialog.onclick = event => {
    if (event.target === dialog) dismiss();
  };

  document.body.append(dialog);
  dialog.showModal();
};

/** One dialog at a time, as on a phone; the others wait for their turn. */
export const showAlert = (
  title: string,
  message?: string,
  buttons?: AlertButton[],
  options?: Waiting['options'],
) => {
  queue.push({ title, message, buttons: buttons?.length ? buttons : [{ text: 'OK' }], options });
  if (queue.length === 1) showNext();
};
