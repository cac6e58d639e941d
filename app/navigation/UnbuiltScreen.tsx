import { View } from 'react-native';

import { LMText } from '../sharedComponents/text/LMText';
import { s } from '../styles/tachyons';
import type { ScreenProps } from './lazyScreen';
import { NavigationService } from './NavigationService';
import { useCanGoBack } from './useCanGoBack';

/** Stands in for every screen that doesn't exist yet. */
export const UnbuiltScreen = ({ route }: Partial<ScreenProps>) => {
  const canGoBack = useCanGoBack();
  return (
    <View style={[s.flx_i, s.aic, s.jcc, s.bg_white]} testID="unbuiltScreen">
      <LMText accessibilityRole="header" style={[s.f4, s.b]}>
        This screen is still to come
      </LMText>
      <LMText style={[s.darkGray, s.mt2]}>{route?.name}</LMText>
      {canGoBack && (
        <LMText
          accessibilityRole="button"
          onPress={() => NavigationService.goBack()}
          style={[s.f5, s.b, s.pa3]}
          testID="backBtn"
        >
          Back
        </LMText>
      )}
    </View>
  );
};
