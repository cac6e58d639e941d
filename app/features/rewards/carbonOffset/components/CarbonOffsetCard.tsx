import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { TouchableOpacity, View } from 'react-native';

import { amplitudeClient } from '#/core/analytics/facade';
import { ChevronIcon } from '#/core/icons/ChevronIcon';
import { NavigationService } from '#/core/navigation/NavigationService';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppDispatch, useAppSelector, useAppStore } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { getCarbonOffsetStatus } from '../actions';
import { getCarbonOffsetEnabled, getCarbonOffsetStatus as getStatus } from '../selectors';
import { Figure } from './Figure';
import { LeafPicture } from './LeafPicture';

const open = () => {
  amplitudeClient.logEvent('Carbon Offset Card - Clicked');
  NavigationService.navigate('carbonOffsetScreen');
};

/** The emissions estimate on the account tab. */
export const CarbonOffsetCard = () => {
  const dispatch = useAppDispatch();
  const store = useAppStore();
  const isEnabled = useAppSelector(getCarbonOffsetEnabled);

  useEffect(() => {
    dispatch(getCarbonOffsetStatus(isEnabled));
  }, [dispatch, isEnabled]);

  // The tab stays open, and the zero of a failure would too.
  useFocusEffect(
    useCallback(() => {
      if (getStatus(store.getState()).errorMessage) dispatch(getCarbonOffsetStatus(isEnabled));
    }, [dispatch, isEnabled, store]),
  );

  return (
    <View style={[s.bg_white, s.br4]}>
      <TouchableOpacity
        accessibilityRole="button"
        onPress={open}
        style={[s.flx_row, s.aic, s.pa3]}
        testID="carbonOffsetCard"
      >
        <LMText I18nId="myLumora.carbonOffset.title" style={[s.f4, s.b, s.flx_i]} />
        <ChevronIcon />
      </TouchableOpacity>
      <View style={[s.flx_row, s.aic, s.ph3, s.pb3]}>
        <View style={[s.flx_i, s.aifs, s.mr3]}>
          <LMText I18nId="myLumora.carbonOffset.heading" style={[s.f6, s.b]} />
          <LMText I18nId="myLumora.carbonOffset.subHeading" style={[s.f6, s.gray50, s.mb1]} />
          <Figure name="carbonFootprint" style={s.f3} />
        </View>
        <LeafPicture />
      </View>
    </View>
  );
};
