import { useState } from 'react';
import {
  type StyleProp,
  StyleSheet,
  TextInput,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';

import { isAndroid } from '#/core/helpers/platform';
import { t } from '#/core/i18n/I18n';
import { MagnifyingGlassIcon } from '#/core/icons/MagnifyingGlassIcon';
import { bareField } from '#/core/sharedComponents/inputs/bareField';
import { useAppSelector } from '#/core/state/hooks';
import { MAX_FONT_SCALE } from '#/core/styles/fontScale';
import { palette } from '#/core/styles/palette';
import { s, sizes } from '#/core/styles/tachyons';
import { getIsGuest } from '#/features/service/device/selectors';
import { ClearSearchButton } from './ClearSearchButton';
import { isResultsRoute } from './isResultsRoute';
import { openSearchScreen } from './openSearchScreen';
import { type SearchBarContext, useSearchBar } from './useSearchBar';

interface Props {
  context?: SearchBarContext;
  /** The route on show under the bar. */
  currentRouteName?: string;
  placeholderText?: string;
  searchBarHeight?: number;
  containerStyle?: StyleProp<ViewStyle>;
  textInputStyle?: StyleProp<TextStyle>;
  placeholderTextColor?: string;
}

/** Shows and edits the query of the search slice. */
export const SearchBar = ({
  context = 'search',
  currentRouteName,
  placeholderText,
  searchBarHeight = 1.5 * sizes.h2,
  containerStyle,
  textInputStyle,
  placeholderTextColor = palette.black,
}: Props) => {
  const { query, onChangeText, onSubmit } = useSearchBar(context, currentRouteName);
  const isGuest = useAppSelector(getIsGuest);
  const [isFocused, setIsFocused] = useState(true);
  const placeholder =
    placeholderText ?? (isGuest ? t('search.bar.placeholderGuest') : t('search.bar.placeholder'));

  const leaveResults = () => {
    if (isResultsRoute(currentRouteName)) openSearchScreen(context);
  };

  return (
    <View
      style={[
        styles.halo,
        isFocused ? s.b__primary : s.b__transparent,
        { height: searchBarHeight },
        containerStyle,
      ]}
    >
      <View style={[styles.frame, isFocused ? s.b__black : s.b__gray80]}>
        <MagnifyingGlassIcon size={sizes.h1} />
        <TextInput
          value={query}
          onChangeText={onChangeText}
          onSubmitEditing={onSubmit}
          onFocus={() => setIsFocused(true)}
          onBlur={() => setIsFocused(false)}
          placeholder={placeholder}
          placeholderTextColor={placeholderTextColor}
          accessibilityLabel={placeholder}
          autoFocus
          autoCapitalize="none"
          autoCorrect={false}
          returnKeyType="search"
          submitBehavior={isAndroid ? 'blurAndSubmit' : 'submit'}
          selectionColor={palette.midGray}
          underlineColorAndroid="transparent"
          maxFontSizeMultiplier={MAX_FONT_SCALE}
          style={[s.flx_i, s.ass, s.ff_regular, s.f6, s.black, s.pa0, bareField, textInputStyle]}
          testID="searchBarInput"
        />
        <ClearSearchButton searchMode onPress={leaveResults} />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  halo: { borderWidth: 2, borderRadius: 14 },
  frame: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 12,
    backgroundColor: palette.white,
  },
});
