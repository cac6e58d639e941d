import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { getMyLumoraTabEnabled } from '#/core/featureFlags/selectors';
import { t } from '#/core/i18n/I18n';
import { getCurrencySymbol } from '#/core/i18n/money';
import { CashStack } from '#/core/icons/CashStack';
import { NavigationService } from '#/core/navigation/NavigationService';
import { LMCloseButton } from '#/core/sharedComponents/buttons/LMCloseButton';
import { LMAvatar } from '#/core/sharedComponents/logos/LMAvatar';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { confettiAnimation } from '#/core/sharedComponents/toast/confettiAnimation';
import { useAppSelector } from '#/core/state/hooks';
import { palette } from '#/core/styles/palette';
import { s, sizes } from '#/core/styles/tachyons';
import { getCountryCode } from '#/features/account/consumer/selectors';
import { getInitials } from '#/features/account/profile/getInitials';
import { Lottie } from '#/platform/views/lottie';
import { getSweepsOptInDate } from '../sweepstakes/selectors';
import { getSweepsNotifyByDate } from './dates';

/** The consumer has entered, and is told when the winners will hear of it. */
export const QuestSuccessScreen = () => {
  const country = useAppSelector(getCountryCode);
  const initials = useAppSelector(getInitials);
  const hasAccountTab = useAppSelector(getMyLumoraTabEnabled);
  const date = getSweepsNotifyByDate(useAppSelector(getSweepsOptInDate));

  const handleClose = () =>
    NavigationService.navigate(hasAccountTab ? 'myLumoraTab' : 'shopDirectory');
  return (
    <SafeAreaView style={[s.flx_i, s.bg_white]}>
      <LMCloseButton
        color={palette.black}
        onPress={handleClose}
        relative
        small
        style={[s.asfe, s.ma3]}
        type="thicker"
      />
      <View style={[s.aic, s.jcfe, styles.upper]}>
        <LMAvatar
          label={initials}
          labelStyle={[s.f3, s.black]}
          size={1.75 * sizes.h3}
          style={s.bg_gray96}
        />
        <CashStack width={0.9 * sizes.h3} height={0.9 * sizes.h3} style={styles.badge} />
        <LMText
          I18nId="loyaltyV2.firstSixtyDays.sweepsEntrySuccess"
          interpolationValues={{ currency: getCurrencySymbol(country) }}
          role="heading"
          style={[s.f2, s.b, s.tc, s.mh4]}
        />
      </View>
      <View style={[s.aic, styles.lower]}>
        <LMText numberOfLines={2} style={[s.f6, s.tc, s.mh4, s.mt3]}>
          {country === 'US' && date
            ? t('loyaltyV2.firstSixtyDays.sweepsNoticeMessageUS', { date })
            : t('loyaltyV2.firstSixtyDays.sweepsNoticeMessageGeneric')}
        </LMText>
      </View>
      <View aria-hidden pointerEvents="none" style={s.absolute_fill}>
        <Lottie
          autoPlay
          loop={false}
          resizeMode="cover"
          source={confettiAnimation}
          speed={0.75}
          style={[s.w_100, s.h_100]}
        />
      </View>
    </SafeAreaView>
  );
};

const styles = StyleSheet.create({
  upper: { flex: 3 },
  lower: { flex: 2 },
  badge: { marginTop: -sizes.h2 },
});
