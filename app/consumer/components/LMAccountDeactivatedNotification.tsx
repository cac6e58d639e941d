/*
 * Draws an error bar with a link that leads to the first reactivation screen. The offset from the
 * top is worked out on each render: 0 while the profile is on show, otherwise the status bar
 * offset. The caller's style comes last and can override both the offset and the layering.
 */
import type { StyleProp, ViewStyle } from 'react-native';

import { getStatusBarOffset } from '../../helpers/screen';
import { t } from '../../i18n/I18n';
import { isOnShow } from '../../navigation/goBackFrom';
import { NavigationService } from '../../navigation/NavigationService';
import { LMBlueLink } from '../../sharedComponents/buttons/LMBlueLink';
import { LMErrorNotification } from '../../sharedComponents/panels/LMErrorNotification';
import { palette } from '../../styles/palette';
import { s } from '../../styles/tachyons';

/**
 * On Android elevation also decides what is drawn on top, so it is set along with zIndex.
 */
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
