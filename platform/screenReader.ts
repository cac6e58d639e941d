import { AccessibilityInfo } from 'react-native';

export const isScreenReaderEnabled = (): Promise<boolean> =>
  AccessibilityInfo.isScreenReaderEnabled();
