import { alwaysAnimatedSheet, fadeModal, modal } from '#/core/navigation/presets';
import { closedToLinks, mainRoute, route } from '#/core/navigation/route';

export const idCheckRoutes = {
  idCheckModal: closedToLinks(
    mainRoute(fadeModal, () =>
      import('./generic/IdCheckContainer').then(file => file.IdCheckContainer),
    ),
  ),
  idCheckVerifyAddress: closedToLinks(
    mainRoute(fadeModal, () =>
      import('./resubmit/VerifyAddressContainer').then(file => file.VerifyAddressContainer),
    ),
  ),
  auIdCheck: closedToLinks(
    mainRoute(fadeModal, () =>
      import('./australia/AuIdCheckContainer').then(file => file.AuIdCheckContainer),
    ),
  ),
  idCheckVerifyAccountWebView: mainRoute(modal, () =>
    import('./components/IdCheckVerifyAccountContainer').then(
      file => file.IdCheckVerifyAccountContainer,
    ),
  ),
  licenceHelpModal: mainRoute(fadeModal, () =>
    import('./components/help/DriverLicenceHelp').then(file => file.DriverLicenceHelp),
  ),
  medicareHelpModal: mainRoute(fadeModal, () =>
    import('./components/help/MedicareHelp').then(file => file.MedicareHelp),
  ),
  countrySearch: closedToLinks(
    mainRoute(fadeModal, () =>
      import('./components/CountrySearch').then(file => file.CountrySearch),
    ),
  ),
  idCheckSkipBottomSheet: closedToLinks(
    mainRoute(alwaysAnimatedSheet, () =>
      import('./components/IdCheckSkipBottomSheet').then(file => file.IdCheckSkipBottomSheet),
    ),
  ),
  controlledChangeBottomSheet: closedToLinks(
    mainRoute(alwaysAnimatedSheet, () =>
      import('./components/ControlledChangeBottomSheet').then(
        file => file.ControlledChangeBottomSheet,
      ),
    ),
  ),

  // In the two stacks of the document scan, which have their presentation: navigators/mainStack
  biometricContainer: closedToLinks(
    route(() => import('./scan/BiometricContainer').then(file => file.BiometricContainer)),
  ),
  docTypeContainer: closedToLinks(
    route(() => import('./scan/DocTypeContainer').then(file => file.DocTypeContainer)),
  ),
  resubmitProfileContainer: closedToLinks(
    route(() =>
      import('./resubmit/ResubmitProfileContainer').then(file => file.ResubmitProfileContainer),
    ),
  ),
  resubmitAddressContainer: closedToLinks(
    route(() =>
      import('./resubmit/ResubmitAddressContainer').then(file => file.ResubmitAddressContainer),
    ),
  ),
  biometricContainerV2: closedToLinks(
    route(() => import('./scan/BiometricContainerV2').then(file => file.BiometricContainerV2)),
  ),
  docTypeContainerV2: closedToLinks(
    route(() => import('./scan/DocTypeContainer').then(file => file.DocTypeContainer)),
  ),
};
