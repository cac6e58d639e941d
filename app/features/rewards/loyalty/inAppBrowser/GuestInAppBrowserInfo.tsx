/*
 * Draws a static panel for guests: a pill with the app's name, two taglines, ticked rows and a
 * confirm button. It keeps no state and reads nothing from the store; the press goes straight to
 * the caller, which decides what follows. Short phones get tighter spacing and smaller text in the
 * rows.
 */
import { StyleSheet, View } from 'react-native';

import { settings } from '#/core/config/settings';
import { isShortPhone } from '#/core/helpers/screen';
import { LumoraAvatarIcon } from '#/core/icons/LumoraAvatarIcon';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMRadioButton } from '#/core/sharedComponents/pickers/LMRadioButton';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';

/**
 * Each number is the React key of a row and a part of its text ids: 2 leads to info.2.header and
 * info.2.description. A new number therefore needs both texts.
 */
const ROWS = [1, 2, 3];

/** Tells a guest what the service offers. */
export const GuestInAppBrowserInfo = ({ onConfirmPress }: { onConfirmPress: () => void }) => (
  <View style={isShortPhone ? [s.ph3, s.pt3] : [s.ph4, s.pt4]}>
    <View style={[s.asc, s.flx_row, s.aic, s.mb2, styles.pill]}>
      <LMText style={[s.f4, s.b, s.mr2]}>{settings.appName.toLowerCase()}</LMText>
      <LumoraAvatarIcon size={32} />
    </View>
    <LMText
      accessibilityRole="header"
      I18nId="guest.inAppBrowserBottomSheet.tagline.1"
      style={[s.f4, s.b, s.tc]}
    />
    <LMText I18nId="guest.inAppBrowserBottomSheet.tagline.2" style={[s.f5, s.tc]} />
    <View style={isShortPhone ? styles.closeRows : styles.rows}>
      {ROWS.map(row => (
        <View key={row} style={s.flx_row}>
          <View aria-hidden style={[s.asfs, s.mr3]}>
            <LMRadioButton checked selected disabled checkColor={palette.primary} />
          </View>
          <View style={s.flx_i}>
            <LMText
              I18nId={`guest.inAppBrowserBottomSheet.info.${row}.header`}
              style={[isShortPhone ? s.f6 : s.f5, s.b]}
            />
            <LMText
              I18nId={`guest.inAppBrowserBottomSheet.info.${row}.description`}
              interpolationValues={{ appName: settings.appName }}
              style={isShortPhone ? s.f7 : s.f6}
            />
          </View>
        </View>
      ))}
    </View>
    <LMButton
      semiRounded
      type="primary-dark"
      I18nId="guest.inAppBrowserBottomSheet.confirmButton"
      onPress={onConfirmPress}
    />
  </View>
);

/**
 * The radius of 25 is half the height of 50, which rounds the pill's ends. The icon of 32 leaves
 * (50 - 32) / 2 = 9 above and below, and the right padding of 9 matches that.
 */
const styles = StyleSheet.create({
  pill: {
    height: 50,
    borderRadius: 25,
    paddingLeft: 22,
    paddingRight: 9,
    backgroundColor: palette.primary,
  },
  rows: { gap: 16, marginVertical: 24 },
  closeRows: { gap: 8, marginVertical: 12 },
});
