import { type StyleProp, View, type ViewStyle } from 'react-native';

import { t } from '#/core/i18n/I18n';
import { NavigationService } from '#/core/navigation/NavigationService';
import { LMHtmlText } from '#/core/sharedComponents/text/LMHtmlText';
import { useAppSelector } from '#/core/state/hooks';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';
import { getCountryCode } from '#/features/account/consumer/selectors';
import { getIsLoyaltyEnabled } from '#/features/rewards/loyalty/selectors';

const TARGETS = { tcsLink: 0, nuvraLink: 1, privacyPolicyLink: 2 };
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
