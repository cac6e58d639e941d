import type { TextStyle } from 'react-native';

import { isWeb } from '#/core/helpers/platform';

/**
 * Takes off what a browser gives every text field: a width of 20 letters, and a ring around the focused one, which
 * the fields of the kit show in their own way. A long text ends in dots, as on a phone.
 */
export const bareField = isWeb
  ? ({ minWidth: 0, outlineStyle: 'none', textOverflow: 'ellipsis' } as object as TextStyle)
  : null;
