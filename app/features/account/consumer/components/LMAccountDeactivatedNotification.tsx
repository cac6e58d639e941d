import type { StyleProp, ViewStyle } from 'react-native';

import { getStatusBarOffset } from '#/core/helpers/screen';
import { t } from '#/core/i18n/I18n';
import { isOnShow } from '#/core/navigation/goBackFrom';
import { NavigationService } from '#/core/navigation/NavigationService';
import { LMBlueLink } from '#/core/sharedComponents/buttons/LMBlueLink';
import { LMErrorNotification } from '#/core/sharedComponents/panels/LMErrorNotification';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';

const above: ViewStyle = { zIndex: 99, elevation: 99 };

/** Over the main screens of an account that its owner has deactivated. */
export const LMAccountDeactivatedNotification = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <LMErrorNotification
    color={palette.error}
    buttonLeft={
      <LMBlueLink
        I18nId="consumer.reactivateAccount.cta"
        onPress={() => NavigationService.navigate('reactivationFormVerify')}
        style={[s.white, s.underline]}
      />
    }
    style={[above, { top: isOnShow('profile') ? 0 : getStatusBarOffset() }, style]}
  >
    {t('consumer.deactivateAccount.mainPage.toast')}
  </LMErrorNotification>
);
