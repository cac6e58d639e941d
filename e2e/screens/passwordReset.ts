import type { Screen } from '../support/screenTable';

const email = 'jordan@mail.test';

export const screens: Screen[] = [
  { route: 'launch/resetPasswordEmailEntry', consumer: 'nobody', see: 'Password reset' },
  {
    route: 'launch/requestPasswordReset',
    consumer: 'nobody',
    params: { resetEmail: email },
    see: ['a code to reset your password', email],
  },
  {
    route: 'launch/resetPasswordCheck',
    consumer: 'nobody',
    params: { sendBy: 'SMS' },
    see: 'code we sent you by SMS',
  },
  {
    route: 'launch/emailRecoveryPrompt',
    consumer: 'nobody',
    params: { email, resetToken: '123456' },
    see: 'Verify your identity',
  },
  { route: 'launch/resetPassword', consumer: 'nobody', see: 'Reset password' },
];
