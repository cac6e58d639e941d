import type { ConnectivityRecord } from './connectivity.types';

export type { ConnectivityRecord } from './connectivity.types';

export const onConnectivityChange = (
  listener: (record: ConnectivityRecord) => void,
): (() => void) => {
  const tell = () =>
    listener(
      navigator.onLine
        ? { isConnected: true, type: 'wifi', details: { isConnectionExpensive: false } }
        : { isConnected: false, type: 'none', details: null },
    );
  window.addEventListener('online', tell);
  window.addEventListener('offline', tell);
  tell();
  return () => {
    window.removeEventListener('online', tell);
    window.removeEventListener('offline', tell);
  };
};
