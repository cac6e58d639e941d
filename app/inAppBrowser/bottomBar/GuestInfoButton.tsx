/*
 * Draws the guest's info button. It has no text, so the label names it for screen readers, and
 * hitSlop widens the touch area around the small icon.
 */
import { TouchableOpacity } from 'react-native';

import { t } from '../../i18n/I18n';
import { InfoIconItalic } from '../../icons/InfoIconItalic';
import { HIT_SLOP } from '../../sharedComponents/buttons/hitSlop';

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
