import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { palette } from '#/core/styles/palette';
import { s, sizes } from '#/core/styles/tachyons';
import { LMHorizontalLoader } from '../text/LMHorizontalLoader';
import { LMSeparator } from '../text/LMSeparator';

interface Props {
  style?: StyleProp<ViewStyle>;
  leftIcon?: ReactNode;
  leftContent?: ReactNode;
  rightIcon?: ReactNode;
  rightContent?: ReactNode;
  showLineSeparator?: boolean;
  /** One shimmer in place of the row. */
  fullViewLoading?: boolean;
}

export const ListContentLoading = ({
  style,
  leftIcon,
  leftContent,
  rightIcon,
  rightContent,
  showLineSeparator,
  fullViewLoading,
}: Props) => (
  <View>
    {fullViewLoading ? (
      <LMHorizontalLoader style={style} />
    ) : (
      <View style={[s.flx_row, s.aic, s.jcsb, s.pa3, style]}>
        {leftIcon ?? leftContent}
        <View style={[s.flx_i, s.ml3]}>
          <LMHorizontalLoader width="60%" height={sizes.f5} style={s.mb1} />
          <LMHorizontalLoader width="100%" height={sizes.f5} />
        </View>
        {rightIcon ?? rightContent}
      </View>
    )}
    {showLineSeparator ? <LMSeparator height={0.5} color={palette.gray80} /> : null}
  </View>
);
