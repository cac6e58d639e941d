import { useEffect, useRef, useState } from 'react';
import { Animated, Dimensions, FlatList, Keyboard, Pressable, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { isWeb } from '#/core/helpers/platform';
import { t } from '#/core/i18n/I18n';
import { useCloseKeys } from '#/core/navigation/useCloseKeys';
import { LMCloseButton } from '#/core/sharedComponents/buttons/LMCloseButton';
import { useGoBack } from '#/core/sharedComponents/containers/useGoBack';
import { LMSearchBar } from '#/core/sharedComponents/inputs/LMSearchBar';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { selectPassportCountry } from '../actions';
import { getPassportCountries } from '../selectors';

const SLIDE_DURATION = 300;
const WINDOW_HEIGHT = Dimensions.get('window').height;

const slide = (position: Animated.Value, toValue: number) =>
  Animated.timing(position, { toValue, duration: SLIDE_DURATION, useNativeDriver: !isWeb });

/** Chooses the country that issued a passport. */
export const CountrySearch = () => {
  const dispatch = useAppDispatch();
  const goBack = useGoBack();
  const countries = useAppSelector(getPassportCountries);
  const [query, setQuery] = useState('');
  const [position] = useState(() => new Animated.Value(0));
  const isLeaving = useRef(false);
  useEffect(() => slide(position, 1).start(), [position]);

  const leave = (countryCode?: string) => {
    if (isLeaving.current) return;
    isLeaving.current = true;
    Keyboard.dismiss();
    if (countryCode !== undefined) dispatch(selectPassportCountry(countryCode));
    slide(position, 0).start(goBack);
  };
  useCloseKeys(leave);

  const translateY = position.interpolate({ inputRange: [0, 1], outputRange: [WINDOW_HEIGHT, 0] });
  return (
    <Animated.View style={[s.flx_i, s.bg_white, { transform: [{ translateY }] }]}>
      <SafeAreaView style={s.flx_i}>
        <View style={[s.flx_row, s.aic, s.pl3, s.pr2, s.pv3]}>
          <LMSearchBar
            autoFocus
            placeholderText={t('idCheck.countrySearch.placeHolder')}
            onChangeText={text => setQuery(text.trim().toLowerCase())}
            containerStyle={[s.flx_i, s.mr2]}
          />
          <LMCloseButton relative onPress={() => leave()} />
        </View>
        <FlatList
          testID="countryList"
          data={countries.filter(({ label }) => label.toLowerCase().includes(query))}
          keyExtractor={({ value }) => value}
          keyboardShouldPersistTaps="always"
          initialNumToRender={16}
          contentContainerStyle={s.ph3}
          renderItem={({ item }) => (
            <Pressable
              accessibilityRole="button"
              onPress={() => leave(item.value)}
              style={[s.pv3, s.bb, s.b__gray90]}
            >
              <LMText style={s.f4}>{item.label}</LMText>
            </Pressable>
          )}
          ListEmptyComponent={
            <LMText I18nId="idCheck.countrySearch.noResults" style={[s.tc, s.gray40, s.mt4]} />
          }
        />
      </SafeAreaView>
    </Animated.View>
  );
};
