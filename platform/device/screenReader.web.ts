import type { HostInstance } from 'react-native';

/** A page can't know. */
export const isScreenReaderEnabled = async (): Promise<boolean> => false;

/** Browsers say what a live region holds by themselves. */
export const announce = (_text: string, _priority?: 'high') => {};

/** The Tab key passes it by too (web/keyboard.ts). */
export const hideFromReaders = (view: HostInstance, isHidden: boolean) => {
  (view as unknown as HTMLElement).ariaHidden = isHidden ? 'true' : null;
};
