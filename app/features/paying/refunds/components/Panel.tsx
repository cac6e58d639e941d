/*
 * Draws a padded, rounded box with a fixed style around its children.
 */
import { View, type ViewProps } from 'react-native';

import { s } from '#/core/styles/tachyons';

export const Panel = (props: Pick<ViewProps, 'children' | 'testID'>) => (
  <View {...props} style={[s.mt3, s.pa3, s.br3, s.bg_tertiary]} />
);
