import { type GetScreen, lazyScreen } from './lazyScreen';
import type {
  GuestLaunchParams,
  GuestParams,
  LaunchParams,
  MainParams,
  NestedParams,
  StoresTabParams,
} from './routeParams';
import type { UnbuiltRoute } from './unbuiltRoutes';
import { UnbuiltScreen } from './UnbuiltScreen';

/** Routes that hold a navigator; the stack that has them names it. */
type NavigatorRoute =
  | 'launch'
  | 'tabRoot'
  | 'idCheckBiometricV2'
  | 'idCheckBiometric'
  | 'categoriesMenu'
  | 'shopModalStack';

export type ScreenName = Exclude<
  | keyof MainParams
  | keyof LaunchParams
  | keyof GuestLaunchParams
  | keyof GuestParams
  | keyof StoresTabParams
  | keyof NestedParams,
  NavigatorRoute
>;

/** The screen of each route, whichever stack has it. */
const screens: Record<Exclude<ScreenName, UnbuiltRoute>, GetScreen> = {
  inboxNotifications: lazyScreen(() =>
    import('../inbox/screens/InboxNotificationsContainer').then(
      file => file.InboxNotificationsContainer,
    ),
  ),
  messagingBottomSheet: lazyScreen(() =>
    import('../inbox/screens/MessagingBottomSheet').then(file => file.MessagingBottomSheet),
  ),
  launchRoot: lazyScreen(() =>
    import('../onboarding/screens/LaunchContainer').then(file => file.LaunchContainer),
  ),
  appLoad: lazyScreen(() =>
    import('../login/screens/AppLoadContainer').then(file => file.AppLoadContainer),
  ),
  onboarding: lazyScreen(() =>
    import('../onboarding/screens/OnboardingContainer').then(file => file.OnboardingContainer),
  ),
  login: lazyScreen(() => import('../login/screens/LoginMain').then(file => file.LoginMain)),
};

const getUnbuiltScreen: GetScreen = () => UnbuiltScreen;

export const getScreen = (name: ScreenName): GetScreen =>
  name in screens ? screens[name as keyof typeof screens] : getUnbuiltScreen;
