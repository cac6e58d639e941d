import { appAnalytics } from '#/platform/measuring/appAnalytics';
import { addBreadcrumb } from '#/platform/measuring/crashReporting';
import { marketing } from '#/platform/measuring/marketing';
import { productAnalytics } from '#/platform/measuring/productAnalytics';
import { logSocialEvent } from '#/platform/measuring/socialEvents';

export type EventProperties = Record<string, unknown>;

/** The main event stream, with title-case event names. */
export const amplitudeClient = {
  init: (key: string) => productAnalytics.init(key),
  logEvent: (name: string) => productAnalytics.logEvent(name),
  logEventWithProps: (name: string, properties?: EventProperties) =>
    productAnalytics.logEvent(name, properties),
  setUserId: (id: string) => productAnalytics.setUserId(id),
  setUserProperties: (properties: EventProperties) =>
    productAnalytics.setUserProperties(properties),
};

// Two of these differ from the funnel events of the same steps below.
const registrationScreenEvents = new Map([
  ['register', 'screen_view_reg_create'],
  ['verify', 'screen_view_reg_enter_sms'],
  ['registerName', 'screen_view_your_details'],
  ['registerAddressSearch', 'screen_view_address'],
  ['termsModal', 'screen_view_reg_terms'],
]);

const preApprovalStep = (name: string) => (parameters?: EventProperties) =>
  appAnalytics.logEvent(name, parameters);

const registrationStep = (name: string) => (parameters?: EventProperties) => {
  appAnalytics.logEvent(name, parameters);
  marketing.track(name, parameters);
};

const userPropertyText = (value: unknown) =>
  // oxlint-disable-next-line typescript/no-base-to-string -- texts, numbers, booleans and lists of them
  value === null || value === undefined ? '' : String(value);

/** Feeds app analytics, marketing, social events and the crash reports' breadcrumbs, with snake-case event names. */
export const analyticsTracker = {
  init: () => appAnalytics.setCollectionEnabled(true),
  trackEvent: (name: string, parameters?: EventProperties) => {
    appAnalytics.logEvent(name, parameters);
    marketing.track(name, parameters ?? {});
  },
  fbTrackEvent: (name: string, parameters?: EventProperties) =>
    appAnalytics.logEvent(name, parameters),
  setPeopleProperties: (properties: EventProperties = {}) => {
    marketing.updateUser(properties);
    Object.entries(properties).forEach(([name, value]) =>
      appAnalytics.setUserProperty(name, userPropertyText(value)),
    );
  },
  identifyUser: ({ userId }: { userId: string }) => appAnalytics.setUserId(userId),
  trackScreen: (screenName: string) => {
    addBreadcrumb({ category: 'navigation', message: `Screen: ${screenName}` });
    appAnalytics.logScreenView({ screen_name: screenName, screen_class: screenName });
    marketing.track(`screenViewed_${screenName}`, {});
    const event = registrationScreenEvents.get(screenName);
    if (event) appAnalytics.logEvent(event);
  },
  fbEventCompleteRegistration: () => logSocialEvent('fb_mobile_complete_registration'),
  setDeviceId: (deviceId: string) => marketing.updateUser({ deviceId }),
  preApprovalStarted: preApprovalStep('pre_approval_started'),
  preApprovalCreated: preApprovalStep('pre_approval_created'),
  preApprovalCreatedPostIdCheck: preApprovalStep('pre_approval_created_post_id_check'),
  preApprovalCancelled: preApprovalStep('pre_approval_cancelled'),
  preApprovalRedeemed: preApprovalStep('pre_approval_redeemed'),
  registrationScreenCreate: registrationStep('screen_view_reg_create'),
  registrationScreenEnterSms: registrationStep('screen_view_reg_enter_sms'),
  registrationScreenYourDetails: registrationStep('screen_view_reg_your_details'),
  registrationScreenAddress: registrationStep('screen_view_reg_address'),
  registrationScreenTerms: registrationStep('screen_view_reg_terms'),
};
