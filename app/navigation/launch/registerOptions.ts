import { getResetToLaunchBackButton } from '../backButtons';
import { onboardingNavigationOptions } from '../headerConfig';
import type { RouteOptions } from '../presets';

interface RegisterParams {
  registrationRedesignEnabled?: boolean;
  fromLogin?: boolean;
}

/** The redesigned sign-up draws its own header. */
export const getRegisterOptions =
  ({ isGuest }: { isGuest: boolean }): RouteOptions =>
  ({ navigation, route }) => {
    const { registrationRedesignEnabled, fromLogin }: RegisterParams = route.params ?? {};
    if (registrationRedesignEnabled) return { headerShown: false };
    return {
      ...onboardingNavigationOptions,
      ...(!fromLogin && !isGuest && { headerLeft: getResetToLaunchBackButton(navigation) }),
    };
  };
