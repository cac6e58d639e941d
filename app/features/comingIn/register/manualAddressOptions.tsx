import { Pressable } from 'react-native';

import { amplitudeClient } from '#/core/analytics/facade';
import { t } from '#/core/i18n/I18n';
import { BackIcon } from '#/core/icons/BackIcon';
import { goBackOnce } from '#/core/navigation/goBackOnce';
import { onboardingNavigationOptions } from '#/core/navigation/headerConfig';
import type { RouteOptions } from '#/core/navigation/presets';
import { s } from '#/core/styles/tachyons';

export const manualAddressOptions: RouteOptions = ({ navigation }) => ({
  ...onboardingNavigationOptions,
  headerLeft: () => (
    <Pressable
      accessibilityLabel={t('sharedComponents.back')}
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
