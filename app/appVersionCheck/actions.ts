/**
 * Carries whether the upgrade alert is present into the store.
 */
export const IS_ALERT_PRESENT = 'forceUpgrade/IS_ALERT_PRESENT';

export const setIsAlertPresent = (isAlertPresent: boolean) => ({
  type: IS_ALERT_PRESENT,
  isAlertPresent,
});
