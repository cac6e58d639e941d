import { recordCall } from './calls.web';
import type { Marketing } from './marketing.types';

const service = 'marketing';
let currentEmail: string | null = null;

export const marketing: Marketing = {
  initialize: () => recordCall(service, 'initialize'),
  track: (name, dataFields) => recordCall(service, 'track', name, dataFields),
  updateUser: dataFields => recordCall(service, 'updateUser', dataFields),
  setEmail: email => {
    currentEmail = email;
    recordCall(service, 'setEmail', email);
  },
  updateEmail: email => {
    currentEmail = email;
    recordCall(service, 'updateEmail', email);
  },
  getEmail: async () => currentEmail,
  setAutoDisplayPaused: paused => recordCall(service, 'setAutoDisplayPaused', paused),
};
