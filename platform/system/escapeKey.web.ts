type Listener = () => boolean;

let listeners: Listener[] = [];

const handleKey = ({ key, repeat }: KeyboardEvent) => {
  if (key !== 'Escape' || repeat) return;
  // Alerts and the lists of pickers stand above everything, and close by themselves.
  if (document.querySelector('dialog[open], [aria-modal="true"]')) return;
  listeners.some(listener => listener());
};

/** The listener says whether it handled the key. The last one added is asked first. */
export const onEscapeKey = (listener: Listener) => {
  // Text fields keep their keys from bubbling.
  globalThis.document?.addEventListener('keydown', handleKey, { capture: true });
  listeners = [listener, ...listeners];
  return () => {
    listeners = listeners.filter(other => other !== listener);
  };
};
