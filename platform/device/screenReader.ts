import { AccessibilityInfo, Platform } from 'react-native';

export const isScreenReaderEnabled = (): Promise<boolean> =>
  AccessibilityInfo.isScreenReaderEnabled();

/** For the text of a live region, which iOS doesn't know. */
export const announce = (text: string) => {
  if (Platform.OS === 'ios') AccessibilityInfo.announceForAccessibility(text);
};
