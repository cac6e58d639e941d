import type { ReactNode } from 'react';
import { TouchableOpacity, View } from 'react-native';

import { ChevronIconThin } from '#/core/icons/ChevronIconThin';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { palette } from '#/core/styles/palette';
import { s, sizes } from '#/core/styles/tachyons';

interface Props {
  icon?: ReactNode;
  I18nId: string;
  /** After the words. */
  tag?: ReactNode;
  onPress: () => void;
  testID?: string;
}

/** A plain row that leads on. */
export const ActionRow = ({ icon, I18nId, tag, onPress, testID }: Props) => (
  <TouchableOpacity
    accessibilityRole="button"
    activeOpacity={0.5}
    onPress={onPress}
    style={[s.flx_row, s.aic, s.minh3]}
    testID={testID}
  >
    {icon ? <View style={s.mr3}>{icon}</View> : null}
    <View style={[s.flx_i, s.flx_row, s.aic, s.mr2, { columnGap: sizes.ml2 }]}>
      <LMText I18nId={I18nId} style={[s.f5, { flexShrink: 1 }]} />
      {tag}
    </View>
    <ChevronIconThin color={palette.gray70} size={sizes.h1} />
  </TouchableOpacity>
);
