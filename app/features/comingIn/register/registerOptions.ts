import { getResetToLaunchBackButton } from '#/core/navigation/backButtons';
import { onboardingNavigationOptions } from '#/core/navigation/headerConfig';
import type { RouteOptions } from '#/core/navigation/presets';

export interface RegisterParams {
  registrationRedesignEnabled?: boolean;
  fromLogin?: boolean;
}

/** The redesigned sign-up draws its own header. */
export const getRegisterOptions =
  ({ isGuestModeOn = false } = {}): RouteOptions =>
  ({ navigation, route }) => {
    const { registrationRedesignEnabled, fromLogin }: RegisterParams = route.params ?? {};
    if (registrationRedesignEnabled) return { headerShown: false };
    return {
      ...onboardingNavigationOptions,
      ...(!fromLogin && !isGuestModeOn && { headerLeft: getResetToLaunchBackButton(navigation) }),
    };
  };
