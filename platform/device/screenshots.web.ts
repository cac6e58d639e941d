import { onWorldEvent } from './world.web';

/** A page can't tell that its picture was taken: the button beside the phone does. */
export const onScreenshot = (listener: () => void) => onWorldEvent('screenshot', listener);
