import { FlatList, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { getNavigationV3Enabled } from '#/core/featureFlags/selectors';
import { t } from '#/core/i18n/I18n';
import { LumoraIcon } from '#/core/icons/LumoraIcon';
import { LMCloseButton } from '#/core/sharedComponents/buttons/LMCloseButton';
import { useGoBack } from '#/core/sharedComponents/containers/useGoBack';
import { LMTitleText } from '#/core/sharedComponents/text/LMTitleText';
import { useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { getCategories } from '../selectors';
import { CategoryRow } from './CategoryRow';
import { EmptyMenu } from './EmptyMenu';

export const CategoriesMenuScreen = () => {
  const goBack = useGoBack();
  const { top, bottom } = useSafeAreaInsets();
  const categories = useAppSelector(getCategories);
  const isClassic = !useAppSelector(getNavigationV3Enabled);
  return (
    <View style={[s.flx_i, s.bg_primary, { paddingTop: top }]}>
      <View style={[s.flx_row, s.aic, s.pl3, s.pr2, s.pv3]}>
        <LMTitleText style={[s.flx_i, s.f3, s.lh_f3]}>{t('categories.menu')}</LMTitleText>
        <LMCloseButton relative accessibilityLabel={t('categories.closeMenu')} onPress={goBack} />
      </View>
      <FlatList
        data={categories}
        keyExtractor={({ name }) => name}
        initialNumToRender={13}
        renderItem={({ item }) => <CategoryRow category={item} withAllCategoryItem={isClassic} />}
        ListEmptyComponent={EmptyMenu}
        ListFooterComponent={<LumoraIcon style={[s.asc, s.mv4, s.w2]} />}
        contentContainerStyle={{ paddingBottom: bottom }}
        testID="categoriesMenu"
      />
    </View>
  );
};
