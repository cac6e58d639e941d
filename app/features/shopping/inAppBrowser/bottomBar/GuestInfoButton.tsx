import { TouchableOpacity } from 'react-native';

import { t } from '#/core/i18n/I18n';
import { InfoIconItalic } from '#/core/icons/InfoIconItalic';
import { HIT_SLOP } from '#/core/sharedComponents/buttons/hitSlop';

export const GuestInfoButton = ({ onPress }: { onPress: () => void }) => (
  <TouchableOpacity
    accessibilityRole="button"
    accessibilityLabel={t('inAppBrowser.labels.howItWorks')}
    hitSlop={HIT_SLOP}
    onPress={onPress}
  >
    <InfoIconItalic size={26} />
  </TouchableOpacity>
);
