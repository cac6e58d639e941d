import { lazyScreenWithParams } from '../navigation/lazyScreen';

export const passwordResetScreens = {
  resetPasswordEmailEntry: lazyScreenWithParams(() =>
    import('./screens/PasswordResetEmailEntry').then(file => file.PasswordResetEmailEntry),
  ),
  requestPasswordReset: lazyScreenWithParams(() =>
    import('./screens/RequestPasswordResetContainer').then(
      file => file.RequestPasswordResetContainer,
    ),
  ),
  resetPasswordCheck: lazyScreenWithParams(() =>
    import('./screens/PasswordResetCheckContainer').then(file => file.PasswordResetCheckContainer),
  ),
  emailRecoveryPrompt: lazyScreenWithParams(() =>
    import('./screens/EmailRecoveryContainer').then(file => file.EmailRecoveryContainer),
  ),
  resetPassword: lazyScreenWithParams(() =>
    import('./screens/PasswordResetContainer').then(file => file.PasswordResetContainer),
  ),
};
