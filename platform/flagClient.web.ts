import { settings } from '../app/shell/settings';
import { recordCall } from './calls.web';

const service = 'flags';

/** The local back-end keeps the flags, beside the back-ends that it stands for. */
export const flagClient = {
  configure: async (_config: Record<string, unknown>, _user: object): Promise<void> =>
    recordCall(service, 'configure'),
  identify: async (_user: object): Promise<void> => recordCall(service, 'identify'),
  allFlags: async (): Promise<Record<string, unknown>> => {
    const response = await fetch(
      new URL('/flags', settings.serverHostsByRegion[settings.defaultRegion]).href,
    );
    if (!response.ok) throw new Error(`The flag service answered ${response.status}`);
    return response.json();
  },
};
