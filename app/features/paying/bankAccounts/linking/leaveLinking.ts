import { NavigationService } from '#/core/navigation/NavigationService';
import { closeScreens, isOnShow } from '#/core/navigation/presence';

/** Closes an error screen and the step under it: back to where linking began. */
export const leaveLinking = () => {
  closeScreens(
    'bankAccountErrorAccountSelectGeneric',
    'bankAccountErrorAccountSelectNoAccounts',
    'selectBankAccount',
    'addBankAccount',
  );
};

/** The selection's event is sent when its accounts have come. */
export const selectionParams = (achExperimentCopy: boolean) => ({
  bypassEventLog: true,
  achExperimentCopy,
});

/** From the error screen. The selection takes the place of the step under it, so that linking stays one screen deep. */
export const returnToSelection = (achExperimentCopy: boolean) => {
  closeScreens('bankAccountErrorAccountSelectGeneric', 'addBankAccount');
  if (!isOnShow('selectBankAccount'))
    NavigationService.navigate('selectBankAccount', selectionParams(achExperimentCopy));
};
