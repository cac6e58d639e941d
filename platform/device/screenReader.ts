import { AccessibilityInfo, type HostInstance, Platform } from 'react-native';

export const isScreenReaderEnabled = (): Promise<boolean> =>
  AccessibilityInfo.isScreenReaderEnabled();

/** For the text of a live region, which iOS doesn't know. Without a high priority, a screen that opens or closes cuts it off. */
export const announce = (text: string, priority?: 'high') => {
  if (Platform.OS === 'ios') {
    AccessibilityInfo.announceForAccessibilityWithOptions(text, { priority });
  }
};

/** Keeps a view from screen readers, with all that is in it. iPhones do so themselves beside a modal view. */
export const hideFromReaders = (view: HostInstance, isHidden: boolean) =>
  view.setNativeProps({ importantForAccessibility: isHidden ? 'no-hide-descendants' : 'auto' });
