import { TouchableOpacity, View } from 'react-native';

import { t } from '#/core/i18n/I18n';
import { ChevronIconThin } from '#/core/icons/ChevronIconThin';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';

interface ChevronProps {
  direction: 'left' | 'right';
  label: string;
  isEnabled: boolean;
  onPress: () => void;
}

// The two colours alone are hard to tell apart.
const Chevron = ({ direction, label, isEnabled, onPress }: ChevronProps) => (
  <TouchableOpacity
    accessibilityRole="button"
    accessibilityLabel={label}
    disabled={!isEnabled}
    onPress={onPress}
    style={[s.pv2, s.ph1]}
  >
    <View style={!isEnabled && { opacity: 0.45 }}>
      <ChevronIconThin
        direction={direction}
        size={20}
        color={isEnabled ? palette.black : palette.darkGray}
      />
    </View>
  </TouchableOpacity>
);

export interface NavigationButtonsProps {
  onBackPress: () => void;
  onForwardPress: () => void;
  canGoBack: boolean;
  canGoForward: boolean;
}

export const InAppBrowserNavigationButtons = (props: NavigationButtonsProps) => (
  <View style={[s.flx_row, s.jcsb]}>
    <Chevron
      direction="left"
      label={t('inAppBrowser.labels.back')}
      isEnabled={props.canGoBack}
      onPress={props.onBackPress}
    />
    <Chevron
      direction="right"
      label={t('inAppBrowser.labels.forward')}
      isEnabled={props.canGoForward}
      onPress={props.onForwardPress}
    />
  </View>
);
