/**
 * Steps after a login whose feature or screen doesn't exist yet. They are skipped, so that nothing waits for an
 * answer that can't come. Whoever builds one takes its line out; the file goes with the last.
 */
const stepsToCome = new Set<string>([
  // Screens of the prompts
  'registerForPushNotifications',
  'registerForPushNotificationsV2',
  'quickLoginOptionsPrompt',
  'biometricsRegistrationPrompt',
  'pinCodePrompt',
  'privacyPrompt',
  'preApprovedSpendPrompt',
  // Features that load something
  'ads', // also: the session's tick drops ads whose end date has passed
  'bankAccounts',
  'cashback',
  'favorites',
  'loyalty',
  'membership',
  'orders',
  'paymentMethods',
  'preApprovals',
  'promoEvents',
  'search',
  'store',
  'storefronts',
  // Features that finishingSteps.ts has to call, between the app key and the membership, or at its end
  'idCheck', // clears the last workflow after a sign-up, else starts "POST_LOGIN"
  'creditCheckConsent', // opens "creditCheckBottomSheet" for who hasn't consented
  'lumoraCard', // prefetches the card; its soft notification is in featureLoads.ts
]);

export const isBuilt = (step: string) => !stepsToCome.has(step);
