import { memo, useMemo } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { CategoryHeader } from '#/core/sharedComponents/rows/CategoryHeader';
import { appendCategoryIdToStoreUrl } from '../opening/appendCategoryIdToStoreUrl';
import { HEADER_STYLE } from './FeedCategoryHeader';
import { HorizontalStoresList } from './HorizontalStoresList';
import { type CategoryRowProps, useCategoryRow } from './useCategoryRow';

interface Props extends CategoryRowProps {
  backTitle?: string;
  headerStyle?: StyleProp<ViewStyle>;
}

export const CategoryStores = memo(function CategoryStores({
  stores,
  backTitle,
  headerStyle,
  ...row
}: Props) {
  const { id, name } = row.category;
  const tagged = useMemo(() => appendCategoryIdToStoreUrl(id, stores), [id, stores]);
  const { openCategory, list } = useCategoryRow({ ...row, stores: tagged });
  const origin = row.analytics?.context;
  const context = origin === 'homepage-tile' ? 'category-preview' : origin;
  return (
    <View>
      <CategoryHeader
        categoryName={name}
        onPress={() => openCategory({ context, backTitle })}
        style={[HEADER_STYLE, headerStyle]}
      />
      <HorizontalStoresList key={id} {...list} />
    </View>
  );
});
