import type { StyleProp, TextStyle } from 'react-native';

import type { RouteName } from '#/core/navigation/routeParams';

export const SNACKBAR_DEFAULT_DURATION = 4000;

export interface SnackBarConfig {
  /** Only containers of this channel show the snack bar. */
  channel?: string;
  displayType?: 'DEFAULT' | 'SUCCESS' | 'ERROR';
  headline?: string;
  message?: string;
  ctaText?: string;
  /** The screen that the call to action opens. */
  navigationAction?: { routeName: RouteName; params?: object };
  ctaAction?: () => void;
  fontStyle?: StyleProp<TextStyle>;
  duration?: number;
}
