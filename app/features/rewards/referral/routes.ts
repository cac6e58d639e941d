import { headerCard, legalPage } from '#/core/navigation/presets';
import { mainRoute } from '#/core/navigation/route';

export const referralRoutes = {
  referral: mainRoute(headerCard, () =>
    import('./screens/ReferralContainerV2').then(file => file.ReferralContainerV2),
  ),
  referralTandC: mainRoute(legalPage, () =>
    import('./screens/ReferralTandCWebView').then(file => file.ReferralTandCWebView),
  ),
};
