import { Pressable } from 'react-native';

import { amplitudeClient } from '../../analytics/facade';
import { BackIcon } from '../../icons/BackIcon';
import { s } from '../../sharedComponents/styles/tachyons';
import { onboardingNavigationOptions } from '../headerConfig';
import type { RouteOptions } from '../presets';

export const manualAddressOptions: RouteOptions = ({ navigation }) => ({
  ...onboardingNavigationOptions,
  headerLeft: () => (
    <Pressable
      accessibilityLabel="Back"
      accessibilityRole="button"
      onPress={() => {
        amplitudeClient.logEvent('Onboarding - BackManualAddress - Clicked');
        navigation.goBack();
      }}
    >
      <BackIcon style={s.ma3} />
    </Pressable>
  ),
});
