import type { ViewStyle } from 'react-native';

import { LMButton, type LMButtonProps } from '#/core/sharedComponents/buttons/LMButton';
import { LMHorizontalLoader } from '#/core/sharedComponents/text/LMHorizontalLoader';
import { s, sizes } from '#/core/styles/tachyons';

const corners: ViewStyle = { borderRadius: 12 };
const insets: ViewStyle = { paddingHorizontal: sizes.ph3 * 1.5, paddingVertical: sizes.pv1 * 3 };

/** A small dark button. While it loads, it is a shimmer that takes no press. */
export const CompactButton = ({ loading = false, ...button }: LMButtonProps) => (
  <LMHorizontalLoader loading={loading} style={corners}>
    <LMButton
      {...button}
      disabled={loading}
      semiRounded
      style={[corners, insets]}
      textStyle={s.f6}
      type="primary-dark"
    />
  </LMHorizontalLoader>
);
