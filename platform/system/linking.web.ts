import { emitWorldEvent, onWorldEvent } from '../device/world.web';
import { recordCall } from '../measuring/calls.web';
import { isDynamicLink } from '../services/dynamicLinks.web';

/** The page's own address is no link: the app would open itself. */
export const getInitialURL = async (): Promise<string | null> => null;

export const onLink = (listener: (url: string) => void) => onWorldEvent('link', listener);

const OPENABLE = ['http:', 'https:', 'mailto:', 'tel:', 'sms:'];

export const openURL = async (url: string): Promise<unknown> => {
  recordCall('linking', 'openURL', url);
  const address = new URL(url);
  // A phone's system hands these straight back to the app.
  if (isDynamicLink(address)) return emitWorldEvent('link', url);
  const { protocol } = address;
  if (!OPENABLE.includes(protocol)) throw new Error(`Nothing opens ${protocol} here`);
  return window.open(url, '_blank', 'noopener');
};

export const openInBrowser = openURL;

export const openSettings = async () => recordCall('linking', 'openSettings');
