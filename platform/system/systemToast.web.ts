import { recordCall } from '../measuring/calls.web';

export const showSystemToast = (text: string) => recordCall('systemToast', 'show', text);
