import type { ReactNode } from 'react';
import { View } from 'react-native';

import { LMDottedLine } from '#/core/sharedComponents/rows/LMDottedLine';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';

const DOT = { width: 1, height: 1 };

export const MembershipDottedLine = () => (
  <LMDottedLine dotColor={palette.black} dotDimensions={DOT} style={s.mv3} />
);

interface ReasonProps {
  icon: ReactNode;
  titleId: string;
  /** A text id, or what to draw. */
  description: ReactNode;
}

export const Reason = ({ icon, titleId, description }: ReasonProps) => (
  <View style={[s.flx_row, s.aifs, s.mt3]}>
    <View aria-hidden style={[s.mr3, s.mt1]}>
      {icon}
    </View>
    <View style={s.flx_i}>
      <LMText I18nId={titleId} style={[s.f6, s.b]} />
      {typeof description === 'string' ? <LMText I18nId={description} style={s.f6} /> : description}
    </View>
  </View>
);

/** What could have gone wrong. */
export const Reasons = ({ titleId, children }: { titleId: string; children: ReactNode }) => (
  <>
    <MembershipDottedLine />
    <LMText accessibilityRole="header" I18nId={titleId} style={[s.f4, s.b, s.mt3]} />
    {children}
  </>
);
