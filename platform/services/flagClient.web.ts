import { settings } from '#/core/config/settings';
import { readPhoneChoice } from '../device/phoneChoice.web';
import { recordCall } from '../measuring/calls.web';

const service = 'flags';

/** Who the flags are for. */
let user: object = {};

/** The local back-end keeps the flags, beside the back-ends that it stands for. */
export const flagClient = {
  configure: async (_config: Record<string, unknown>, forUser: object): Promise<void> => {
    user = forUser;
    recordCall(service, 'configure');
  },
  identify: async (forUser: object): Promise<void> => {
    user = forUser;
    recordCall(service, 'identify');
  },
  allFlags: async (): Promise<Record<string, unknown>> => {
    const url = new URL('/flags', settings.serverHostsByRegion[settings.defaultRegion]).href;
    const { flagSet, guest } = readPhoneChoice();
    const response = await fetch(url, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json' },
      body: JSON.stringify({ ...user, flagSet, guest }),
    });
    if (!response.ok) throw new Error(`The flag service answered ${response.status}`);
    return response.json();
  },
};
