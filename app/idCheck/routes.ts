/*
 * Maps the route names of the ID check to their presets and screens. A route with a screen hands
 * mainRoute a function around import(), so its module is asked for when that function is called
 * and not when this table is read. The then() picks the named export, since import() gives the
 * whole module. Entries under unbuilt carry at most a preset and no loader.
 */
import { alwaysAnimatedSheet, fadeModal, modal } from '../navigation/presets';
import { closedToLinks, mainRoute, unbuilt } from '../navigation/route';

/**
 * The keys are the names that navigation calls use, so renaming one breaks its callers.
 */
export const idCheckRoutes = {
  idCheckModal: unbuilt(fadeModal),
  idCheckVerifyAddress: unbuilt(fadeModal),
  auIdCheck: unbuilt(fadeModal),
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
  biometricContainer: unbuilt(),
  docTypeContainer: unbuilt(),
  resubmitProfileContainer: unbuilt(),
  resubmitAddressContainer: unbuilt(),
  biometricContainerV2: unbuilt(),
  docTypeContainerV2: unbuilt(),
};
