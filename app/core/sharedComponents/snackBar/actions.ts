import { action } from '#/core/state/actions';
import type { SnackBarConfig } from './types';

export const QUEUE_SNACK_BAR = 'snackBar/QUEUE_SNACK_BAR';
export const SET_CURRENT_SNACK_BAR = 'snackBar/SET_CURRENT_SNACK_BAR';

declare module '#/core/state/actions' {
  interface ActionFields {
    [QUEUE_SNACK_BAR]: { snackBarConfig: SnackBarConfig };
    [SET_CURRENT_SNACK_BAR]: { snackBar: SnackBarConfig | null };
  }
}

/** Shows a short notice inside the screens that hold a container of its channel, once the earlier ones are over. */
export const queueSnackBar = (config: SnackBarConfig) =>
  action(QUEUE_SNACK_BAR, {
    snackBarConfig: { channel: 'default', displayType: 'DEFAULT', ...config },
  });

export const setCurrentSnackBar = (snackBar: SnackBarConfig | null) =>
  action(SET_CURRENT_SNACK_BAR, { snackBar });
