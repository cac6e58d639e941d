/*
 * Draws the page for searching in-store shops: a heading with a close button, then the search bar,
 * then the container below it. The bar and the container pass each other nothing here, but both
 * are given the same "in-store" context. The in-store filter and the search results live in the
 * store, so the page tidies up its results there itself.
 */
import { useEffect } from 'react';
import { View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { NavigationService } from '../../../navigation/NavigationService';
import { clearSearchResults } from '../../../search/actions';
import { SearchBar } from '../../../search/bar/SearchBar';
import { SearchContainer } from '../../../search/start/SearchContainer';
import { LMCloseButton } from '../../../sharedComponents/buttons/LMCloseButton';
import { LMText } from '../../../sharedComponents/text/LMText';
import { useAppDispatch, useAppSelector } from '../../../state/hooks';
import { palette } from '../../../styles/palette';
import { s, sizes } from '../../../styles/tachyons';
import { getHasInStoreFilter, useInStoreFilter } from './useInStoreFilter';

/**
 * Names its target instead of going back, so closing ends on the card tab's home wherever the
 * search was opened from.
 */
const openHome = () => NavigationService.navigate('walletTab', { screen: 'lumoraCardInStore' });

export const LumoraCardSearch = () => {
  const dispatch = useAppDispatch();
  const hasFilter = useAppSelector(getHasInStoreFilter);
  useInStoreFilter({ undoOnLeaving: true });

  // The effect only returns a cleanup. React runs it on unmount and also before the effect runs
  // again, so results found under the old filter are dropped as soon as hasFilter flips, not just
  // on leaving.
  useEffect(
    () => () => {
      dispatch(clearSearchResults());
    },
    [dispatch, hasFilter],
  );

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
