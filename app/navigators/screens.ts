/*
 * Maps each route name to a getter for its screen component, with one shared placeholder for
 * routes that are not built yet. The Record type makes the compiler ask for an entry for each
 * ScreenName outside UnbuiltRoute, so building a screen means moving its name from that list into
 * a feature's map.
 */
import { inboxScreens } from '../inbox/routes';
import { legalScreens } from '../legal/routes';
import { loginScreens } from '../login/routes';
import type { GetScreen } from '../navigation/lazyScreen';
import type {
  GuestLaunchParams,
  GuestParams,
  LaunchParams,
  MainParams,
  NestedParams,
  StoresTabParams,
} from '../navigation/routeParams';
import type { UnbuiltRoute } from '../navigation/unbuiltRoutes';
import { UnbuiltScreen } from '../navigation/UnbuiltScreen';
import { onboardingScreens } from '../onboarding/routes';
import { passwordResetScreens } from '../passwordReset/routes';
import { profileScreens } from '../profile/routes';
import type { NavigatorRoute } from './navigatorRoutes';

export type ScreenName = Exclude<
  | keyof MainParams
  | keyof LaunchParams
  | keyof GuestLaunchParams
  | keyof GuestParams
  | keyof StoresTabParams
  | keyof NestedParams,
  NavigatorRoute
>;

/** The screen of each route, whichever stack has it. One line a feature: its `routes.ts` names its screens. */
export const screens: Record<Exclude<ScreenName, UnbuiltRoute>, GetScreen> = {
  ...inboxScreens,
  ...legalScreens,
  ...loginScreens,
  ...onboardingScreens,
  ...passwordResetScreens,
  ...profileScreens,
};

const getUnbuiltScreen: GetScreen = () => UnbuiltScreen;

/**
 * The cast is sound because the `in` test has just found the name in the map.
 */
export const getScreen = (name: ScreenName): GetScreen =>
  name in screens ? screens[name as keyof typeof screens] : getUnbuiltScreen;

export const preloadScreens = (...names: ScreenName[]) => {
  // Calls preload alone, not the getter; the placeholder's getter has none and is passed over.
  for (const name of names) void getScreen(name).preload?.();
};
