import { addEventListener } from '@react-native-community/netinfo';

import type { ConnectivityRecord } from './connectivity.types';

export type { ConnectivityRecord } from './connectivity.types';

/** Tells the present state at once, then every change, until the function that it returns is called. */
export const onConnectivityChange = (
  listener: (record: ConnectivityRecord) => void,
): (() => void) => addEventListener(listener);
