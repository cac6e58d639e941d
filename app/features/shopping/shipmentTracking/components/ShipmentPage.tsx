import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { LMBackButton } from '#/core/sharedComponents/buttons/LMBackButton';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { palette } from '#/core/styles/palette';
import { s, sizes } from '#/core/styles/tachyons';

interface Props {
  titleId: string;
  onBackPress: () => void;
  headerRight?: ReactNode;
  children: ReactNode;
  /** Stays at the bottom, on a panel. */
  button?: ReactNode;
  /** Over the whole page. */
  sheets?: ReactNode;
}

const side = { width: 56 };
const shadow = { boxShadow: `0 -2px 12px ${palette.blackTransparent8}` };

export const ShipmentPage = ({
  titleId,
  onBackPress,
  headerRight,
  children,
  button,
  sheets,
}: Props) => {
  const { top, bottom } = useSafeAreaInsets();
  return (
    <View style={[s.flx_i, s.bg_white, { overflow: 'hidden' }]}>
      <View style={[s.flx_row, s.aic, { marginTop: top }]}>
        <LMBackButton color={palette.black} onPress={onBackPress} style={side} />
        <LMText
          accessibilityRole="header"
          I18nId={titleId}
          numberOfLines={1}
          style={[s.flx_i, s.f5, s.b, s.tc]}
        />
        <View style={[side, s.aife]}>{headerRight}</View>
      </View>
      <View style={[s.flx_i, !button && { marginBottom: bottom }]}>{children}</View>
      {button ? (
        <View style={[s.bg_white, s.pa3, shadow, { paddingBottom: Math.max(bottom, sizes.pb3) }]}>
          {button}
        </View>
      ) : null}
      {sheets}
    </View>
  );
};
