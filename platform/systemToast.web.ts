import { recordCall } from './calls.web';

export const showSystemToast = (text: string) => recordCall('systemToast', 'show', text);
