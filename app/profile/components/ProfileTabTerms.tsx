/*
 * Shows a line of legal text whose links open documents inside the app. The translation receives a
 * number for each link, the HTML view hands a target ending in that number back on a tap, and the
 * number picks the route to open.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { getCountryCode } from '../../consumer/selectors';
import { t } from '../../i18n/I18n';
import { getIsLoyaltyEnabled } from '../../loyalty/selectors';
import { NavigationService } from '../../navigation/NavigationService';
import { LMHtmlText } from '../../sharedComponents/text/LMHtmlText';
import { useAppSelector } from '../../state/hooks';
import { palette } from '../../styles/palette';
import { s } from '../../styles/tachyons';

/**
 * These numbers are positions in ROUTES, so the two must be reordered together.
 */
const TARGETS = { tcsLink: 0, nuvraLink: 1, privacyPolicyLink: 2 };
/**
 * A target ending in 1 opens 'loyaltyTermsWebView'. One without closing digits gives NaN, which
 * finds no entry, so the general terms open instead.
 */
const ROUTES = ['termsWebView', 'loyaltyTermsWebView', 'privacyWebView'] as const;

// The HTML view hands over a bare number as the end of an address.
const openDocument = (_event: unknown, target: string) =>
  NavigationService.navigate(ROUTES[Number(/\d+$/.exec(target)?.[0])] ?? 'termsWebView');

/** The small print that Britain wants beside the loyalty program. */
export const ProfileTabTerms = ({ containerStyle }: { containerStyle?: StyleProp<ViewStyle> }) => {
  const isShown = useAppSelector(
    state => getCountryCode(state) === 'GB' && getIsLoyaltyEnabled(state),
  );
  if (!isShown) return null;
  return (
    <View style={[s.ma3, containerStyle]}>
      <LMHtmlText
        html={t('consumer.profileTab.terms', TARGETS)}
        color={palette.gray50}
        fontSize={11}
        lineHeight={{ lineHeight: 20 }}
        onLinkPress={openDocument}
        testID="gbt&csText2"
      />
    </View>
  );
};
