import type { ReactElement, ReactNode } from 'react';
import { type StyleProp, TouchableOpacity, View, type ViewStyle } from 'react-native';

import { getStoreCardRedesignV2 } from '#/core/featureFlags/selectors';
import { RoundedRightArrowIcon } from '#/core/icons/RoundedRightArrowIcon';
import { useAppSelector } from '#/core/state/hooks';
import { palette } from '#/core/styles/palette';
import { s, sizes } from '#/core/styles/tachyons';
import { HIT_SLOP } from '../buttons/hitSlop';
import { LMHtmlText } from '../text/LMHtmlText';
import { LMText } from '../text/LMText';

interface Props {
  categoryName?: string;
  /** Whether the name is HTML. */
  categoryNameHtml?: boolean;
  fontSize?: number;
  /** Cuts a long name, where it would otherwise be drawn smaller. */
  freezeCategoryHeaderTextSize?: boolean;
  displayRightButton?: boolean;
  onPress?: () => void;
  badge?: ReactNode;
  /** Stands in for the name while the section loads. */
  CategoryNameLoading?: ReactElement;
  style?: StyleProp<ViewStyle>;
}

const title: ViewStyle = { maxWidth: '85%', flexShrink: 1 };

/** The title of a section of the shop. */
export const CategoryHeader = ({
  categoryName = '',
  categoryNameHtml = false,
  fontSize = sizes.f3,
  freezeCategoryHeaderTextSize = false,
  displayRightButton = true,
  onPress,
  badge,
  CategoryNameLoading,
  style,
}: Props) => {
  const isStoreCardV2 = useAppSelector(getStoreCardRedesignV2);

  const renderName = () => {
    if (CategoryNameLoading) return CategoryNameLoading;
    if (categoryNameHtml) return <LMHtmlText html={categoryName} fontSize={fontSize} />;
    return (
      <LMText
        numberOfLines={1}
        adjustsFontSizeToFit={!freezeCategoryHeaderTextSize}
        style={[s.b, { fontSize }]}
      >
        {categoryName}
      </LMText>
    );
  };
  return (
    <TouchableOpacity
      accessibilityRole={displayRightButton ? 'button' : 'header'}
      disabled={!displayRightButton}
      hitSlop={HIT_SLOP}
      onPress={onPress}
      style={[s.flx_row, s.aic, s.jcsb, style]}
    >
      <View style={[s.flx_row, s.aic, s.flx_i]}>
        <View style={title}>{renderName()}</View>
        {badge}
      </View>
      {displayRightButton ? (
        <RoundedRightArrowIcon
          lineColor={palette.white}
          backgroundColor={palette.black}
          isStoreCardV2={isStoreCardV2}
        />
      ) : null}
    </TouchableOpacity>
  );
};
