/*
 * Gives the manual address screen the onboarding header with its own back button, which logs the
 * press before going back.
 */
import { Pressable } from 'react-native';

import { amplitudeClient } from '../analytics/facade';
import { BackIcon } from '../icons/BackIcon';
import { goBackOnce } from '../navigation/goBackOnce';
import { onboardingNavigationOptions } from '../navigation/headerConfig';
import type { RouteOptions } from '../navigation/presets';
import { s } from '../styles/tachyons';

export const manualAddressOptions: RouteOptions = ({ navigation }) => ({
  ...onboardingNavigationOptions,
  // Must stay below the spread, or a headerLeft among the shared options would replace this one
  // and its event would be lost.
  headerLeft: () => (
    <Pressable
      accessibilityLabel="Back"
      accessibilityRole="button"
      onPress={() => {
        amplitudeClient.logEvent('Onboarding - BackManualAddress - Clicked');
        goBackOnce(navigation);
      }}
    >
      <BackIcon style={s.ma3} />
    </Pressable>
  ),
});
