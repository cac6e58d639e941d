import type { Screen } from '../support/screenTable';

const email = 'jordan@mail.test';

export const screens: Screen[] = [
  { route: 'appLoad', consumer: 'nobody', see: 'Loading' },
  { route: 'launch/login', consumer: 'nobody', see: "I don't know my password" },
  {
    route: 'launch/login',
    consumer: 'nobody',
    phone: { flagSet: 'older' },
    see: "I don't know my password",
  },
  { route: 'launch/loginDecline', consumer: 'nobody', see: 'cannot be accessed right now' },
  {
    route: 'launch/passwordResetRequired',
    consumer: 'nobody',
    params: { request: { consumerEmail: email } },
    see: `a reset link to ${email}`,
  },
  {
    route: 'launch/twoFactorAuthPrompt',
    consumer: 'nobody',
    params: { email, mobile: '14155550132' },
    see: ['Verify your account', email],
  },
  {
    route: 'launch/twoFactorAuthCheck',
    consumer: 'nobody',
    params: { email, sendBy: 'SMS' },
    see: 'Resend SMS code',
  },
  { route: 'pinCodeLogin', consumer: 'nobody', see: 'Enter your pincode to login' },
  { route: 'biometricsCompatLoginScreen', consumer: 'nobody', see: 'Touch fingerprint sensor' },
  {
    route: 'launch/quickLoginOptionsPrompt',
    consumer: 'jordan',
    params: { shouldPromptForTouchId: true, shouldPromptForPinLogin: true },
    see: ['Enable Fingerprint recognition', 'Set up a PIN code'],
  },
  { route: 'launch/biometricsRegistrationPrompt', consumer: 'jordan', see: 'an even faster login' },
  { route: 'launch/pinCodePrompt', consumer: 'jordan', see: 'Choose a 4-digit code' },
  { route: 'launch/pinCodeRegistration', consumer: 'jordan', see: 'Set up a PIN code' },
  { route: 'pinCodeEnable', consumer: 'jordan', see: 'Set up a PIN code' },
  { route: 'biometricsBottomSheet', consumer: 'jordan', see: 'Enable Fingerprint recognition' },
];
