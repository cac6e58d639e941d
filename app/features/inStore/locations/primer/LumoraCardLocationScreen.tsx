import AsyncStorage from '@react-native-async-storage/async-storage';
import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { ScrollView, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useCardAmplitudeEvent } from '#/core/analytics/useCardAmplitudeEvent';
import { HAS_SHOWN_LOCATION_PERMISSIONS_PROMPT } from '#/core/constants/storageKeys';
import { isIOS } from '#/core/helpers/platform';
import { isShortPhone } from '#/core/helpers/screen';
import { useEffectEvent } from '#/core/helpers/useEffectEvent';
import { t } from '#/core/i18n/I18n';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { useGoBack } from '#/core/sharedComponents/containers/useGoBack';
import { LMBottomSheet } from '#/core/sharedComponents/sheets/LMBottomSheet';
import { LMMarkupText } from '#/core/sharedComponents/text/LMMarkupText';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppDispatch } from '#/core/state/hooks';
import { s, sizes } from '#/core/styles/tachyons';
import { captureException } from '#/platform/measuring/crashReporting';
import { openSettings } from '#/platform/system/linking';
import { denyGrantLocationPermission, grantLocationPermission } from '../actions';
import { Benefits } from './Benefits';

const SHARE_OF_HEIGHT = 0.85;
/** What the sheet puts around its content, and a gap under the status bar. */
const SHEET_FRAME = sizes.h3 + 3 * sizes.pa3;

/** Says why the app wants the position, before the system asks. The location flow waits for its one answer. */
export const LumoraCardLocationScreen = ({ fromShop }: { fromShop: boolean }) => {
  const dispatch = useAppDispatch();
  const goBack = useGoBack();
  const { height } = useWindowDimensions();
  const insets = useSafeAreaInsets();
  const logEvent = useCardAmplitudeEvent({ name: 'Viewed Initial Location Primer' });
  const hasAnswered = useRef(false);

  const allow = () => {
    if (hasAnswered.current) return;
    hasAnswered.current = true;
    logEvent({
      name: 'Clicked Turn on location services',
      properties: { isInStoreSetup: !fromShop },
    });
    dispatch(grantLocationPermission(fromShop));
    goBack();
  };
  const deny = () => {
    if (hasAnswered.current) return;
    hasAnswered.current = true;
    dispatch(denyGrantLocationPermission(fromShop));
  };
  const dismiss = () => {
    if (!hasAnswered.current) logEvent({ name: 'Dismissed Initial Location Primer' });
    deny();
  };

  // A link or a push message can take the sheet away unanswered.
  const leave = useEffectEvent(deny);
  useEffect(() => {
    AsyncStorage.setItem(HAS_SHOWN_LOCATION_PERMISSIONS_PROMPT, 'true').catch(captureException);
    return () => leave();
  }, []);

  return (
    <LMBottomSheet
      hidePill
      showCloseButton
      backgroundStyle={s.bg_primary}
      navigation={useNavigation()}
      onClose={dismiss}
    >
      <View
        style={{
          height: Math.min(SHARE_OF_HEIGHT * height, height - insets.top - SHEET_FRAME),
          paddingBottom: insets.bottom,
        }}
      >
        <ScrollView bounces={false}>
          <LMText
            accessibilityRole="header"
            I18nId="POS.card.locationService.heading"
            style={[isShortPhone ? s.f3 : s.f2, s.b]}
          />
          <LMMarkupText style={[isShortPhone ? s.f6 : s.f5, s.mt3]}>
            {isIOS
              ? t('POS.card.locationService.info.ios')
              : t('POS.card.locationService.info.android')}
          </LMMarkupText>
          <Benefits />
        </ScrollView>
        <LMButton
          semiRounded
          I18nId="POS.card.locationService.turnOn"
          onPress={allow}
          style={s.mt2}
          type="primary-dark"
        />
        <LMText
          I18nId="POS.card.locationService.infoSetting.part1"
          style={[s.f7, s.tc, s.mt3, { opacity: 0.6 }]}
        >
          <LMText
            accessibilityRole="link"
            I18nId="POS.card.locationService.infoSetting.link"
            onPress={() => void openSettings()}
            style={[s.f7, s.underline]}
          />
        </LMText>
      </View>
    </LMBottomSheet>
  );
};
