import { action } from '#/core/state/actions';

export const IS_ALERT_PRESENT = 'forceUpgrade/IS_ALERT_PRESENT';

declare module '#/core/state/actions' {
  interface ActionFields {
    [IS_ALERT_PRESENT]: { isAlertPresent: boolean };
  }
}

export const setIsAlertPresent = (isAlertPresent: boolean) =>
  action(IS_ALERT_PRESENT, { isAlertPresent });
