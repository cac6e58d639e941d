import type { HostInstance } from 'react-native';

/** The Tab key passes it by too (web/keyboard.ts). */
export const hideFromReaders = (view: HostInstance, isHidden: boolean) => {
  (view as unknown as HTMLElement).ariaHidden = isHidden ? 'true' : null;
};
