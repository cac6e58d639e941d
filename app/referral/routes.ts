import { headerCard, legalPage } from '../navigation/presets';
import { unbuilt } from '../navigation/route';

export const referralRoutes = {
  referral: unbuilt(headerCard),
  referralTandC: unbuilt(legalPage),
};
