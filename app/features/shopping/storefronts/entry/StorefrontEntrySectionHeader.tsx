/*
 * Draws the heading of a row: a title and, below it, an optional line of markup in the same
 * colour. Whether `onPress` is given decides the rest: with it the title is announced as a button
 * and followed by an arrow, without it the title is announced as a header, shows no arrow and
 * takes no press.
 */
import { memo } from 'react';
import { type StyleProp, TouchableOpacity, View, type ViewStyle } from 'react-native';

import { getStoreCardRedesignV2 } from '#/core/featureFlags/selectors';
import { RoundedRightArrowIcon } from '#/core/icons/RoundedRightArrowIcon';
import { LMHtmlText } from '#/core/sharedComponents/text/LMHtmlText';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppSelector } from '#/core/state/hooks';
import { palette } from '#/core/styles/palette';
import { s, sizes } from '#/core/styles/tachyons';

interface Props {
  title: string;
  /** May hold simple markup. */
  subTitle?: string;
  onPress?: () => void;
  fontColor?: string;
  containerStyle?: StyleProp<ViewStyle>;
  /**
   * Blocks the press and fades the arrow to 0.2, but leaves the arrow in place and the role a
   * button. It changes nothing when `onPress` is missing, since the touchable is disabled then
   * anyway.
   */
  disableButton?: boolean;
}

/** Parsing it anew whenever the row's stores change would be dear. */
const SubTitle = memo(LMHtmlText);

export const StorefrontEntrySectionHeader = ({
  title,
  subTitle = '',
  onPress,
  fontColor = palette.black,
  containerStyle,
  disableButton = false,
}: Props) => {
  const isStoreCardV2 = useAppSelector(getStoreCardRedesignV2);
  return (
    <View style={containerStyle}>
      <TouchableOpacity
        accessibilityRole={onPress ? 'button' : 'header'}
        disabled={disableButton || !onPress}
        onPress={onPress}
        style={[s.flx_row, s.aic]}
      >
        <LMText style={[s.b, s.f3, s.flx_i, { color: fontColor }]}>{title}</LMText>
        {onPress ? (
          <RoundedRightArrowIcon
            lineColor={palette.white}
            backgroundColor={palette.black}
            isStoreCardV2={isStoreCardV2}
            style={disableButton && { opacity: 0.2 }}
          />
        ) : null}
      </TouchableOpacity>
      {subTitle ? (
        <SubTitle html={subTitle} fontSize={sizes.f6} lineHeight={s.lh_f6} color={fontColor} />
      ) : null}
    </View>
  );
};
