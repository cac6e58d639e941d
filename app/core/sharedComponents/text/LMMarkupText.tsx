import { Fragment, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';

import { s } from '#/core/styles/tachyons';
import { LMText, type LMTextProps } from './LMText';

const BOLD_SEGMENT = /([^<]*)<b>([^<]*)<\/b>([^<]*)/gi;

const toSegments = (child: ReactNode, style: StyleProp<TextStyle>) => {
  if (typeof child !== 'string') return child;
  const matches = [...child.matchAll(BOLD_SEGMENT)];
  if (matches.length === 0) return child;
  const color = StyleSheet.flatten(style)?.color;
  return matches.map(([, before, bold, after], index) => (
    <Fragment key={index}>
      {before}
      <LMText style={[s.b, color ? { color } : null]}>{bold}</LMText>
      {after}
    </Fragment>
  ));
};

/** Draws what stands between b tags of its text bold. */
export const LMMarkupText = ({ children, style, ...rest }: LMTextProps) => (
  <LMText {...rest} style={style}>
    {toSegments(children, style)}
  </LMText>
);
