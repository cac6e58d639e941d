/** Names of the timed flows. */
export const SessionNames = {
  appStart: { appLoading: 'appStart.appLoading' },
  login: {
    requestAccessToken: 'login.accessTokenRequest',
    pinCode: 'login.pinCode',
    emailAndPassword: 'login.emailAndPassword',
    mobileAndPassword: 'login.mobileAndPassword',
    biometrics: 'login.biometrics',
    preload: 'login.preload',
    postAuth: 'login.postAuthorisation',
  },
  registration: { register: 'registration.register', verify: 'registration.verify' },
  resetPassword: {
    emailInformation: 'resetPassword.emailInformation',
    request: 'resetPassword.request',
    checkToken: 'resetPassword.checkToken',
    reset: 'resetPassword.reset',
  },
  emailRecovery: {
    check2FA: 'emailRecovery.2FAChallengeCheck',
    resetPassword: 'emailRecovery.resetPassword',
  },
  featureFlags: {
    configure: 'featureFlags.configure',
    identify: 'featureFlags.identify',
    load: 'featureFlags.load',
  },
  orderPayment: { card: 'orderPayment.card', bankAccount: 'orderPayment.bankAccount' },
  _2FA: { request: '2FA.codeRequest', verification: '2FA.CodeVerification' },
  createBarcode: 'barcode.createPreapprovalFlow',
  requestApplePayToken: 'applePay.tokenRequest',
  tokenizeCard: 'cards.tokenizeCard',
  shop: {
    preloadv1: 'shop.preloadv1',
    preloadv2: 'shop.preloadv2',
    productSearchShopFeedApi: 'shop.productSearchShopFeedApi',
    productSearchShopApi: 'shop.productSearchShopApi',
    storeSearchShopFeedApi: 'shop.storeSearchShopFeedApi',
    storeSearchShopApi: 'shop.storeSearchShopApi',
  },
} as const;

export const AttributeNames = { loginType: 'Login' } as const;

export const Attributes = {
  loginTypes: {
    autoLogin: 'Auto Login',
    mobileAndPassword: 'Mobile and Password',
    emailAndPassword: 'Email and Password',
    pincode: 'Pincode',
    biometrics: 'Biometrics',
  },
} as const;
