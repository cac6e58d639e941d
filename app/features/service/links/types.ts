import type { RouteName } from '#/core/navigation/routeParams';

/** The help centre opens by actions of its own. */
type HelpCentrePage =
  | 'helpCenter'
  | 'helpCenterSection'
  | 'helpCenterArticle'
  | 'newTicket'
  | 'viewTicket';

export type LinkedScreen = RouteName | HelpCentrePage;

/** What the path and the query of a link say. */
export type LinkParams = Partial<Record<string, string>>;

export interface DeepLinkRoute {
  /** Of a screen, as long as the link is one of the app's own: `screenName` in a link may be any text. */
  name: string;
  /** Become the params of the screen that opens. */
  options: Record<string, unknown>;
}
