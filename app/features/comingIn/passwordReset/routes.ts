import { closedToLinks, route } from '#/core/navigation/route';

export const passwordResetRoutes = {
  // In the launch stack, which has their presentation: navigators/launch and navigators/guest
  resetPasswordEmailEntry: closedToLinks(
    route(() =>
      import('./screens/PasswordResetEmailEntry').then(file => file.PasswordResetEmailEntry),
    ),
  ),
  requestPasswordReset: closedToLinks(
    route(() =>
      import('./screens/RequestPasswordResetContainer').then(
        file => file.RequestPasswordResetContainer,
      ),
    ),
  ),
  resetPasswordCheck: closedToLinks(
    route(() =>
      import('./screens/PasswordResetCheckContainer').then(
        file => file.PasswordResetCheckContainer,
      ),
    ),
  ),
  emailRecoveryPrompt: closedToLinks(
    route(() =>
      import('./screens/EmailRecoveryContainer').then(file => file.EmailRecoveryContainer),
    ),
  ),
  resetPassword: closedToLinks(
    route(() =>
      import('./screens/PasswordResetContainer').then(file => file.PasswordResetContainer),
    ),
  ),
};
