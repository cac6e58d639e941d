import { alwaysAnimatedSheet, fadeModal, modal } from '../navigation/presets';
import { unbuilt } from '../navigation/route';

export const idCheckRoutes = {
  idCheckModal: unbuilt(fadeModal),
  idCheckVerifyAddress: unbuilt(fadeModal),
  auIdCheck: unbuilt(fadeModal),
  idCheckVerifyAccountWebView: unbuilt(modal),
  licenceHelpModal: unbuilt(fadeModal),
  medicareHelpModal: unbuilt(fadeModal),
  countrySearch: unbuilt(fadeModal),
  idCheckSkipBottomSheet: unbuilt(alwaysAnimatedSheet),
  controlledChangeBottomSheet: unbuilt(alwaysAnimatedSheet),

  // In the two stacks of the document scan, which have their presentation: navigators/mainStack
  biometricContainer: unbuilt(),
  docTypeContainer: unbuilt(),
  resubmitProfileContainer: unbuilt(),
  resubmitAddressContainer: unbuilt(),
  biometricContainerV2: unbuilt(),
  docTypeContainerV2: unbuilt(),
};
