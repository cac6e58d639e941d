import { useEffect } from 'react';
import { View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { NavigationService } from '#/core/navigation/NavigationService';
import { LMCloseButton } from '#/core/sharedComponents/buttons/LMCloseButton';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppDispatch } from '#/core/state/hooks';
import { palette } from '#/core/styles/palette';
import { s, sizes } from '#/core/styles/tachyons';
import { clearSearchResults } from '#/features/shopping/search/actions';
import { SearchBar } from '#/features/shopping/search/bar/SearchBar';
import { SearchContainer } from '#/features/shopping/search/start/SearchContainer';
import { useSearchPlace } from '#/features/shopping/search/useSearchPlace';

const openHome = () => NavigationService.navigate('walletTab', { screen: 'lumoraCardInStore' });

export const LumoraCardSearch = () => {
  const dispatch = useAppDispatch();
  useSearchPlace('in-store');

  useEffect(() => () => void dispatch(clearSearchResults('in-store')), [dispatch]);

  return (
    <SafeAreaView edges={['top']} style={[s.flx_i, s.bg_white]}>
      <View style={[s.flx_row, s.aic, s.ph2, s.pv2]}>
        <LMText
          accessibilityRole="header"
          I18nId="POS.card.search.heading"
          style={[s.flx_i, s.b, s.tc, { marginLeft: sizes.w2 }]}
        />
        <LMCloseButton color={palette.black} onPress={openHome} relative small type="thicker" />
      </View>
      <SearchBar containerStyle={s.mh3} context="in-store" placeholderTextColor={palette.gray60} />
      <View style={s.flx_i}>
        <SearchContainer context="in-store" />
      </View>
    </SafeAreaView>
  );
};
