import { Platform } from 'react-native';

import { readPhoneChoice } from './phoneChoice.web';

/** `Platform.OS` stays "web": the libraries draw by it. Tests have a system of their own. */
export const getSystemName = (): string =>
  Platform.OS === 'web' ? readPhoneChoice().system : Platform.OS;

export const isIPad = false;
