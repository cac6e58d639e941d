import type { StyleProp, ViewStyle } from 'react-native';

import { t } from '#/core/i18n/I18n';
import { NavigationService } from '#/core/navigation/NavigationService';
import { LMBlueLink } from '#/core/sharedComponents/buttons/LMBlueLink';
import { LMErrorNotification } from '#/core/sharedComponents/panels/LMErrorNotification';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';

/** It stays for as long as the account is closed, and must cover nothing. */
const inItsPlace: ViewStyle = { position: 'relative', width: 'auto' };

/** Heads the main screens of an account that its owner has deactivated. */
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
    style={[inItsPlace, s.mb2, style]}
  >
    {t('consumer.deactivateAccount.mainPage.toast')}
  </LMErrorNotification>
);
