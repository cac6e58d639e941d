import { goBackFrom, isOnShow } from '#/core/navigation/goBackFrom';
import { NavigationService } from '#/core/navigation/NavigationService';

/** The selection's event is sent when its accounts have come. */
export const selectionParams = (achExperimentCopy: boolean) => ({
  bypassEventLog: true,
  achExperimentCopy,
});

/** Closes an error screen and the step under it: back to where linking began. */
export const leaveRoad = () => {
  goBackFrom('bankAccountErrorAccountSelectGeneric', 'bankAccountErrorAccountSelectNoAccounts');
  goBackFrom('selectBankAccount', 'addBankAccount');
};

/** From the error screen. The selection takes the place of the step under it, so that the road stays one screen. */
export const returnToSelection = (achExperimentCopy: boolean) => {
  goBackFrom('bankAccountErrorAccountSelectGeneric');
  if (isOnShow('selectBankAccount')) return;
  goBackFrom('addBankAccount');
  NavigationService.navigate('selectBankAccount', selectionParams(achExperimentCopy));
};
