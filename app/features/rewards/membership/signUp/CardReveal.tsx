import type { ReactNode } from 'react';
import { Animated, Image, ScrollView, type StyleProp, View, type ViewStyle } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { showInCardTab } from '#/core/navigation/actions';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useBackButton } from '#/core/navigation/useBackButton';
import { getCountryCode } from '#/core/requests/context';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMStatusBar } from '#/core/sharedComponents/progress/LMStatusBar';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { LMTitleText } from '#/core/sharedComponents/text/LMTitleText';
import { useAppSelector } from '#/core/state/hooks';
import { palette } from '#/core/styles/palette';
import { s, sizes } from '#/core/styles/tachyons';
import { getLumoraCardImage } from '#/features/inStore/lumoraCard/art/getLumoraCardImage';
import { getWalletProviderFriendlyName } from '#/features/inStore/lumoraCard/selectors';

export const CARD = { width: 326, height: 198 };
const WIDE = CARD.width + sizes.h1;
const RADIUS = sizes.br3 + sizes.br2;

const frame: ViewStyle = {
  width: CARD.width,
  maxWidth: '100%',
  aspectRatio: CARD.width / CARD.height,
};
const page: ViewStyle = { flexGrow: 1, alignItems: 'center', overflow: 'hidden' };

const outline = { borderWidth: 1, borderColor: palette.gray30 };

type Opacity = Animated.Value;

/** The membership's card, on its way to the wallet or from it. */
export const CardArt = ({ isOfMember }: { isOfMember: boolean }) => (
  <Image
    accessible={false}
    resizeMode="contain"
    source={getLumoraCardImage('lumoraCard', getCountryCode(), undefined, isOfMember)?.image}
    // The member's card is as black as the page.
    style={[s.w_100, s.h_100, isOfMember && outline, { borderRadius: RADIUS }]}
  />
);

interface Props {
  /** Of the texts. */
  group: 'membership.welcome' | 'membership.upgrade';
  headerOpacity: Opacity;
  footerOpacity: Opacity;
  /** Drawn over the frame of the card. */
  card: ReactNode;
  cardStyle: StyleProp<ViewStyle>;
  /** Under the card. */
  children?: ReactNode;
}

const shopNow = () => NavigationService.dispatch(showInCardTab('lumoraCardInStore'));

/** A black page that presents the new card. Its button works from the start. */
export const CardReveal = ({
  group,
  headerOpacity,
  footerOpacity,
  card,
  cardStyle,
  children,
}: Props) => {
  const walletName = useAppSelector(getWalletProviderFriendlyName);
  // What lies below belongs to the sign-up, which is over.
  useBackButton(shopNow);
  return (
    <SafeAreaView style={[s.flx_i, s.bg_black]}>
      <LMStatusBar barStyle="light-content" customColor={palette.black} />
      <ScrollView alwaysBounceVertical={false} contentContainerStyle={[page, s.ph3]}>
        <Animated.View
          style={[{ width: CARD.width, maxWidth: '100%' }, s.mt4, { opacity: headerOpacity }]}
        >
          <LMTitleText I18nId={`${group}.title`} style={s.white} />
          <LMText
            I18nId={`${group}.subTitle`}
            interpolationValues={{ walletName }}
            style={[s.f5, s.white, { marginTop: sizes.mt3 + sizes.mt2 }]}
          />
        </Animated.View>
        <View style={[frame, cardStyle]}>{card}</View>
        {children}
        <View style={s.flx_i} />
        <Animated.View
          style={[{ width: WIDE, maxWidth: '100%' }, s.mt3, s.mb2, { opacity: footerOpacity }]}
        >
          <LMButton
            type="primary-dark"
            semiRounded
            fullWidth
            I18nId={`${group}.button`}
            onPress={shopNow}
            style={[s.ba, s.b__white]}
          />
          {getCountryCode() === 'US' ? (
            <LMText I18nId={`${group}.disclaimer`} style={[s.f8, s.gray60, s.mt3]} />
          ) : null}
        </Animated.View>
      </ScrollView>
    </SafeAreaView>
  );
};
