import type { SnackBarConfig } from './types';

export const QUEUE_SNACK_BAR = 'snackBar/QUEUE_SNACK_BAR';
export const SET_CURRENT_SNACK_BAR = 'snackBar/SET_CURRENT_SNACK_BAR';

/** Shows a short notice inside the screens that hold a container of its channel, once the earlier ones are over. */
export const queueSnackBar = (config: SnackBarConfig) => ({
  type: QUEUE_SNACK_BAR,
  snackBarConfig: { channel: 'default', displayType: 'DEFAULT', ...config } as SnackBarConfig,
});

export const setCurrentSnackBar = (snackBar: SnackBarConfig | null) => ({
  type: SET_CURRENT_SNACK_BAR,
  snackBar,
});
