import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';

import { t } from '#/core/i18n/I18n';
import { LMLoadingImage } from '#/core/sharedComponents/logos/LMLoadingImage';
import { LMStoreLogo } from '#/core/sharedComponents/logos/LMStoreLogo';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { dropShadowStyle } from '#/core/styles/dropShadowStyle';
import { s } from '#/core/styles/tachyons';
import { MembershipBadge } from './MembershipBadge';
import { CARD_SIZES, OfferCardStyle } from './offerCardSizes';

interface Props {
  style?: StyleProp<ViewStyle>;
  cardType?: OfferCardStyle;
  onPress?: () => void;
  backgroundUrl?: string;
  logoUrl?: string;
  merchantName?: string;
  title?: string;
  isMembershipExclusive?: boolean;
  merchantAddress?: string;
  merchantDistance?: string;
}

export const LMOfferCard = ({
  style,
  cardType = OfferCardStyle.Carousel,
  onPress,
  backgroundUrl,
  logoUrl,
  merchantName,
  title,
  isMembershipExclusive,
  merchantAddress = '',
  merchantDistance = '',
}: Props) => {
  const { width, height, imageHeight, logo } = CARD_SIZES[cardType];
  return (
    <TouchableOpacity
      accessibilityRole="button"
      onPress={onPress}
      style={[s.bg_white, s.br4, dropShadowStyle, { width, height }, style]}
      testID="offerCard"
    >
      <View style={[s.of_hidden, s.bg_gray94, s.br4, s.br__top, { height: imageHeight }]}>
        {backgroundUrl ? (
          <LMLoadingImage
            resizeMode="cover"
            source={{ uri: backgroundUrl }}
            style={[s.w_100, s.h_100]}
          />
        ) : null}
        {isMembershipExclusive ? (
          <MembershipBadge I18nId="cashback.card.membershipExclusive" style={styles.badge} />
        ) : null}
        {logoUrl ? (
          <View style={[s.bg_white, s.br3, s.of_hidden, styles.logo]}>
            <LMStoreLogo displayError={false} imageUri={logoUrl} size={logo} />
          </View>
        ) : null}
      </View>
      <View style={[s.flx_i, s.jcc, styles.words]}>
        <LMText numberOfLines={1} style={[s.f7, s.gray50]}>
          {merchantName}
        </LMText>
        <LMText numberOfLines={1} style={[s.f6, s.b]}>
          {title}
        </LMText>
        {merchantAddress ? (
          <View style={s.flx_row}>
            <LMText numberOfLines={1} style={[s.f7, s.gray50, styles.address]}>
              {merchantAddress}
            </LMText>
            {merchantDistance ? (
              <LMText numberOfLines={1} style={[s.f7, s.gray50, styles.distance]}>
                {t('cashback.card.merchantDistance', { merchantDistance })}
              </LMText>
            ) : null}
          </View>
        ) : null}
      </View>
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({
  badge: { position: 'absolute', top: 8, left: 8 },
  logo: { position: 'absolute', left: 8, bottom: 8 },
  words: { paddingHorizontal: 12 },
  address: { flexShrink: 1 },
  distance: { flexShrink: 0 },
});
