import { type StyleProp, TouchableOpacity, View, type ViewStyle } from 'react-native';

import { LMMarkupText } from '#/core/sharedComponents/text/LMMarkupText';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';
import { ShowAllArrow } from './ShowAllArrow';

interface Props {
  title: string;
  /** May hold bold markup. */
  subTitle?: string;
  /** Shows all of the section. */
  onPress?: () => void;
  disableButton?: boolean;
  fontColor?: string;
  containerStyle?: StyleProp<ViewStyle>;
}

/** The title of a section of the program. */
export const LoyaltySectionHeader = ({
  title,
  subTitle = '',
  onPress,
  disableButton = false,
  fontColor: color = palette.black,
  containerStyle,
}: Props) => (
  <View style={[s.mh3, containerStyle]}>
    {onPress ? (
      <TouchableOpacity
        accessibilityRole="button"
        disabled={disableButton}
        onPress={onPress}
        style={[s.flx_row, s.aic, s.jcsb]}
      >
        <LMText style={[s.f3, s.b, s.flx_i, s.mr2, { color }]}>{title}</LMText>
        <ShowAllArrow isFaint={disableButton} />
      </TouchableOpacity>
    ) : (
      <LMText accessibilityRole="header" style={[s.f3, s.b, { color }]}>
        {title}
      </LMText>
    )}
    {subTitle ? (
      <LMMarkupText style={[s.f5, s.mt1, { color }]} testID="loyaltySectionHeaderSubTitle">
        {subTitle}
      </LMMarkupText>
    ) : null}
  </View>
);
