import type { ReactNode } from 'react';
import { View } from 'react-native';

import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';

interface Props {
  /** `title` is a text id. */
  section: { title: string; data: readonly unknown[] };
  /** At the right. */
  children?: ReactNode;
}

export const SectionHeader = ({ section: { title, data }, children }: Props) =>
  data.length > 0 ? (
    <View style={[s.flx_row, s.aic, s.jcsb, s.ph3, s.pt2, s.pb1]}>
      <LMText I18nId={title} accessibilityRole="header" style={[s.f4, s.b]} />
      {children}
    </View>
  ) : null;
