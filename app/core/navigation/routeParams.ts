import type { ScreenProps } from './lazyScreen';
import type { PropsOf } from './route';

/** The entries of every feature's `routes.ts`. `navigators/routes.ts` fills it. */
export interface Routes {}

export type ScreenName = keyof Routes;

export type TabName = 'stores' | 'ordersManagement' | 'walletTab' | 'loyalty' | 'myLumoraTab';

/** Routes that hold a navigator in place of a screen. Their params name a route inside: `{ screen, params }`. */
export type NavigatorName =
  | 'Main'
  | 'Guest'
  | 'launch'
  | 'tabRoot'
  | 'stores'
  | 'storesNavigator'
  | 'walletTab'
  | 'lumoraCardSearchStack'
  | 'myLumoraTab'
  | 'idCheckBiometric'
  | 'idCheckBiometricV2'
  | 'categoriesMenu'
  | 'shopModalStack';

/** Flows still name these; no navigator has them. */
type AbsentName = 'preApproval' | 'tutorialModal' | 'profileTutorialModal';

/** Read by headers and by the screen tracking, whatever the route. */
interface CommonParams {
  title?: string;
  backTitle?: string;
  /** Read by nobody: `showModal` adds it. */
  mode?: 'modal';
  logParams?: object;
  bypassEventLog?: boolean;
}

type Params<Props> = Props extends unknown ? Omit<Props, keyof ScreenProps> & CommonParams : never;
type OrNone<Own> = {} extends Own ? Own | undefined : Own;
type ParamsOf<Entry extends { getComponent: unknown; screen?: unknown }> = OrNone<
  Params<PropsOf<NonNullable<Entry['screen']>>>
>;

export type RouteParams = { [Name in ScreenName]: ParamsOf<Routes[Name]> } & Record<
  NavigatorName | AbsentName,
  object | undefined
>;

export type RouteName = keyof RouteParams;

/** The params may be left out where the screen requires none. */
export type ParamsArgument<Name extends RouteName> = undefined extends RouteParams[Name]
  ? [params?: RouteParams[Name]]
  : [params: RouteParams[Name]];
