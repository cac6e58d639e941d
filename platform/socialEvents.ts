import { nativeModule } from './nativeModule';

const native = nativeModule<{ logEvent(name: string): void }>('FacebookEventsHelper');

export const logSocialEvent = (name: string) => native?.logEvent(name);
