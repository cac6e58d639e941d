import type { ReactNode } from 'react';
import { ScrollView, View } from 'react-native';

import { dismissKeyboardOnDrag } from '#/core/sharedComponents/containers/dismissKeyboardOnDrag';
import { s } from '#/core/styles/tachyons';
import { searchContentOffset } from './searchContentOffset';

interface Props {
  children: ReactNode;
  paddingBottom?: number;
  includeSearchContentOffset?: boolean;
}

/** Its content brings its side margins: a carousel runs to the screen's edges. */
export const ScrollViewContainer = ({
  children,
  paddingBottom = 0,
  includeSearchContentOffset = false,
}: Props) => (
  <View style={[s.flx_i, s.bg_white, { paddingBottom }]}>
    <ScrollView keyboardShouldPersistTaps="handled" {...dismissKeyboardOnDrag()}>
      <View style={[s.mv3, includeSearchContentOffset && { marginTop: searchContentOffset() }]}>
        {children}
      </View>
    </ScrollView>
  </View>
);
