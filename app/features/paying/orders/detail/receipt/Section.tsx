/*
 * Gives receipt sections their common shape: a divider, an optional title and padded content. A
 * section receives its divider through SectionProps and hands it on to Section, so returning null
 * early leaves out the line along with the content.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';
import type { OrderRecord } from '../../types';

export interface OrderProps {
  order: OrderRecord;
}

export interface SectionProps extends OrderProps {
  /** Drawn with the section, so that one that doesn't show leaves no line. */
  divider?: ReactNode;
}

interface Props {
  divider?: ReactNode;
  /**
   * A translation key, not the text itself. Without it no header is drawn, as for the order's
   * items.
   */
  titleId?: string;
  children: ReactNode;
}

export const Section = ({ divider, titleId, children }: Props) => (
  <>
    {divider}
    <View style={s.pv3}>
      {titleId ? (
        <LMText I18nId={titleId} accessibilityRole="header" style={[s.f6, s.b, s.mb1]} />
      ) : null}
      {children}
    </View>
  </>
);

export const Line = ({ children }: { children: ReactNode }) => (
  <LMText style={[s.f6, s.gray40]}>{children}</LMText>
);
