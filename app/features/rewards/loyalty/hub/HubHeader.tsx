/*
 * Lays out the top of the loyalty hub: a title with an info button, the consumer's status and a
 * snack bar on the "loyalty-offers" channel. It takes no props and holds no state, and leaves the
 * status to its own component.
 */
import { memo } from 'react';
import { TouchableOpacity, View } from 'react-native';

import { amplitudeClient } from '#/core/analytics/facade';
import { t } from '#/core/i18n/I18n';
import { InfoIconItalic } from '#/core/icons/InfoIconItalic';
import { NavigationService } from '#/core/navigation/NavigationService';
import { WIDE_HIT_SLOP } from '#/core/sharedComponents/buttons/hitSlop';
import { SnackBarContainer } from '#/core/sharedComponents/snackBar/SnackBarContainer';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';
import { LoyaltyStatusSection } from './LoyaltyStatusSection';

/**
 * Needs nothing from a render, so it stands outside the component and remains the same handler
 * throughout.
 */
const openInfoBottomSheet = () => {
  amplitudeClient.logEvent('Loyalty Program - Tier Info BottomSheet');
  NavigationService.navigate('loyaltyInfoBottomSheet');
};

/**
 * With no props to differ, `memo` keeps a render of the parent from rendering this again. The
 * inner function is named so that the component has a name in React's tools.
 */
export const HubHeader = memo(function HubHeader() {
  return (
    <View style={[s.bg_primary, s.pb3]}>
      <View style={[s.flx_row, s.aic, s.jcsb, s.pa3]}>
        <LMText I18nId="loyaltyV2.title" accessibilityRole="header" style={[s.f5, s.b]} />
        <TouchableOpacity
          accessibilityLabel={t('loyaltyV2.status.tierInfoTitle')}
          accessibilityRole="button"
          hitSlop={WIDE_HIT_SLOP}
          onPress={openInfoBottomSheet}
        >
          <InfoIconItalic size={16} />
        </TouchableOpacity>
      </View>
      <LoyaltyStatusSection />
      <SnackBarContainer channel="loyalty-offers" position="top" />
    </View>
  );
});
