import { Pressable, type StyleProp, type TextStyle } from 'react-native';

import { t } from '#/core/i18n/I18n';
import { MagnifyingGlassIcon } from '#/core/icons/MagnifyingGlassIcon';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { getIsGuest } from '#/features/service/device/selectors';

interface Props {
  onPress?: () => void;
  searchQuery?: string;
  textStyle?: StyleProp<TextStyle>;
}

/** Looks like a search field; a press opens the real one. */
export const CategoriesSearchBar = ({ onPress, searchQuery, textStyle }: Props) => {
  const isGuest = useAppSelector(getIsGuest);
  const placeholder = isGuest ? t('search.bar.placeholderGuest') : t('search.bar.placeholder');
  return (
    <Pressable
      accessibilityRole="button"
      onPress={onPress}
      style={[s.flx_row, s.aic, s.bg_white, s.br5, s.ph3, { minHeight: 44 }]}
      testID="searchBar"
    >
      <MagnifyingGlassIcon size={18} style={s.mr2} />
      <LMText numberOfLines={1} style={[s.f6, s.b, { flexShrink: 1, maxWidth: '90%' }, textStyle]}>
        {searchQuery || placeholder}
      </LMText>
    </Pressable>
  );
};
