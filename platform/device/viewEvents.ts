import { onNativeEvent } from '../nativeModule';

/** The app's view shows again, as when a native screen over it has closed. */
export const onViewDidAppear = (listener: () => void) =>
  onNativeEvent('ReactViewEvent', 'viewDidAppear', listener);
