import { recordCall } from '#/platform/measuring/calls.web';
import { pressHardwareBack } from '#/platform/system/backHandler.web';

const cancelAlert = () => {
  const alert = document.querySelector('dialog[open]');
  alert?.dispatchEvent(new Event('cancel'));
  return Boolean(alert);
};

/** An open `Modal` takes Escape for the back button, and keeps it from reaching the window. */
const closeModal = () => {
  let isTaken = true;
  const missed = () => (isTaken = false);
  window.addEventListener('keyup', missed);
  document.dispatchEvent(new KeyboardEvent('keyup', { key: 'Escape', bubbles: true }));
  window.removeEventListener('keyup', missed);
  return isTaken;
};

/** As on Android: the system's dialogs get the press first, and one that nobody takes leaves the app. */
export const pressBack = () => {
  if (cancelAlert() || closeModal() || pressHardwareBack()) return;
  recordCall('system', 'leaveApp');
  window.parent.postMessage({ kind: 'left' }, window.location.origin);
};
