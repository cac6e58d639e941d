import { memo, useEffect, useState } from 'react';
import { Animated, Easing, TouchableOpacity, type ViewStyle, View } from 'react-native';

import { analyticsEventNames } from '#/core/analytics/eventNames';
import { amplitudeClient } from '#/core/analytics/facade';
import { t } from '#/core/i18n/I18n';
import { ChevronIconThin } from '#/core/icons/ChevronIconThin';
import { NavigationService } from '#/core/navigation/NavigationService';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';
import { openLinkingURL } from '#/features/service/links/openUrl';
import type { Category, ResolvedCategoryRecord } from '../types';

interface Props {
  category: ResolvedCategoryRecord;
  /** Adds a line for the whole category above its children. */
  withAllCategoryItem: boolean;
}

const LINE_HEIGHT = 52;
const DURATION = 200;
const line = [s.flx_row, s.aic, s.jcsb, s.ph3, { height: LINE_HEIGHT } satisfies ViewStyle];

const openCategory = (category: Category) => {
  amplitudeClient.logEventWithProps(analyticsEventNames.SHOPDIRECTORY_CATEGORY_LIST_VIEW, {
    categoryName: category.name,
    categoryId: category.id,
    context: 'menu',
    position: category.position,
  });
  if (category.isLink) {
    void openLinkingURL({ url: category.link ?? '' });
    return;
  }
  NavigationService.navigate('categoryScreen', {
    selectedCategory: category,
    context: 'category-preview',
  });
};

interface LineProps {
  category: Category;
  text?: string;
  isBold?: boolean;
  color?: string | null;
}

const CategoryLine = ({ category, text = category.name, isBold, color }: LineProps) => (
  <TouchableOpacity accessibilityRole="button" onPress={() => openCategory(category)} style={line}>
    <LMText
      numberOfLines={1}
      style={[s.f4, s.lh_f4, isBold && s.b, { color: color || palette.offBlack }]}
    >
      {text}
    </LMText>
  </TouchableOpacity>
);

const CategoryBlock = ({ category, withAllCategoryItem }: Props) => {
  const { name, children = [] } = category;
  const [isOpen, setIsOpen] = useState(false);
  const [height] = useState(() => new Animated.Value(LINE_HEIGHT));
  const lines = isOpen ? 1 + children.length + (withAllCategoryItem ? 1 : 0) : 1;

  useEffect(() => {
    const resizing = Animated.timing(height, {
      toValue: lines * LINE_HEIGHT,
      duration: DURATION,
      delay: lines > 1 ? DURATION : 0,
      easing: Easing.inOut(Easing.ease),
      useNativeDriver: false,
    });
    resizing.start();
    return () => resizing.stop();
  }, [height, lines]);

  return (
    <Animated.View style={[s.of_hidden, { height }]} testID={`categoryBlock-${category.slug}`}>
      <TouchableOpacity
        accessibilityRole="button"
        aria-expanded={isOpen}
        onPress={() => setIsOpen(!isOpen)}
        style={line}
      >
        <LMText numberOfLines={1} style={[s.flx_i, s.b, s.f4, s.lh_f4, s.offBlack]}>
          {name}
        </LMText>
        <ChevronIconThin direction={isOpen ? 'down' : 'right'} size={16} />
      </TouchableOpacity>
      <View aria-hidden={!isOpen} style={s.pl3}>
        {withAllCategoryItem ? (
          <CategoryLine
            category={category}
            text={t('categories.row', { categoryName: name })}
            isBold
          />
        ) : null}
        {children.map(child => (
          <CategoryLine key={child.id} category={child} />
        ))}
      </View>
    </Animated.View>
  );
};

export const CategoryRow = memo(function CategoryRow(props: Props) {
  const { category } = props;
  return category.children?.length ? (
    <CategoryBlock {...props} />
  ) : (
    <CategoryLine category={category} isBold={category.highlighted} color={category.color} />
  );
});
