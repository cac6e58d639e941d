import { Pressable } from 'react-native';

import { t } from '#/core/i18n/I18n';
import { CloseIconThicker } from '#/core/icons/CloseIconThicker';
import { s } from '#/core/styles/tachyons';

const CloseButtonJSX = (onPress: () => void) => (
  <Pressable
    accessibilityLabel={t('sharedComponents.close')}
    accessibilityRole="button"
    onPress={onPress}
  >
    <CloseIconThicker style={s.ma3} />
  </Pressable>
);

/** For a header's `headerRight`. */
export const closeButton = (onPress: () => void) => () => CloseButtonJSX(onPress);
