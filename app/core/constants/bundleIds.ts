const IOS = 'example.lumora.consumer';
const ANDROID = 'example.lumora.mobile';

export const PRODUCTION_BUNDLE_IDS_IOS = [
  IOS,
  `${IOS}-uk`,
  `${IOS}-us`,
  'example.varnel.app-eu-release',
];

export const PRODUCTION_BUNDLE_IDS_ANDROID = [
  ANDROID,
  `${ANDROID}.uk`,
  `${ANDROID}.us`,
  `${ANDROID}.eu`,
];

export const TPI_BUNDLE_IDS_IOS = [`${IOS}-tpi`, `${IOS}-tpi-uk`, `${IOS}-tpi-us`];

export const TPI_BUNDLE_IDS_ANDROID = [`${ANDROID}.tpi`, `${ANDROID}.tpi.uk`, `${ANDROID}.tpi.us`];

/** Counts as a TPI build, so that the help desk lists the consumer's messages there too. */
export const BROWSER_BUNDLE_ID = 'example.lumora.browser';
