import { Animated, TouchableOpacity, View, type ViewStyle } from 'react-native';

import { amplitudeClient } from '#/core/analytics/facade';
import { triggerHapticFeedback } from '#/core/helpers/haptics';
import { t } from '#/core/i18n/I18n';
import { NavigationService } from '#/core/navigation/NavigationService';
import { HIT_SLOP } from '#/core/sharedComponents/buttons/hitSlop';
import { TabIconBlack } from '#/core/sharedComponents/progress/TabIconBlack';
import { s } from '#/core/styles/tachyons';
import { useEasedSwitch } from './useEasedSwitch';

interface Props {
  searchMode: boolean;
  showReddot: boolean;
}

const target: ViewStyle = { width: 30, height: 30 };

const openProfile = () => {
  triggerHapticFeedback();
  NavigationService.navigate('profile', { context: 'shop-header' });
  amplitudeClient.logEvent('Shop Header - Profile Button');
};

export const ShopProfileButton = ({ searchMode, showReddot }: Props) => (
  <Animated.View style={{ opacity: useEasedSwitch(!searchMode) }}>
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={t('shop.header.profile')}
      hitSlop={HIT_SLOP}
      onPress={openProfile}
      style={target}
      testID="shopProfileButton"
    >
      <View aria-hidden style={s.flx_i}>
        <TabIconBlack focused name={showReddot ? 'profileReddotTab' : 'profileTab'} style={s.jcc} />
      </View>
    </TouchableOpacity>
  </Animated.View>
);
