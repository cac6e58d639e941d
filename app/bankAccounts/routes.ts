/*
 * Sets how each bank account route is presented: as a profile card, a slide with a close button or
 * a sheet. The keys are the names passed to navigate, so renaming one means changing its callers
 * too.
 */
import { profileCard, sheet, slideWithCloseButton } from '../navigation/presets';
import { unbuilt } from '../navigation/route';

export const bankAccountsRoutes = {
  addBankAccount: unbuilt(profileCard),
  bankAccountErrorEligibility: unbuilt(profileCard),
  bankAccountErrorAddBank: unbuilt(profileCard),
  selectBankAccount: unbuilt(slideWithCloseButton),
  bankAccountErrorAccountSelectGeneric: unbuilt(slideWithCloseButton),
  bankAccountErrorAccountSelectNoAccounts: unbuilt(slideWithCloseButton),
  bankAccountSuccessAccountSelect: unbuilt(slideWithCloseButton),
  bankAccountPaymentSuccessPending: unbuilt(slideWithCloseButton),
  updateBankAccountBottomSheet: unbuilt(sheet),
  selectPaymentMethodBottomSheet: unbuilt(sheet),
};
