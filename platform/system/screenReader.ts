import type { HostInstance } from 'react-native';

/** Keeps a view from screen readers, with all that is in it. iPhones do so themselves beside a modal view. */
export const hideFromReaders = (view: HostInstance, isHidden: boolean) =>
  view.setNativeProps({ importantForAccessibility: isHidden ? 'no-hide-descendants' : 'auto' });
