import { onNativeEvent } from '../nativeModule';

/** Calls back after each screenshot; gives back the remover. */
export const onScreenshot = (listener: () => void) =>
  onNativeEvent('ScreenshotHelper', 'screenshot', listener);
