/*
 * Lists the idv screens, which share one preset; none of them has a loader in this table.
 */
import { slideWithHeader } from '../navigation/presets';
import { unbuilt } from '../navigation/route';

export const idvRoutes = {
  idvConfirmInfo: unbuilt(slideWithHeader),
  idvChangeDetails: unbuilt(slideWithHeader),
  idvWhyThis: unbuilt(slideWithHeader),
  idvResult: unbuilt(slideWithHeader),
  idvTryAgain: unbuilt(slideWithHeader),
  idvError: unbuilt(slideWithHeader),
};
